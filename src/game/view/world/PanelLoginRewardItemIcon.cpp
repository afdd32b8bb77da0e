#include "game/view/world/PanelLoginRewardItemIcon.h"

#include "game/data/item/TAVItem.h"
#include "game/data/tables/CGameData.h"
#include "game/data/world/TAVLoginReward.h"
#include "game/view/item/PanelItemIconNew.h"
#include "platform/engine/draw/Sprite.h"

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
    const bool isKnown = !CGameData::instance()->getItem(reward->itemID)->isMissing;
    PanelItemIconNew* icon = isKnown ? PanelItemIconNew::createView() : nullptr;
    if (icon && m_itemLayer) {
        icon->setIconView(reward->itemID, 0, !kShowCount);
        m_itemLayer->addChild(icon);
    }
    showLoginState(state);
}

void PanelLoginRewardItemIcon::showLoginState(int state) {
    if (state < NotReached || state > Open) return;
    setShown(m_flagIcon, state == Taken);
    setShown(m_shadeIcon, state == NotReached);
}
