/*
 * Puts a single shop page into a full window with one tab, and passes the shop's id and offers on
 * to it. The id has to come first, as the page clears its selection when the id changes.
 */
#include "game/view/shop/TAVNPCShopView.h"

#include "game/view/scene/TAVSceneManager.h"
#include "game/view/shop/PanelShopBase.h"
#include "game/view/widget/TAVTabViewContainer.h"

TAVNPCShopView* TAVNPCShopView::createView() {
    return engine::createWithInit<TAVNPCShopView>();
}

TAVNPCShopView::TAVNPCShopView()
    : TAVBasePopupView(PopupType::FullView, HAS_TAB, HAS_MONEY_BAR), m_shop(PanelShopBase::createView()) {
    constexpr const char* kTitle = "神秘商店";
    setTitle(kTitle);
    getFrame()->getTabContainer()->addTabPage(kTitle, m_shop);
}

void TAVNPCShopView::setShopID(int32_t id) {
    if (m_shop) m_shop->setShopID(id);
}

void TAVNPCShopView::updateShopItemView(const std::vector<engine::Ref<TAVShopItem>>& offers) {
    if (m_shop) m_shop->setShopItemList(offers);
}

void TAVNPCShopView::onClose() {
    // The shop is a scene of its own, so closing it means changing to the world's scene.
    TAVSceneManager::gotoWorld();
}
