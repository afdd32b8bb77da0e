/*
 * Lists the shop and recharge views, some of them filled with invented offers or payments. The
 * constructor builds the offers once, and both fillers for shop lists read that same member
 * whenever their entry is opened. Payments are made anew at each opening.
 */
#include "devtools/screen/ShopTest.h"

#include <vector>

#include "game/data/item/TAVPayInfo.h"
#include "game/data/item/TAVShopItem.h"
#include "game/view/recharge/PanelCellRecharge.h"
#include "game/view/recharge/PanelRecharge.h"
#include "game/view/recharge/TAVRechargeConfirmPopupView.h"
#include "game/view/recharge/TAVRechargeSuccessView.h"
#include "game/view/shop/PanelCellShopItem.h"
#include "game/view/shop/PanelShopBase.h"
#include "game/view/shop/TAVShopConfirmPopupView.h"
#include "game/view/shop/TAVShopView.h"

namespace {

// All 20 offers sell the same item, but the cost alternates: positions 1, 3, 5 set m_money1 to
// 100, and positions 2, 4, 6 set m_consumeItemID1 to 12.
std::vector<engine::Ref<TAVShopItem>> sampleOffers() {
    std::vector<engine::Ref<TAVShopItem>> offers;
    for (int position = 1; position <= 20; position++) {
        const engine::Ref<TAVShopItem> offer = engine::adopt(new TAVShopItem);
        offer->m_itemID = 10120001;
        if (position % 2 == 0)
            offer->m_consumeItemID1 = 12;
        else
            offer->m_money1 = 100;
        offers.push_back(offer);
    }
    // Only the first three offers get a tag, so tagged and untagged ones appear in one list.
    offers[0]->m_tag = 2;
    offers[1]->m_tag = 3;
    offers[2]->m_tag = 1;
    return offers;
}

void showPayments(PanelRecharge* view) {
    std::vector<engine::Ref<TAVPayInfo>> payments;
    for (int8_t position = 1; position <= 20; position++) {
        payments.push_back(engine::adopt(new TAVPayInfo));
        payments.back()->price = 123;
        // Positions 1 to 4 use their own number and later ones use 1: position 3 gives 3, position
        // 9 gives 1.
        payments.back()->iconIndex = position <= 4 ? position : int8_t{1};
    }
    view->setPayInfoList(payments);
}

}  // namespace

ShopTest::ShopTest() : m_offers(sampleOffers()) {
    const auto showOffers = [this](PanelCellShopItemTable* table) {
        table->updateCellShopItemList(m_offers);
    };
    const auto fillShop = [this](PanelShopBase* view) { view->setShopItemList(m_offers); };
    createTestMenu({
        opens<PanelCellShopItem>("testCellShopItem"),
        opensListOnScene<PanelCellShopItemTable>("testShopItemTable", showOffers, {0, 0, 460, 300}),
        opens<TAVShopView>("testShopView"),
        opens<PanelShopBase>("testShopBaseView", fillShop),
        opensOnScene<TAVShopConfirmPopupView>("testShopConfirm"),
        opens<PanelCellRecharge>("testCellRecharge"),
        opens<PanelRecharge>("testRechargeTable", showPayments),
        opens<PanelRecharge>("testRechargeView"),
        opens<TAVRechargeConfirmPopupView>("testRechargeConfirm"),
        opens<TAVRechargeSuccessView>("testRechargeSuccess"),
    });
}

// Defined here because the header only declares TAVShopItem, and releasing m_offers can need the
// complete type.
ShopTest::~ShopTest() = default;
