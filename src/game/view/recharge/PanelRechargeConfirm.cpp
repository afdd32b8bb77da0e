/*
 * Fills the question before a purchase with one offer and orders that offer when the player
 * agrees. setPayInfo leaves the offer with PayMgr and writes it into the labels; onSurePressed
 * passes no offer along, so sendPayOrder relies on an earlier setPayInfo. The labels and the
 * button handler are tied to the layout by name through s_bindings.
 */
#include "game/view/recharge/PanelRechargeConfirm.h"

#include "game/data/item/TAVItem.h"
#include "game/data/item/TAVPayInfo.h"
#include "game/data/tables/CGameData.h"
#include "game/view/popup/TAVBasePopupView.h"
#include "game/view/recharge/Outline.h"
#include "game/view/recharge/PanelCellRecharge.h"
#include "game/world/trade/PayMgr.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelRechargeConfirm> PanelRechargeConfirm::s_bindings = {
    member("countLabel", &PanelRechargeConfirm::m_countLabel),
    member("priceLabel", &PanelRechargeConfirm::m_priceLabel),
    member("textLabel", &PanelRechargeConfirm::m_textLabel),
    member("giftLabel", &PanelRechargeConfirm::m_giftLabel),
    member("diamondIcon", &PanelRechargeConfirm::m_diamondIcon),
    handler("onSurePressed", &PanelRechargeConfirm::onSurePressed),
};

void PanelRechargeConfirm::onLoadCompleted() {
    outline({m_countLabel, m_priceLabel, m_textLabel, m_giftLabel});
}

void PanelRechargeConfirm::setPayInfo(TAVPayInfo* offer) {
    // Null changes nothing: PayMgr and the labels keep the offer they had.
    if (!offer) return;
    PayMgr::instance()->setPayInfo(offer);
    // An offer of 60 diamonds for 6 gives "60钻石" here and "价格:6元" below.
    setText(m_countLabel, engine::formatted("%d钻石", offer->diamond));
    setText(m_priceLabel, engine::formatted("价格:%d元", offer->price));
    const std::string picture = PanelCellRecharge::getPictureFile(*offer);
    if (!engine::Files::exists(picture)) return;
    setPicture(m_diamondIcon, picture);
    showGift(*offer);
}

void PanelRechargeConfirm::showGift(const TAVPayInfo& offer) {
    const TAVItem* gift = CGameData::instance()->getItem(offer.giftItemID);
    // A record with itemID 0 stands for "no gift"; then the caption and the gift's name are both
    // hidden.
    const bool hasGift = gift->itemID != 0;
    setShown(m_textLabel, hasGift);
    setShown(m_giftLabel, hasGift);
    if (hasGift) setText(m_giftLabel, engine::formatted("%s X %d", gift->name.c_str(), offer.giftItemCount));
}

void PanelRechargeConfirm::onSurePressed() {
    PayMgr::instance()->sendPayOrder();
    // Comes last because this panel is part of the popup that is removed.
    TAVBasePopupView::removeAround(this);
}
