/*
 * Passes the name of the called method to notBuilt; create then returns null, and a message given
 * to addNewMsgToChatView isn't kept.
 */
#include "game/scene/TAVBattleScene.h"

#include "engine/util/NotBuilt.h"

TAVBattleScene* TAVBattleScene::create() {
    notBuilt("TAVBattleScene::create");
    return nullptr;
}

void TAVBattleScene::refershChatMsgDisplay() {
    notBuilt("TAVBattleScene::refershChatMsgDisplay");
}

void TAVBattleScene::addNewMsgToChatView(TAVChatMsg* /*message*/) {
    notBuilt("TAVBattleScene::addNewMsgToChatView");
}
