/*
 * Lists the gifts, then marks each row by comparing its gift's id with the current one: for 5, id
 * 4 is Claimed and id 6 is Later.
 */
#include "game/view/world/PanelOnlineRewardTable.h"

#include "game/view/world/PanelOnlineRewardData.h"

void PanelOnlineRewardTable::updateCellList(const TableRows<TAVOnlineReward>& rewards) {
    // Null records must stay out, as setOnlineInfoIndex reads each row's gift without a check.
    showRecords(rewards, NullRecord::IsLeftOut);
}

void PanelOnlineRewardTable::setOnlineInfoIndex(int currentRewardID) {
    constexpr int kFirstBelow = 3;
    int current = -1;
    for (int i = 0; i < m_cellGroup.getDataCount(); ++i) {
        PanelOnlineRewardData* row = getDataByIndex(i);
        const int id = row->getOnlineReward()->id;
        if (id == currentRewardID) current = i;
        row->updateWithInfo(id < currentRewardID    ? PanelCellOnlineReward::Claimed
                            : id == currentRewardID ? PanelCellOnlineReward::Current
                                                    : PanelCellOnlineReward::Later);
    }
    // An id that no row has leaves -1, so the list doesn't scroll.
    if (current >= kFirstBelow) scrollToTheEnd();
}
