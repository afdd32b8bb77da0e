#pragma once

#include <functional>

#include "game/data/tables/TableRows.h"
#include "game/view/list/ListLayer.h"

class PanelLoginRewardItemIconData;

/// The gifts of a month as a grid.
class PanelLoginRewardItemIconTable : public ListLayer<PanelLoginRewardItemIconData> {
public:
    PanelLoginRewardItemIconTable();

    /// Each sign-in brings the next gift, on whatever day it is made.
    void updateCheckInReward(const TableRows<TAVLoginReward>& rewards, int checkInCount, bool takenToday);
    /// As a calendar: which days were missed, and which are still to come.
    void updateLoginRewardAndLoginDayList(const TableRows<TAVLoginReward>& rewards,
                                          const std::vector<int8_t>& loginDays, int today);

private:
    void show(const TableRows<TAVLoginReward>& rewards, const std::function<int(int index)>& stateOf);
};
