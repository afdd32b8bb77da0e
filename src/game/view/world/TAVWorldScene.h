#pragma once

#include <vector>

#include "game/view/scene/TAVBaseScene.h"
#include "platform/engine/base/Ref.h"

class GuildBattleView;
class PanelChat;
class PanelChatText;
class PanelGuildBattlePointUI;
class PanelNewWorld;
class SNSView;
class TAVActivity;
class TAVChatMsg;
class TAVDailyTarget;
class TAVGTerritory;
class TAVTerritory;
class TAVWorldView;

/// The map, with everything that lies over it. The world's clock runs more slowly here than time does.
class TAVWorldScene : public TAVBaseScene {
public:
    TAVWorldScene();
    void onEnter() override;
    void onExit() override;
    void update(float seconds) override;
    void backToPreviousScene() override {}  ///< The world view hears the back key.
    void actionDidExecute(TAVAction* action) override;

    // The player chosen in a menu; -1 for nobody
    int32_t getSelectPlayerID() { return m_selectPlayerID; }
    void setSelectPlayerID(int32_t id) { m_selectPlayerID = id; }

    TAVWorldView* getWorldView() const;    ///< Null before the scene is entered.
    void setKeyBoardEnable(bool enabled);  ///< Whether the back key is for the world view.
    void setMenuDiaplay(bool isOpen);
    void refreshAllButtonStatus();
    void refreshNPCFinderButton();
    void refershChatMsgDisplay();
    PanelChatText* getChatText() const;  ///< The last lines of the chat; null before the scene is entered.
    void refreshTeamView();

    void showMailView();  ///< Opens friends and mails.

    // For windows that may be open; nothing happens when they aren't
    SNSView* getSNSView();  ///< Mails and friends; null while they are closed.
    void refreshActivity(const std::vector<engine::Ref<TAVActivity>>& activities);
    void refreshDailyTarget(const std::vector<engine::Ref<TAVDailyTarget>>& targets);
    void onGetTargetReward(int targetID);
    void refreshDungeonView();
    void refreshDungeonLotteryView(const std::vector<int>& rewards);  ///< Item, count, item, count.
    void refreshGuildBattleList(const std::vector<engine::Ref<TAVTerritory>>& territories);
    void refreshMailView();
    void addNewMsgToChatView(TAVChatMsg* message);
    void refreshChatViewToPrivate();

private:
    PanelNewWorld* getPanelNewWorld() const;

    void handleBattleEnd();
    void handleDieLogic();
    void handleDungeonRewardLogic();
    void handleJumpMapFindPathLogic();
    void handleUpdateBattleUI();
    void showGuildBattleResult(TAVGTerritory& territory);
    void handle5SecondAutoFindPathLogic();
    void handleTutorials();
    bool isMapFree() const;
    bool anyViewOpened() const;

    void clickNotificationAction(int type);
    void openChat();
    void closeChat();
    void openGuildBattle();
    void addGuildBattleUI();
    void removeGuildBattleUI();

    int32_t m_selectPlayerID = -1;
    engine::Weak<TAVWorldView> m_worldView;
    engine::Weak<PanelChat> m_chat;
    engine::Weak<SNSView> m_mailView;
    engine::Weak<GuildBattleView> m_guildBattle;
    engine::Weak<PanelGuildBattlePointUI> m_guildBattlePoints;
};
