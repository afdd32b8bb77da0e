#pragma once

#include "game/view/LayoutView.h"
#include "game/view/popup/PanelConfirmListener.h"
#include "platform/engine/base/Ref.h"

namespace engine {
class Button;
}
class BlockLayer;
class NotificationPanel;
class PanelChatText;
class PlayedOnce;
class TAVMission;
class TargetData;

/// The controls around the map: the button that walks to the next target, the faces of the player and his
/// team, notices, and the menus. The menus open one by one with the story (WorldMenuOpenMgr). A red dot marks
/// a menu with something new (WorldMenuTipsMgr). Some menus are in a layer that slides in.
///
/// The panel takes only touches on its buttons. All other touches reach the map, except while a page of the
/// story plays.
class PanelNewWorld : public LayoutView<PanelNewWorld>, public PanelConfirmListener {
public:
    static constexpr const char* LAYOUT = "worldViewNew";
    static const LayoutBindings<PanelNewWorld> s_bindings;

    PanelNewWorld();
    ~PanelNewWorld() override;
    void onLoadCompleted() override;
    void onEnter() override;
    void onExit() override;
    void update(float seconds) override;
    bool onTouchBegan(engine::Touch* touch) override;

    // The way to the next target
    virtual TargetData* getTargetData() { return m_targetData; }  ///< Null for none.
    virtual void setTargetData(TargetData* target);
    void updateNPCFinderButton();  ///< Finds the target, and shows its name on the button.
    void setAutoMove();            ///< Walks to the target, or tells the player why he can't.
    void startAutoFindPath();      ///< The button glows while the player walks by himself.
    void endAutoFindPath();
    void confrimOkPressed(PanelConfirm* dialog) override;  ///< Walks to a dungeon that gives experience.
    void confrimCancelPressed(PanelConfirm*) override {}

    // The menus
    void refreshAllButtonStatus();  ///< Which of them are open.
    void setMenuStatus(bool isOpen);

    // What has changed
    void updatePlayerInfo();  ///< The own face, level and VIP.
    void updateTeamInfo();
    void refershChatTextView();  ///< The latest line of the chat.
    void refreshNotification();
    void onSendGetOnlineReward();

private:
    // Buttons
    void autoMovePressed();
    void petInfoPressed();
    void aroundPressed();
    void playerInfoPressed();
    void missionPressed();
    void blessPressed();
    void blacksmithPressed();
    void tradePressed();
    void rankPressed();
    void shopPressed();
    void guildPressed();
    void relationPressed();
    void menuOpenPressed();
    void menuClosePressed();
    void mapPressed();
    void settingPressed();
    void vipPressed();
    void onBlankBtnPressed();

    void askForLevel(const TAVMission& mission);
    engine::Ref<TargetData> getFinderButtonTarget() const;
    void refreshButtonStatus(engine::Button* button);
    void updateTips();
    void showLoginRewardView();

    void playTownName();
    void playSpecialAnimation();
    void endSpecialAnimation();

    // From the layout
    engine::Weak<engine::Button> m_autoMoveButton;
    engine::Weak<engine::Sprite> m_mainButtonEffect;
    engine::Weak<engine::Label> m_missionText;
    engine::Weak<engine::Button> m_menuButton;
    engine::Weak<engine::Layer> m_menuLayer;
    engine::Weak<engine::Layer> m_normalLayer;
    engine::Weak<engine::Layer> m_playerLayer;
    engine::Weak<engine::Layer> m_teamLayer;
    engine::Weak<engine::Layer> m_socialNumLayer;
    engine::Weak<engine::Label> m_socialNumLabel;
    engine::Weak<engine::Sprite> m_menuTips;
    engine::Weak<engine::Sprite> m_playerTips;
    engine::Weak<engine::Sprite> m_petTips;
    engine::Weak<engine::Sprite> m_nearbyTips;
    engine::Weak<engine::Sprite> m_forgeTips;
    engine::Weak<engine::Sprite> m_blessTips;
    engine::Weak<engine::Sprite> m_guildTips;
    engine::Weak<engine::Sprite> m_face;
    engine::Weak<engine::Sprite> m_flagLeader;
    engine::Weak<engine::Label> m_levelCaption;
    engine::Weak<engine::Label> m_level;
    engine::Weak<engine::Label> m_vipCaption;
    engine::Weak<engine::Label> m_vip;

    engine::Weak<NotificationPanel> m_notificationPanel;
    engine::Weak<PanelChatText> m_chatText;
    engine::Ref<TargetData> m_targetData;
    bool m_isMenuOpen = false;
    bool m_isReady = false;  // the world scene was running, and no animation was waiting

    // These are null when no animation plays
    engine::Weak<PlayedOnce> m_townName;
    engine::Weak<PlayedOnce> m_specialAnimation;
    engine::Weak<BlockLayer> m_blockLayer;
};
