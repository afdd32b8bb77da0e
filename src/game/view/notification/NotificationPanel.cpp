/*
 * Shows a row of notices whose visibility comes from TAVNotificationMgr, and turns presses on them
 * into popups, a confirm dialog or requests. refreshView copies the manager's flags to the nodes,
 * closes the gaps in the row and clears the change flag, while a one-second timer keeps the online
 * reward current in between. getNotice is the one mapping from a notice type to its node, shared
 * by visibility and pulsing. The online reward takes two steps: a press opens its popup, and
 * onSendOnlineReward later hides the notice and sends the request.
 */
#include "game/view/notification/NotificationPanel.h"

#include "game/data/style/CStyle.h"
#include "game/net/requests/RewardRequests.h"
#include "game/net/requests/TravelRequests.h"
#include "game/view/dungeon/TAVDungeonProgressPopupView.h"
#include "game/view/popup/PanelConfirm.h"
#include "game/view/popup/Popups.h"
#include "game/view/widget/Pulse.h"
#include "game/view/widget/Texts.h"
#include "game/view/widget/Toasts.h"
#include "game/view/world/OnlineRewardPopView.h"
#include "game/view/world/TAVLoginRewardPopupView.h"
#include "game/world/CWorld.h"
#include "game/world/TAVNotificationMgr.h"
#include "platform/engine/action/Action.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/Scene.h"

using engine::Node;

namespace {

// Tag of the dialog that asks about leaving the battlefield. It comes back in confrimOkPressed, so
// another question with this listener needs a different number.
constexpr int kLeaveBattlefieldQuestion = 1;

}  // namespace

const LayoutBindings<NotificationPanel> NotificationPanel::s_bindings = {
    member("labTimeCount", &NotificationPanel::m_timeCount),
    member("sprGetReward", &NotificationPanel::m_rewardReady),
    member("onlineReward", &NotificationPanel::m_onlineReward),
    member("btnLeaveDungeon", &NotificationPanel::m_leaveDungeon),
    member("btnLoginReward", &NotificationPanel::m_loginReward),
    member("btnExitBattle", &NotificationPanel::m_exitBattle),
    member("loginRewardTip", &NotificationPanel::m_loginRewardTip),
    handler("onOnlineReward", &NotificationPanel::onOnlineReward),
    handler("onLoginRewardPressed", &NotificationPanel::onLoginRewardPressed),
    handler("onLeaveDungeon", &NotificationPanel::onLeaveDungeon),
    handler("onExitBattlePressed", &NotificationPanel::onExitBattlePressed),
};

NotificationPanel::NotificationPanel() {
    setY(650);
}

void NotificationPanel::onEnter() {
    PanelBase::onEnter();
    Texts::setLabelTTFStroke(m_timeCount, {0, 0, 0}, CStyle::OUTLINE_WIDTH);
    // Forced, because an earlier refresh may already have cleared the change flag, and the nodes
    // would then keep the visibility from the layout.
    refreshView(true);
    // The timer doesn't count by itself. It only redraws the time that the manager reports.
    schedule("countdown", 1, [this](float) { refreshOnlineReward(); });
}

// ---- What shows

void NotificationPanel::refreshView(bool force) {
    TAVNotificationMgr* notices = TAVNotificationMgr::instance();
    if (!notices->getIsChange() && !force) return;
    // The index serves directly as the notice type, so a type outside 0 to TYPES - 1 would never
    // be updated here.
    for (int type = 0; type < TAVNotificationMgr::TYPES; ++type)
        setShown(getNotice(type), notices->isShown(type));
    // Has to follow the loop, because the places depend on which children are visible by now.
    refreshChildPositon();
    refreshOnlineReward();
    notices->setIsChange(false);
}

Node* NotificationPanel::getNotice(int type) const {
    switch (type) {
        case TAVNotificationMgr::OnlineReward:
            return m_onlineReward;
        case TAVNotificationMgr::LeaveDungeon:
            return m_leaveDungeon;
        case TAVNotificationMgr::LoginReward:
            return m_loginReward;
        case TAVNotificationMgr::LeaveBattlefield:
            return m_exitBattle;
        default:
            return nullptr;
    }
}

/// Places the visible notices from the right edge to the left, without gaps.
void NotificationPanel::refreshChildPositon() {
    // A child with this tag keeps its own position and uses up no step of the row.
    constexpr int kStaysInPlace = 1000;
    constexpr float kFirst = 440, kStep = 65;
    // With three visible notices, the first in the order of the children gets x = 440, the next
    // 375 and the last 310.
    float x = kFirst;
    for (Node* child : children()) {
        if (!child->isVisible() || child->tag() == kStaysInPlace) continue;
        child->setX(x);
        x -= kStep;
    }
}

void NotificationPanel::refreshOnlineReward() {
    // 125 seconds show as 02:05. There is no field for hours, so 3600 seconds show as 60:00. At 0
    // the ready sign replaces the time and the button pulses.
    const int seconds = TAVNotificationMgr::instance()->getTimeRemain();
    const bool isReady = seconds == 0;
    setText(m_timeCount, engine::formatted("%02d:%02d", seconds / 60, seconds % 60));
    setShown(m_timeCount, !isReady);
    setShown(m_rewardReady, isReady);
    scaleButton(TAVNotificationMgr::OnlineReward, isReady);
}

void NotificationPanel::updateTips(int type, bool on) {
    if (type == TAVNotificationMgr::LoginReward) setShown(m_loginRewardTip, on);
}

void NotificationPanel::scaleButton(int type, bool on) {
    setPulsing(getNotice(type), on);
}

// ---- What a press does

void NotificationPanel::onOnlineReward() {
    const int rewardID = TAVNotificationMgr::instance()->getRewardID();
    // An id below 1 counts as missing data: the player gets an error toast and no popup opens.
    if (rewardID < 1) return Toasts::showToastText("获取数据错误！");
    OnlineRewardPopView* rewards = OnlineRewardPopView::create();
    scene()->addChild(rewards);
    rewards->setOnlineInfoIndex(rewardID);
}

void NotificationPanel::onSendOnlineReward() {
    TAVNotificationMgr::instance()->show(TAVNotificationMgr::OnlineReward, false);
    // Not forced, so the row closes up here only if the change flag is set by now.
    refreshView(false);
    RewardRequests::sendGetOnlienReward();
}

void NotificationPanel::onLoginRewardPressed() {
    if (!CWorld::instance()->getMyPlayerData()) return;
    TAVLoginRewardPopupView* rewards = TAVLoginRewardPopupView::create();
    rewards->refreshLoginRewardView();
    scene()->addChild(rewards);
}

void NotificationPanel::onLeaveDungeon() {
    TAVDungeonProgressPopupView::openForThisDungeon();
}

void NotificationPanel::onExitBattlePressed() {
    Popups::showConfirm(kLeaveBattlefieldQuestion, "确认离开战场吗?", this);
}

void NotificationPanel::confrimOkPressed(PanelConfirm* dialog) {
    if (dialog->tag() == kLeaveBattlefieldQuestion) TravelRequests::sendJumpOutGuildBattle();
}
