/*
 * Shows two shops as tabs that use the same class of page, set up with different shop IDs.
 * m_shopID remembers which shop is open, and so decides which page gets the next offers and
 * whether a change of points is shown. Opening the second tab posts an action for its offers until
 * the scene has marked them as asked.
 */
#include "game/view/guild/TAVGuildShopView.h"

#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/data/config/TAVGameCfg.h"
#include "game/view/scene/TAVSceneManager.h"
#include "game/view/shop/PanelShopBase.h"
#include "game/view/widget/TAVTabViewContainer.h"
#include "platform/engine/base/Log.h"

TAVGuildShopView* TAVGuildShopView::createView() {
    return engine::createWithInit<TAVGuildShopView>();
}

TAVGuildShopView::TAVGuildShopView()
    : TAVBasePopupView(PopupType::FullView, HAS_TAB, HAS_MONEY_BAR),
      m_money1Page(PanelShopBase::createView()),
      m_pointPage(PanelShopBase::createView()),
      m_shopID(TAVGameCfg::GUILD_SHOP_MONEY1) {
    constexpr bool kExchange = true;
    setTitle("公会商城");
    TAVTabViewContainer* tabs = getFrame()->getTabContainer();
    tabs->addTabPage("钻石商店", m_money1Page);
    tabs->addTabPage("积分商店", m_pointPage);
    tabs->setTabListener(this);
    if (m_money1Page) m_money1Page->setShopID(TAVGameCfg::GUILD_SHOP_MONEY1);
    if (!m_pointPage) return;
    m_pointPage->setShopID(TAVGameCfg::GUILD_SHOP_POINTS);
    m_pointPage->setExchange(kExchange);
    m_pointPage->setBuyButtonText("兑换");
}

PanelShopBase* TAVGuildShopView::currentPage() const {
    // Any ID other than that of the points shop leads to the first page.
    return m_shopID == TAVGameCfg::GUILD_SHOP_POINTS ? m_pointPage : m_money1Page;
}

void TAVGuildShopView::updateCurShopItemView(const std::vector<engine::Ref<TAVShopItem>>& offers) {
    if (PanelShopBase* page = currentPage()) page->setShopItemList(offers);
}

void TAVGuildShopView::refreshPlayerPoint() {
    // Does nothing while the diamond shop is open, even though the points page exists.
    if (m_shopID == TAVGameCfg::GUILD_SHOP_POINTS && m_pointPage) m_pointPage->refreshPlayerPoint();
}

void TAVGuildShopView::setCurShopViewVisible(bool isVisible) {
    const TAVTabViewContainer* tabs = getFrame()->getTabContainer();
    // Goes by the container's own index, not by m_shopID.
    if (engine::Node* page = tabs->getTabPageByIndex(tabs->getCurrentIndex())) page->setVisible(isVisible);
}

void TAVGuildShopView::onTabPressed(int index) {
    engine::log("index %d pressed!", index);
    // The indexes follow the order of the addTabPage calls in the constructor. The first tab posts
    // nothing here, because the scene asks for its offers on entering.
    if (index == 0) m_shopID = TAVGameCfg::GUILD_SHOP_MONEY1;
    if (index != 1) return;
    // Changed before the action is posted, so that the offers it brings go to the points page.
    m_shopID = TAVGameCfg::GUILD_SHOP_POINTS;
    if (!m_isPointShopAsked) TAVActionManager::instance()->addAction(TAVActionType::GuildShopSecondTab);
}

void TAVGuildShopView::onClose() {
    TAVSceneManager::gotoWorld();
}
