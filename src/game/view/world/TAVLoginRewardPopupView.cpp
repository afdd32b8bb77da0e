/*
 * Shows the month's sign-in gifts and sends the request for today's. The constructor builds the
 * list, the count and the button, but the list stays empty until refreshLoginRewardView loads the
 * month's rows into m_rewards. A press on the button only sends the request. The popup changes
 * when onGetReward is called, which draws the same rows again with the new state.
 */
#include "game/view/world/TAVLoginRewardPopupView.h"

#include <cstdlib>

#include "engine/util/QVTimeUtil.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/tables/CGameData.h"
#include "game/data/world/TAVLoginReward.h"
#include "game/net/requests/RewardRequests.h"
#include "game/view/popup/Popups.h"
#include "game/view/widget/Buttons.h"
#include "game/view/widget/Toasts.h"
#include "game/view/world/PanelLoginRewardItemIcon.h"
#include "game/view/world/TAVLoginRewardInfoPopupView.h"
#include "game/world/CWorld.h"

using engine::formatted;

namespace {

// The content moves up by this much, because the count sits below its lower edge, at y = -15.
constexpr float kRoomBelow = 30;  // for the number of sign-ins

std::string countText(const TAVPlayer& player) {
    return formatted("本月累计签到%d次", player.getCheckInCount());
}

// The month by the server's clock, not the device's. "07" gives 7, and an empty text gives -1,
// which refreshLoginRewardView turns away.
int serverMonth() {
    constexpr int kUnknown = -1;
    const std::string month = QVTimeUtil::getTimeStr(QVTimeUtil::getServerTime(), "%m");
    return month.empty() ? kUnknown : std::atoi(month.c_str());
}

void showError() {
    Toasts::showToastText("err:128390!");
}

}  // namespace

TAVLoginRewardPopupView* TAVLoginRewardPopupView::create() {
    return engine::createWithInit<TAVLoginRewardPopupView>();
}

TAVLoginRewardPopupView::TAVLoginRewardPopupView() : TAVBasePopupView(PopupType::Large) {
    setTag(TAG);
    engine::Layer* content = getContentLayer();
    content->setY(content->y() + kRoomBelow);
    m_days = addListTo<PanelLoginRewardItemIconTable>(content);

    const CWorld* world = CWorld::instance();
    // Without a player there is no count label, so onGetReward tests m_countLabel before it
    // writes.
    if (const TAVPlayer* player = world->getMyPlayerData()) addCountLabel(*player);
    // Once today's gift is taken the button isn't made at all, and m_signInButton stays empty.
    if (!world->getHasCheckInReward()) addSignInButton();
}

void TAVLoginRewardPopupView::addCountLabel(const TAVPlayer& player) {
    constexpr float kFontSize = 20;
    m_countLabel = engine::Label::create(countText(player), engine::kGameFont, kFontSize);
    m_countLabel->setColor({0, 0, 0});
    m_countLabel->setPosition(195, -15);
    getContentLayer()->addChild(m_countLabel);
}

void TAVLoginRewardPopupView::addSignInButton() {
    m_signInButton = Buttons::createButton("签到领奖", TAVTextSize::Normal, {94, 40}, this,
                                           [this](auto...) { onGetRewardPressed(); });
    m_signInButton->setPosition(195, 20);
    getContentLayer()->addChild(m_signInButton);
}

void TAVLoginRewardPopupView::refreshLoginRewardView() {
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    const int month = serverMonth();
    if (!player || month < 0 || month > 12) return showError();
    // The rows stay in the member after this, since onGetReward shows them again without another
    // look at the table.
    m_rewards.clear();
    CGameData::instance()->getLoginRewardList(m_rewards, static_cast<int8_t>(month));
    setTitle(formatted("%d月签到", month));
    showDays(*player);
}

void TAVLoginRewardPopupView::onGetReward() {
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (!player) return showError();
    // The count and the taken state are read afresh from the player and the world, so both must be
    // up to date before this call.
    if (m_countLabel) m_countLabel->setString(countText(*player));
    showDays(*player);
    if (m_signInButton) m_signInButton->setVisible(false);
}

void TAVLoginRewardPopupView::showDays(const TAVPlayer& player) {
    m_days->updateCheckInReward(m_rewards, player.getCheckInCount(),
                                CWorld::instance()->getHasCheckInReward());
}

void TAVLoginRewardPopupView::onGetRewardPressed() {
    RewardRequests::sendCheckIn();
}

// ---- A gift on its own

void TAVLoginRewardPopupView::setSelectIndex(int index, bool today) {
    const PanelLoginRewardItemIconData* day = m_days->getDataByIndex(index);
    // An index without a day, or a day without a gift, opens nothing.
    if (!day || !day->getloginReward()) return;
    TAVLoginRewardInfoPopupView* details = TAVLoginRewardInfoPopupView::create();
    details->setLoginReward(day->getloginReward(), today);
    Popups::open(details);
}

void TAVLoginRewardPopupView::showTodayReward() {
    constexpr bool kToday = true;
    setSelectIndex(m_todayIndex - 1, kToday);
}
