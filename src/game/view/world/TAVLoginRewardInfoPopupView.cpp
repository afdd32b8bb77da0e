/*
 * Puts a PanelLoginRewardInfo into a popup. The constructor makes the panel and setLoginReward
 * fills it; without a panel only the title shows.
 */
#include "game/view/world/TAVLoginRewardInfoPopupView.h"

#include "game/view/world/PanelLoginRewardInfo.h"

TAVLoginRewardInfoPopupView* TAVLoginRewardInfoPopupView::create() {
    return engine::createWithInit<TAVLoginRewardInfoPopupView>();
}

TAVLoginRewardInfoPopupView::TAVLoginRewardInfoPopupView() : m_info(PanelLoginRewardInfo::createView()) {
    setTitle("奖励详情");
    if (m_info) getContentLayer()->addChild(m_info);
}

void TAVLoginRewardInfoPopupView::setLoginReward(const TAVLoginReward* reward, bool today) {
    // Other days keep the title from the constructor.
    if (today) setTitle("今日登录奖励详情");
    if (m_info) m_info->setLoginReward(reward);
}
