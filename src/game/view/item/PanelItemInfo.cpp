/*
 * Fills a card with an item's head and description, and lets a notice pulse for as long as the
 * card exists. The pulse starts once the layout is loaded and doesn't depend on the item.
 */
#include "game/view/item/PanelItemInfo.h"

#include "game/data/item/TAVItem.h"
#include "platform/engine/action/EaseActions.h"
#include "platform/engine/action/FadeActions.h"
#include "platform/engine/action/Repeat.h"
#include "platform/engine/action/Sequence.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelItemInfo> PanelItemInfo::s_bindings = {
    member("itemBg", &PanelItemInfo::m_itemBg),     member("itemIcon", &PanelItemInfo::m_itemIcon),
    member("itemName", &PanelItemInfo::m_itemName), member("itemType", &PanelItemInfo::m_itemType),
    member("itemReq", &PanelItemInfo::m_itemReq),   member("itemBind", &PanelItemInfo::m_itemBind),
    member("itemInfo", &PanelItemInfo::m_itemInfo), member("noticeLabel", &PanelItemInfo::m_noticeLabel),
};

void PanelItemInfo::refreshViewByItem(TAVItem* item) {
    if (!item) return;
    showHead(item, !item->isBindable());
    refreshItemInfo(item);
}

// Replaces only the description, so the name, icon and other parts keep what the last full refresh
// gave them.
void PanelItemInfo::refreshItemInfo(TAVItem* item) {
    if (item) setText(m_itemInfo, item->info);
}

void PanelItemInfo::onLoadCompleted() {
    const auto fadeTo = [](uint8_t opacity) {
        return engine::SineInOut::create(engine::FadeTo::create(1, opacity));
    };
    if (!m_noticeLabel) return;
    // Fades down to 80 and back to 255, so the notice dims but never vanishes, and each round ends
    // where the next begins.
    m_noticeLabel->runAction(
        engine::RepeatForever::create(engine::Sequence::create({fadeTo(80), fadeTo(255)})));
}
