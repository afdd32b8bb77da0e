#pragma once

#include <vector>

#include "game/scene/TAVBaseScene.h"
#include "platform/engine/base/Ref.h"

class SNSView;
class TAVActivity;
class TAVChatMsg;
class TAVDailyTarget;
class TAVTerritory;
class TAVWorldView;

/// The map, with everything that lies over it.
class TAVWorldScene : public TAVBaseScene {
public:
    TAVWorldScene();
    void onEnter() override;

    TAVWorldView* getWorldView();          ///< Null while there is none.
    SNSView* getSNSView();                 ///< Mails and friends; null while they are closed.
    void setKeyBoardEnable(bool enabled);  ///< Whether the back key is for the world view.
    void refreshActivity(const std::vector<engine::Ref<TAVActivity>>& activities);
    void refreshDailyTarget(const std::vector<engine::Ref<TAVDailyTarget>>& targets);
    void onGetTargetReward(int targetID);
    void refreshDungeonView();
    void refreshDungeonLotteryView(const std::vector<int>& rewards);  ///< Item, count, item, count.
    void refreshGuildBattleList(const std::vector<engine::Ref<TAVTerritory>>& territories);
    void refreshMailView();
    void refreshNPCFinderButton();
    void refershChatMsgDisplay();
    void addNewMsgToChatView(TAVChatMsg* message);
};
