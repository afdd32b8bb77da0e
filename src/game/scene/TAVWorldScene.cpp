#include "game/scene/TAVWorldScene.h"

#include "engine/util/NotBuilt.h"

TAVWorldView* TAVWorldScene::getWorldView() {
    notBuilt("TAVWorldScene::getWorldView");
    return nullptr;
}

SNSView* TAVWorldScene::getSNSView() {
    notBuilt("TAVWorldScene::getSNSView");
    return nullptr;
}

void TAVWorldScene::setKeyBoardEnable(bool /*enabled*/) {
    notBuilt("TAVWorldScene::setKeyBoardEnable");
}

void TAVWorldScene::refreshActivity(const std::vector<engine::Ref<TAVActivity>>& /*activities*/) {
    notBuilt("TAVWorldScene::refreshActivity");
}

void TAVWorldScene::refreshDailyTarget(const std::vector<engine::Ref<TAVDailyTarget>>& /*targets*/) {
    notBuilt("TAVWorldScene::refreshDailyTarget");
}

void TAVWorldScene::onGetTargetReward(int /*targetID*/) {
    notBuilt("TAVWorldScene::onGetTargetReward");
}

void TAVWorldScene::refreshDungeonView() {
    notBuilt("TAVWorldScene::refreshDungeonView");
}

void TAVWorldScene::refreshDungeonLotteryView(const std::vector<int>& /*rewards*/) {
    notBuilt("TAVWorldScene::refreshDungeonLotteryView");
}

void TAVWorldScene::refreshGuildBattleList(const std::vector<engine::Ref<TAVTerritory>>& /*territories*/) {
    notBuilt("TAVWorldScene::refreshGuildBattleList");
}

void TAVWorldScene::refreshMailView() {
    notBuilt("TAVWorldScene::refreshMailView");
}

void TAVWorldScene::refreshNPCFinderButton() {
    notBuilt("TAVWorldScene::refreshNPCFinderButton");
}

void TAVWorldScene::refershChatMsgDisplay() {
    notBuilt("TAVWorldScene::refershChatMsgDisplay");
}

void TAVWorldScene::addNewMsgToChatView(TAVChatMsg* /*message*/) {
    notBuilt("TAVWorldScene::addNewMsgToChatView");
}
