#pragma once

#include "game/view/LayoutView.h"
#include "game/view/popup/PanelConfirmListener.h"

namespace engine {
class Button;
}

/// The notices at the top right of the map: the reward for staying online with its countdown, the sign-in,
/// and the buttons to leave a dungeon or a guild's battlefield. TAVNotificationMgr decides which of them are
/// visible, and has their types.
class NotificationPanel : public LayoutView<NotificationPanel>, public PanelConfirmListener {
public:
    static constexpr const char* LAYOUT = "notificationPanel";
    static const LayoutBindings<NotificationPanel> s_bindings;

    NotificationPanel();

    /// Refreshes the notices if something has changed since the last call, or with `force`. Otherwise the
    /// call costs nothing, so the map makes it in every frame.
    void refreshView(bool force);
    void updateTips(int type, bool on);   ///< The red dot, which only the sign-in has.
    void scaleButton(int type, bool on);  ///< Starts or stops the pulsing.
    void onSendOnlineReward();            ///< The player takes the reward for staying online.

    void onEnter() override;
    void confrimOkPressed(PanelConfirm* dialog) override;
    void confrimCancelPressed(PanelConfirm* /*dialog*/) override {}

private:
    void onOnlineReward();
    void onLoginRewardPressed();
    void onLeaveDungeon();
    void onExitBattlePressed();

    engine::Node* getNotice(int type) const;
    void refreshChildPositon();
    void refreshOnlineReward();

    engine::Weak<engine::Label> m_timeCount;
    engine::Weak<engine::Sprite> m_rewardReady;
    engine::Weak<engine::Layer> m_onlineReward;
    engine::Weak<engine::Button> m_leaveDungeon;
    engine::Weak<engine::Layer> m_loginReward;
    engine::Weak<engine::Button> m_exitBattle;
    engine::Weak<engine::Sprite> m_loginRewardTip;
};
