/*
 * Runs the mall window. A press on a tab turns its index into a shop ID through kTabs, stores the
 * ID and asks the server for the offers, which come back through updateShopItemView or
 * updatePayInfoView. Three tabs share m_shop, so the stored ID tells that page which shop it is
 * showing.
 */
#include "game/view/shop/TAVShopView.h"

#include <iterator>
#include <utility>

#include "game/net/requests/RechargeRequests.h"
#include "game/net/requests/ShopRequests.h"
#include "game/view/recharge/PanelRecharge.h"
#include "game/view/scene/TAVSceneManager.h"
#include "game/view/shop/PanelShopBase.h"
#include "game/view/widget/TAVTabViewContainer.h"

namespace {

enum ShopID { Hot = 1, Exchange = 2, Pets = 3, Recharge = 4 };

// The constructor adds the pages in this order, so the position of an entry is its tab index: tab
// 1 is Exchange with shop 2, and tab 4 is out of range and gives -1.
constexpr struct {
    const char* title;
    ShopID shop;
} kTabs[] = {{"热卖", Hot}, {"兑换", Exchange}, {"宠物", Pets}, {"充值", Recharge}};

}  // namespace

TAVShopView* TAVShopView::createView() {
    return engine::createWithInit<TAVShopView>();
}

TAVShopView::TAVShopView()
    : TAVBasePopupView(PopupType::FullView, HAS_TAB, HAS_MONEY_BAR),
      m_shop(PanelShopBase::createView()),
      m_recharge(PanelRecharge::createView()) {
    setTitle("商城");
    TAVTabViewContainer* tabs = getFrame()->getTabContainer();
    for (const auto& [title, shop] : kTabs) {
        engine::Node* page = m_shop;
        if (shop == Recharge) page = m_recharge;
        tabs->addTabPage(title, page);
    }
    tabs->setTabListener(this);
}

int TAVShopView::getShopID(int tab) {
    return tab >= 0 && tab < static_cast<int>(std::size(kTabs)) ? kTabs[tab].shop : -1;
}

void TAVShopView::gotoTab(int tab, bool isPressed) {
    getFrame()->getTabContainer()->showTabByIndex(tab);
    if (!isPressed) return;
    // Off stage only the last tab asked for is remembered, and onEnter presses it.
    if (isOnStage())
        onTabPressed(tab);
    else
        m_tabToPress = tab;
}

void TAVShopView::onEnter() {
    TAVBasePopupView::onEnter();
    // The exchange resets the tab to -1 before the press, so entering again does not repeat the
    // request.
    if (m_tabToPress >= 0) onTabPressed(std::exchange(m_tabToPress, -1));
}

void TAVShopView::onTabPressed(int tab) {
    m_shopID = getShopID(tab);
    if (m_shop) m_shop->setSelectedTab(tab);
    // The recharge has its own request and page, so it skips the shop request and the buy button.
    if (m_shopID == Recharge) return RechargeRequests::sendBrowePayInfo();
    ShopRequests::sendBrowseShop(m_shopID);
    if (m_shop) m_shop->setBuyButtonText(m_shopID == Exchange ? "兑换" : "购买");
}

void TAVShopView::updateShopItemView(const std::vector<engine::Ref<TAVShopItem>>& offers) {
    if (!m_shop) return;
    m_shop->setShopID(m_shopID);
    m_shop->setShopItemList(offers);
}

void TAVShopView::updateItemCount(int32_t leftCount, int32_t itemID) {
    if (m_shop) m_shop->refreshItemCount(leftCount, itemID);
}

void TAVShopView::updatePayInfoView(const std::vector<engine::Ref<TAVPayInfo>>& offers) {
    if (m_recharge) m_recharge->setPayInfoList(offers);
}

void TAVShopView::updateVIPInfo() {
    if (m_recharge) m_recharge->updateVIPInfo();
}

void TAVShopView::onClose() {
    TAVSceneManager::gotoWorld();
}
