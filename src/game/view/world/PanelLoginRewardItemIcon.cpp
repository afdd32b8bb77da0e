/*
 * Builds the grid of sign-in gifts, five to a row. Both update methods supply a rule that turns an
 * index into a state; show clears the grid, makes a record for each gift with that rule, and
 * reloads. A cell then draws the item's icon and marks the state with a flag or a shade.
 */
#include "game/view/world/PanelLoginRewardItemIcon.h"

#include <algorithm>

#include "game/data/item/TAVItem.h"
#include "game/data/tables/CGameData.h"
#include "game/data/world/TAVLoginReward.h"
#include "game/view/item/PanelItemIconNew.h"
#include "platform/engine/draw/Sprite.h"

using Day = PanelLoginRewardItemIcon;

namespace {
constexpr int kMostColumns = 5;
}

const LayoutBindings<PanelLoginRewardItemIcon> PanelLoginRewardItemIcon::s_bindings = {
    member("flagIcon", &PanelLoginRewardItemIcon::m_flagIcon),
    member("shadeIcon", &PanelLoginRewardItemIcon::m_shadeIcon),
    member("itemLayer", &PanelLoginRewardItemIcon::m_itemLayer),
};

void PanelLoginRewardItemIcon::onLoadCompleted() {
    setShown(m_flagIcon, false);
}

void PanelLoginRewardItemIcon::setLoginReward(const TAVLoginReward* reward, int state) {
    constexpr bool kShowCount = true;
    if (!reward) return;
    // An item missing from the table gets no icon, but the cell still shows its state below.
    const bool isKnown = !CGameData::instance()->getItem(reward->itemID)->isMissing;
    PanelItemIconNew* icon = isKnown ? PanelItemIconNew::createView() : nullptr;
    if (icon && m_itemLayer) {
        icon->setIconView(reward->itemID, 0, !kShowCount);
        m_itemLayer->addChild(icon);
    }
    showLoginState(state);
}

void PanelLoginRewardItemIcon::showLoginState(int state) {
    // Taken shows the flag, NotReached the shade, and Open neither of them.
    if (state < NotReached || state > Open) return;
    setShown(m_flagIcon, state == Taken);
    setShown(m_shadeIcon, state == NotReached);
}

PanelLoginRewardItemIconTable::PanelLoginRewardItemIconTable() : ListLayer(kMostColumns) {}

void PanelLoginRewardItemIconTable::updateCheckInReward(const TableRows<TAVLoginReward>& rewards,
                                                        int checkInCount, bool takenToday) {
    show(rewards, [=](int index) {
        // With 4 sign-ins, indexes 0 to 3 are taken. Index 4 is open if today's sign-in is still
        // due, otherwise shaded like those after it.
        if (index < checkInCount) return Day::Taken;
        return index == checkInCount && !takenToday ? Day::Open : Day::NotReached;
    });
}

void PanelLoginRewardItemIconTable::updateLoginRewardAndLoginDayList(const TableRows<TAVLoginReward>& rewards,
                                                                     const std::vector<int8_t>& loginDays,
                                                                     int today) {
    show(rewards, [&](int index) {
        const int8_t day = rewards[static_cast<size_t>(index)]->day;
        // With today 10 and sign-ins on 3 and 9, day 9 is taken, day 8 is shaded and day 12 has no
        // mark.
        if (day > today) return Day::Open;
        return std::ranges::count(loginDays, day) > 0 ? Day::Taken : Day::NotReached;
    });
}

void PanelLoginRewardItemIconTable::show(const TableRows<TAVLoginReward>& rewards,
                                         const std::function<int(int index)>& stateOf) {
    m_cellGroup.clearAllData();
    // The count before adding is the new gift's index; this holds because the grid was cleared
    // first.
    for (const engine::Ref<TAVLoginReward>& reward : rewards)
        m_cellGroup.addData(
            engine::adopt(new PanelLoginRewardItemIconData(reward, stateOf(m_cellGroup.getDataCount()))));
    reloadFromTheTop();
}
