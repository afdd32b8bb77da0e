#include "game/view/world/OnlineRewardPopView.h"

#include "game/view/widget/TAVTabViewContainer.h"
#include "game/view/world/PanelOnlineRewardView.h"
#include "game/world/TAVNotificationMgr.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

OnlineRewardPopView* OnlineRewardPopView::create() {
    return engine::createWithInit<OnlineRewardPopView>();
}

OnlineRewardPopView::OnlineRewardPopView()
    : TAVBasePopupView(PopupType::Large, HAS_TAB), m_page(PanelOnlineRewardView::createView()) {
    setTitle("在线奖励");
    getFrame()->getTabContainer()->addTabPage("在线奖励", m_page);
}

void OnlineRewardPopView::refreshIfOpen() {
    const engine::Scene* scene = engine::Director::instance()->runningScene();
    if (!scene) return;
    for (engine::Node* child : scene->children()) {
        if (auto* window = dynamic_cast<OnlineRewardPopView*>(child))
            return window->setOnlineInfoIndex(TAVNotificationMgr::instance()->getRewardID());
    }
}

void OnlineRewardPopView::setOnlineInfoIndex(int currentRewardID) {
    if (m_page) m_page->setOnlineInfoIndex(currentRewardID);
}
