#pragma once

#include <vector>

#include "game/view/scene/TAVBaseScene.h"
#include "platform/engine/base/Ref.h"

class TAVActivity;
class TAVChatMsg;
class TAVDailyTarget;
class TAVTerritory;
class TAVWorldView;

/// The map, with everything that lies over it. In this scene, the world's clock is slower than real time.
///
/// The scene only opens windows. The server's answers reach the windows without the scene, see OpenViews.h.
class TAVWorldScene : public TAVBaseScene {
public:
    TAVWorldScene();
    void onEnter() override;
    void onExit() override;
    void update(float seconds) override;
    void backToPreviousScene() override {}  ///< The world view hears the back key.
    void actionDidExecute(TAVAction* action) override;

    // The player whose card was asked for last, with the action ShowPlayerInfo. -1 for nobody
    int32_t getSelectPlayerID() { return m_selectPlayerID; }
    void setSelectPlayerID(int32_t id) { m_selectPlayerID = id; }

    TAVWorldView* getWorldView() const;    ///< Null before the scene is entered.
    void setKeyBoardEnable(bool enabled);  ///< True when the world view handles the back key.
    void showMailView();                   ///< Opens friends and mails.

    // These only pass the call on to the open views
    void setMenuDiaplay(bool isOpen);
    void refreshAllButtonStatus();
    void refreshNPCFinderButton();
    void refreshTeamView();
    void refershChatMsgDisplay();
    void addNewMsgToChatView(TAVChatMsg* message);
    void refreshChatViewToPrivate();
    void refreshActivity(const std::vector<engine::Ref<TAVActivity>>& activities);
    void refreshDailyTarget(const std::vector<engine::Ref<TAVDailyTarget>>& targets);
    void onGetTargetReward(int targetID);
    void refreshDungeonView();
    void refreshDungeonLotteryView(const std::vector<int>& rewards);
    void refreshGuildBattleList(const std::vector<engine::Ref<TAVTerritory>>& territories);
    void refreshMailView();

private:
    int32_t m_selectPlayerID = -1;
    engine::Weak<TAVWorldView> m_worldView;
};
