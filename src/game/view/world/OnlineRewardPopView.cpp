/*
 * Wraps a single reward page in a popup with one tab and passes the current reward ID on to it.
 * The ID comes either from a caller or, through refreshIfOpen, from TAVNotificationMgr. Nothing is
 * set at creation, so whoever opens the popup must supply the first ID.
 */
#include "game/view/world/OnlineRewardPopView.h"

#include "game/view/scene/OpenViews.h"
#include "game/view/widget/TAVTabViewContainer.h"
#include "game/view/world/PanelOnlineRewardView.h"
#include "game/world/TAVNotificationMgr.h"

OnlineRewardPopView* OnlineRewardPopView::create() {
    return engine::createWithInit<OnlineRewardPopView>();
}

OnlineRewardPopView::OnlineRewardPopView()
    : TAVBasePopupView(PopupType::Large, HAS_TAB), m_page(PanelOnlineRewardView::createView()) {
    setTitle("在线奖励");
    getFrame()->getTabContainer()->addTabPage("在线奖励", m_page);
}

// Does nothing when no such popup is open, so it can be called whenever the reward changes.
void OnlineRewardPopView::refreshIfOpen() {
    for (auto* window : openViews<OnlineRewardPopView>())
        window->setOnlineInfoIndex(TAVNotificationMgr::instance()->getRewardID());
}

void OnlineRewardPopView::setOnlineInfoIndex(int currentRewardID) {
    if (m_page) m_page->setOnlineInfoIndex(currentRewardID);
}
