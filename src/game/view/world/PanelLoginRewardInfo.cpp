/*
 * Fills the popup for one sign-in gift with icon, name and count. The sure button removes the
 * popup around this panel.
 */
#include "game/view/world/PanelLoginRewardInfo.h"

#include "game/data/item/TAVItem.h"
#include "game/data/style/CRes.h"
#include "game/data/tables/CGameData.h"
#include "game/data/world/TAVLoginReward.h"
#include "game/view/popup/TAVBasePopupView.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelLoginRewardInfo> PanelLoginRewardInfo::s_bindings = {
    member("itemBG", &PanelLoginRewardInfo::m_itemBG),
    member("itemIcon", &PanelLoginRewardInfo::m_itemIcon),
    member("textLabel", &PanelLoginRewardInfo::m_name),
    member("CountLabel", &PanelLoginRewardInfo::m_count),
    handler("onSurePressed", &PanelLoginRewardInfo::onSurePressed),
};

void PanelLoginRewardInfo::setLoginReward(const TAVLoginReward* reward) {
    constexpr bool kShowCount = true;
    if (!reward) return;
    const TAVItem* item = CGameData::instance()->getItem(reward->itemID);
    // An unknown item still gets its count, but keeps the icon and name as they were. A known item
    // whose quality has no frame file returns early, so that even the count stays unchanged.
    if (!item->isMissing) {
        if (!engine::Files::exists(CRes::getItemFrameFile(item->quality))) return;
        showItem(reward->itemID, reward->itemCount, !kShowCount);
        setText(m_name, item->name);
    }
    setText(m_count, engine::formatted("数量:%d", reward->itemCount));
}

void PanelLoginRewardInfo::onSurePressed() {
    TAVBasePopupView::removeAround(this);
}
