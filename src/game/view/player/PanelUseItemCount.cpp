/*
 * Reads a count from a number box and passes it on with the id and slot of an item. The box is
 * created once the layout is loaded, and setPlayerItem must run before OK can succeed, since the
 * initial stack size of 0 rejects every count.
 */
#include "game/view/player/PanelUseItemCount.h"

#include "engine/util/QVStringUtil.h"
#include "game/data/item/TAVPlayerItem.h"
#include "game/view/item/UseItemHelper.h"
#include "game/view/widget/Texts.h"
#include "game/view/widget/Toasts.h"
#include "platform/engine/control/EditBox.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/ColorLayer.h"

const LayoutBindings<PanelUseItemCount> PanelUseItemCount::s_bindings = {
    member("itemCountEditArea", &PanelUseItemCount::m_itemCountEditArea),
    member("itemDesc", &PanelUseItemCount::m_itemDesc),
    handler("okPressed", &PanelUseItemCount::okPressed),
    handler("cancelPressed", &PanelUseItemCount::cancelPressed),
};

// Copies the three values, so the panel doesn't depend on the item's lifetime. Null keeps the
// earlier item.
void PanelUseItemCount::setPlayerItem(const TAVPlayerItem* item) {
    if (!item) return;
    m_itemID = item->itemID;
    m_slotPos = item->slotPos;
    m_itemCount = item->itemCount;
}

void PanelUseItemCount::onLoadCompleted() {
    constexpr engine::Point kToItsMiddle{85, 18};
    if (!m_itemCountEditArea) return;
    m_countBox = Texts::createEditBox("请输入数量", TAVTextSize::Normal, m_itemCountEditArea->contentSize());
    m_countBox->setNumeric(true);
    // The box is a child of the panel, like the area's own position, so only the shift to the
    // middle is added.
    m_countBox->setPosition(m_itemCountEditArea->position() + kToItsMiddle);
    addChild(m_countBox);
}

void PanelUseItemCount::okPressed() {
    engine::log("okPressed");
    // A missing box counts as 0 and is rejected below. For a stack of 5, counts 1 to 5 pass, while
    // 0 and 6 bring the toast.
    const int count = m_countBox ? QVStringUtil::intValue(m_countBox->text().c_str()) : 0;
    if (count < 1 || count > m_itemCount) return Toasts::showToastText("请输入正确使用数量");
    UseItemHelper::instance()->useItemAction(m_itemID, m_slotPos, count);
}

void PanelUseItemCount::cancelPressed() {
    engine::log("cancelPressed");
}
