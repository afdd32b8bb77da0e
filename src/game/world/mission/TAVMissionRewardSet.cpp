/*
 * Clears, selects and prints the items of a mission reward. They sit in two arrays of fixed
 * length, so unused slots exist and getRewardItems has to filter them out.
 */
#include "game/world/mission/TAVMissionRewardSet.h"

#include "game/data/RecordText.h"

void TAVMissionRewardSet::clearData() {
    // Each slot goes back to a default item; experience and money keep their values.
    m_fixRewards = {};
    m_jobRewards = {};
}

std::vector<TAVItemCount> TAVMissionRewardSet::getRewardItems(int jobIndex) const {
    std::vector<TAVItemCount> items;
    const auto append = [&](const TAVItemCount& item) {
        // Fixed items 5:2 and 7:0 with the job item 9:1 give 9:1, 5:2.
        if (item.itemID > 0 && item.count > 0) items.push_back(item);
    };
    append(jobRewardAtIndex(jobIndex));
    for (const TAVItemCount& item : m_fixRewards) append(item);
    return items;
}

std::string TAVMissionRewardSet::toString() const {
    const auto list = [](const Items& items) {
        std::string text = "[";
        for (const TAVItemCount& item : items)
            text += " " + std::to_string(item.itemID) + ":" + std::to_string(item.count);
        return text + "]";
    };
    return RecordText()
        .add("m_exp", m_exp)
        .add("m_money2", m_money2)
        .add("m_money3", m_money3)
        .add("fix", list(m_fixRewards))
        .add("job", list(m_jobRewards));
}
