/*
 * Puts the donation and prayer pages into a tabbed window and marks the tabs that offer something
 * free. Both pages exist from the constructor on, whichever tab is open. refreshView updates one
 * page, then both marks, as their state comes from WorldMenuTipsMgr and not from the pages.
 */
#include "game/view/blessing/TAVBlessingView.h"

#include "game/view/scene/TAVSceneManager.h"
#include "game/view/widget/TAVTabViewContainer.h"
#include "game/world/WorldMenuTipsMgr.h"
#include "platform/engine/draw/Sprite.h"

TAVBlessingView* TAVBlessingView::createView() {
    return engine::createWithInit<TAVBlessingView>();
}

TAVBlessingView::TAVBlessingView()
    : TAVBasePopupView(PopupType::FullView, HAS_TAB, HAS_MONEY_BAR),
      m_donation(PanelDonateView::createView()),
      m_prayer(PanelPrayerView::createView()) {
    setTitle("祝福");
    // The order of these calls must match BlessViewType, because addMark uses the enum's value as
    // the index of the tab.
    getFrame()->getTabContainer()->addTabPage("捐献", m_donation);
    getFrame()->getTabContainer()->addTabPage("祷告", m_prayer);
    m_donationMark = addMark(BlessViewType::Donation);
    m_prayerMark = addMark(BlessViewType::Prayer);
    refreshMarks();
}

engine::Weak<engine::Sprite> TAVBlessingView::addMark(BlessViewType page) {
    engine::Sprite* mark = engine::Sprite::create("game/gui/panelResources/common/but_tips.png");
    // If the image cannot be loaded, the tab goes without a mark; the null is stored, and
    // refreshMarks checks for it.
    if (mark) getFrame()->getTabContainer()->addButtonTips(static_cast<int>(page), mark);
    return mark;
}

void TAVBlessingView::refreshMarks() {
    const WorldMenuTipsMgr* tips = WorldMenuTipsMgr::instance();
    if (m_donationMark) m_donationMark->setVisible(tips->getHasFreeDonate());
    if (m_prayerMark) m_prayerMark->setVisible(tips->getHasFreeParyer());
}

void TAVBlessingView::refreshView(BlessViewType page) {
    if (page == BlessViewType::Donation && m_donation) m_donation->refreshView();
    if (page == BlessViewType::Prayer && m_prayer) m_prayer->refreshView();
    refreshMarks();
}

void TAVBlessingView::onClose() {
    TAVSceneManager::gotoWorld();
}
