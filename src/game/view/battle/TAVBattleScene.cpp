/*
 * Connects the fight's view with the server and the rest of the game. onEnter prepares the shared
 * battle data, sync, sprite speed and music before it creates the view and starts the fight.
 * Server actions arrive in actionDidExecute, which passes rounds to the view and records the
 * result in TAVBattle. The view's events come back through onEventAction, which sends the finished
 * plan or leaves for the world scene. onExit resets the music, the sprite speed and the status
 * layer, since they are shared beyond this scene.
 */
#include "game/view/battle/TAVBattleScene.h"

#include "engine/sprite/QVSprite.h"
#include "game/battle/TAVBattle.h"
#include "game/battle/TAVBattleHistory.h"
#include "game/battle/TAVBattleStatusLayer.h"
#include "game/battle/TAVUpdateBattleAnimAction.h"
#include "game/battle/TAVUpdateBattleResultAction.h"
#include "game/data/TAVAction.h"
#include "game/data/TAVActionType.h"
#include "game/net/TAVSyncManager.h"
#include "game/net/requests/BattleRequests.h"
#include "game/view/battle/TAVBattleMainView.h"
#include "game/view/chat/PanelChat.h"
#include "game/view/scene/SceneLayer.h"
#include "game/view/scene/TAVReplaceSceneAction.h"
#include "game/view/world/TAVWorldScene.h"
#include "game/world/CPlayer.h"
#include "game/world/CWorld.h"
#include "game/world/event/TAVGameEventManager.h"
#include "game/world/sound/TAVMusicMgr.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/tree/Director.h"

using engine::log;

namespace {

constexpr float kHeartbeatInterval = 3;  // seconds

// QVSprite gets the function, not a number, so it can ask for the speed that is set at the moment.
int getBattleSpeed() {
    return TAVBattleHistory::instance()->getSpeed();
}

}  // namespace

TAVBattleScene* TAVBattleScene::create() {
    return engine::createWithInit<TAVBattleScene>();
}

void TAVBattleScene::onEnter() {
    TAVBaseScene::onEnter();
    TAVBattle::instance()->updateBattleData();
    TAVSyncManager* sync = TAVSyncManager::instance();
    sync->setSyncMove(true);
    sync->setSyncInterval(kHeartbeatInterval);
    QVSprite::setSpeedSource(getBattleSpeed);
    TAVMusicMgr::instance()->playerBattleMusic();
    TAVBattleMainView* view = TAVBattleMainView::create();
    // Without a view m_mainView stays null, which is why the methods for server and chat messages
    // check it.
    if (!view) return;
    m_mainView = view;
    addChild(view);
    // Registered before setupForBattle, so the fight cannot send an event that nobody hears.
    view->setOnEventAction(this, [this](engine::Node* sender, void* data) { onEventAction(sender, data); });
    view->setupForBattle();
}

void TAVBattleScene::onExit() {
    TAVMusicMgr::instance()->playerMapMusic();
    // Sprites outside a fight must not go on asking for the battle speed.
    QVSprite::setSpeedSource(nullptr);
    TAVBattleStatusLayer::instance()->hideLayer();
    TAVBaseScene::onExit();
}

// ---- From the server

void TAVBattleScene::actionDidExecute(TAVAction* action) {
    if (!action) return;
    switch (action->type) {
        case TAVActionType::BattleRound:
            return handleBattleAnim(action);
        case TAVActionType::BattleResult:
            return handleBattleResult(action);
        case TAVActionType::WorldUpdated:
            return handleWorldUpdate();
        case TAVActionType::OpenChat:
            return openChat();
        case TAVActionType::CloseChat:
            return closeChat();
        default:
            return;
    }
}

void TAVBattleScene::handleBattleAnim(TAVAction* action) {
    const auto* round = dynamic_cast<TAVUpdateBattleAnimAction*>(action);
    // The type number alone does not prove the class, so an action that fails the cast is logged
    // and dropped.
    if (!round) return log("handleBattleAnim: animAction is NULL after casting");
    if (m_mainView) m_mainView->playAnimation(round->getRound(), round->getAnimList());
}

void TAVBattleScene::handleBattleResult(TAVAction* action) {
    const auto* end = dynamic_cast<TAVUpdateBattleResultAction*>(action);
    if (!end) return;
    log("BattleResult received: [%s]", action->toString().c_str());
    // Nothing is shown from here. The view finds the flag in a later update, in Anim only after
    // the round has played, and then picks the banner.
    TAVBattle::instance()->setIsEnd(true);
    TAVBattle::instance()->setResult(end->getResult());
}

/// When the server moves the player to another place, he is out of the battle. Its result stays unknown here,
/// so the story that has started the battle ends, too.
void TAVBattleScene::handleWorldUpdate() {
    // With a known end the scene stays, because the view still has to play its banner, and the
    // banner's event leads to the world.
    if (CWorld::instance()->isInBattle() || TAVBattle::instance()->getIsEnd()) return;
    TAVGameEventManager::instance()->resetEventSystem();
    gotoWorldScene();
}

// ---- From the view

void TAVBattleScene::onEventAction(engine::Node* /*view*/, void* data) {
    // No event has the number -1, so missing data ends in the default case.
    const int32_t event = data ? *static_cast<int32_t*>(data) : -1;
    log("received event: %d", event);
    switch (event) {
        case TAVBattleMainView::PlanReady:
            return onPlanReady();
        case TAVBattleMainView::WinEnded:
            return onWinBattle();
        case TAVBattleMainView::LoseEnded:
            return onLoseBattle();
        default:
            return;
    }
}

void TAVBattleScene::onPlanReady() {
    // Leaving Plan first stops the timer, so the same round is not planned and sent twice.
    m_mainView->changeState(TAVBattle::BattleState::Wait);
    TAVBattle* battle = TAVBattle::instance();
    // The round number is the one that the last playAnimation stored.
    BattleRequests::sendBattlePlan(*battle->getPlan(), battle->getRound());
}

void TAVBattleScene::onWinBattle() {
    log("[ZDebug] (%s at line:%d): %s (%s)", "onWinBattle", __LINE__, "battle win",
        "src/game/scene/BattleScene");
    // Noted before the scene changes, because TAVBattle outlives this scene and the result does
    // not stay in the view.
    TAVBattle::instance()->setBattleEndState(TAVBattle::Won);
    gotoWorldScene();
}

void TAVBattleScene::onLoseBattle() {
    log("[ZDebug] (%s at line:%d): %s (%s)", "onLoseBattle", __LINE__, "battle lose",
        "src/game/scene/BattleScene");
    TAVBattle::instance()->setBattleEndState(TAVBattle::Lost);
    gotoWorldScene();
}

void TAVBattleScene::gotoWorldScene() {
    constexpr float kFadeSeconds = 0.3f;
    // A banner's end and a world update both lead here, so a change can have been asked for
    // before.
    if (engine::Director::instance()->isChangeAsked()) return;  // the next fight has begun already
    if (CPlayer* player = CWorld::instance()->getMyPlayer()) player->setNoBattleStatus();
    const auto world = engine::adopt(new TAVWorldScene);
    TAVReplaceSceneAction::fadeTo(world, kFadeSeconds);
}

// ---- The chat

void TAVBattleScene::openChat() {
    // The chat is built when it is first opened and kept until closeChat, so opening it twice does
    // not add a second panel.
    if (!m_chat) {
        m_chat = PanelChat::createView();
        if (!m_chat) return;
        addChild(m_chat, SceneLayer::Chat);
    }
    m_chat->doEnterAction();
}

void TAVBattleScene::closeChat() {
    if (m_chat) m_chat->doExitActionForGood();
    // Forgetting the panel makes the next openChat build a new one, and messages that come in
    // between are not passed to the old one.
    m_chat = nullptr;
}

void TAVBattleScene::refershChatMsgDisplay() {
    if (m_mainView) m_mainView->refershChatMsgDisplay();
}

void TAVBattleScene::addNewMsgToChatView(TAVChatMsg* message) {
    if (m_chat) m_chat->addNewMsgToChatView(message);
}
