/*
 * Asks for a number of pieces and a price, and offers one bag item for sale. refreshByItem notes
 * the slot and ID of the item, a finished entry updates the fee, and onOkPressed checks the
 * numbers before it sends them. A wrong number brings up a toast and leaves the popup open for
 * another try; after sending, the popup closes.
 */
#include "game/view/trade/PanelSellItemPopup.h"

#include <algorithm>

#include "engine/util/QVStringUtil.h"
#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVItem.h"
#include "game/data/item/TAVPlayerItem.h"
#include "game/data/item/TAVTradeGood.h"
#include "game/data/style/CStyle.h"
#include "game/net/requests/TradeRequests.h"
#include "game/view/item/ItemIcon.h"
#include "game/view/popup/TAVBasePopupView.h"
#include "game/view/widget/Texts.h"
#include "game/view/widget/Toasts.h"
#include "game/world/CWorld.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelSellItemPopup> PanelSellItemPopup::s_bindings = {
    member("handlingCharge", &PanelSellItemPopup::m_handlingCharge),
    member("itemName", &PanelSellItemPopup::m_itemName),
    member("iconLayer", &PanelSellItemPopup::m_iconLayer),
    handler("onOkPressed", &PanelSellItemPopup::onOkPressed),
};

namespace {

/// Text that isn't a number counts as 0.
int numberIn(const engine::EditBox* box) {
    // A missing box counts as 0 too, and 0 fails both the check of the count and that of the
    // price.
    return box ? QVStringUtil::intValue(box->text().c_str()) : 0;
}

}  // namespace

void PanelSellItemPopup::onLoadCompleted() {
    m_countBox = addBox(" 输入数量", {175, 275});
    m_priceBox = addBox(" 输入价格", {175, 235});
}

engine::EditBox* PanelSellItemPopup::addBox(const std::string& placeholder, const engine::Point& position) {
    constexpr engine::Size kSize{100, 30};
    constexpr float kFontSize = 18, kPlaceholderSize = 15;
    constexpr int kDigits = 9;  // more wouldn't fit in a number
    engine::EditBox* box = Texts::createNewEditBox(placeholder, TAVTextSize::Normal, kSize);
    box->setAnchor({0, 0.5f});
    box->setPosition(position);
    box->setNumeric(true);
    box->setMaxLength(kDigits);
    box->setFontSize(kFontSize);
    box->setPlaceholderFont(CStyle::instance()->fontName, kPlaceholderSize);
    // Both boxes report to editBoxReturn, so the fee is worked out again after either entry,
    // though it depends on the price alone.
    box->setDelegate(this);
    addChild(box);
    return box;
}

void PanelSellItemPopup::refreshByItem(const TAVPlayerItem* item) {
    const TAVItem* row = item ? item->getItem() : nullptr;
    // In a new popup, slot and ID then stay at -1, and onOkPressed stops before sending.
    if (!row || row->isMissing) return;
    m_slotPos = item->slotPos;
    m_itemID = item->itemID;
    setText(m_itemName, row->name);
    ItemIcon::showIn(m_iconLayer, item->itemID);
}

void PanelSellItemPopup::editBoxReturn(engine::EditBox* /*box*/) {
    setText(m_handlingCharge, std::to_string(TAVTradeGood::getSellTax(numberIn(m_priceBox))));
}

void PanelSellItemPopup::onOkPressed() {
    constexpr int kMostPieces = 127;  // of one good
    constexpr int kLowestPrice = 10;
    const TAVBag* bag = CWorld::instance()->getMyPlayerBag();
    if (!bag) return;
    const int count = numberIn(m_countBox), price = numberIn(m_priceBox);
    // With 200 pieces in the bag the limit is 127, with 5 pieces it is 5. As 127 is the highest
    // value of int8_t, the cast below can't change the count.
    if (count < 1 || count > std::min(bag->getItemCountFromBag(m_itemID), kMostPieces))
        return Toasts::showToastText("请输入正确的数量！");
    if (price < kLowestPrice) return Toasts::showToastText("价格不得低于10钻！");
    if (m_slotPos < 0 || m_itemID < 0) return;
    TradeRequests::sendSellItem(m_slotPos, static_cast<int8_t>(count), price, m_itemID);
    TAVBasePopupView::removeAround(this);
}
