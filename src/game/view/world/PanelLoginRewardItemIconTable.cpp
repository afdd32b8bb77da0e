/*
 * Fills the five-column grid of sign-in gifts. Each update method passes show a rule from index to
 * state, and show replaces all records and reloads from the top.
 */
#include "game/view/world/PanelLoginRewardItemIconTable.h"

#include <algorithm>

#include "game/view/world/PanelLoginRewardItemIconData.h"

using Day = PanelLoginRewardItemIcon;

namespace {
constexpr int kMostColumns = 5;
}

PanelLoginRewardItemIconTable::PanelLoginRewardItemIconTable() : ListLayer(kMostColumns) {}

void PanelLoginRewardItemIconTable::updateCheckInReward(const TableRows<TAVLoginReward>& rewards,
                                                        int checkInCount, bool takenToday) {
    show(rewards, [=](int index) {
        // After 2 sign-ins, indexes 0 and 1 are taken; index 2 is open unless today's sign-in is
        // already done.
        if (index < checkInCount) return Day::Taken;
        return index == checkInCount && !takenToday ? Day::Open : Day::NotReached;
    });
}

void PanelLoginRewardItemIconTable::updateLoginRewardAndLoginDayList(const TableRows<TAVLoginReward>& rewards,
                                                                     const std::vector<int8_t>& loginDays,
                                                                     int today) {
    show(rewards, [&](int index) {
        // The rule gets an index, not a day, so the day is read from the gift itself.
        const int8_t day = rewards[static_cast<size_t>(index)]->day;
        if (day > today) return Day::Open;
        return std::ranges::count(loginDays, day) > 0 ? Day::Taken : Day::NotReached;
    });
}

void PanelLoginRewardItemIconTable::show(const TableRows<TAVLoginReward>& rewards,
                                         const std::function<int(int index)>& stateOf) {
    m_cellGroup.clearAllData();
    // The number of records so far serves as the index of the next gift, so the clearing above has
    // to come first.
    for (const engine::Ref<TAVLoginReward>& reward : rewards)
        m_cellGroup.addData(
            engine::adopt(new PanelLoginRewardItemIconData(reward, stateOf(m_cellGroup.getDataCount()))));
    reloadFromTheTop();
}
