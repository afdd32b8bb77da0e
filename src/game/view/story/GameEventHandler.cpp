/*
 * Presents a story to the player one event at a time. eventStarted picks a handler by type;
 * dialogs, choices and missions are queued as actions that carry callbacks, and the story waits
 * until a view calls back. An answer completes the current event, closing a dialog or choice
 * resets the event system, and a mission operation goes to the server. Jumps, shops and dungeons
 * wait for no answer and are completed at once.
 */
#include "game/view/story/GameEventHandler.h"

#include "engine/util/QVStringUtil.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/data/config/TAVGameCfg.h"
#include "game/data/world/TAVMapInfo.h"
#include "game/net/requests/MissionRequests.h"
#include "game/view/mission/TAVMissionInfoPopupView.h"
#include "game/view/scene/TAVSceneManager.h"
#include "game/view/story/ShowDungeonEnterViewAction.h"
#include "game/view/story/TAVShowDialogViewAction.h"
#include "game/view/story/TAVShowMCViewAction.h"
#include "game/view/story/TAVShowMissionAction.h"
#include "game/world/CNPC.h"
#include "game/world/CWorld.h"
#include "game/world/TAVNPCSign.h"
#include "game/world/event/TAVGameEventManager.h"
#include "game/world/event/node/QVBattleEvent.h"
#include "game/world/event/node/QVDialogEvent.h"
#include "game/world/event/node/QVDungeonEvent.h"
#include "game/world/event/node/QVJumpMapEvent.h"
#include "game/world/event/node/QVMissionEvent.h"
#include "game/world/event/node/QVMultiChoiceEvent.h"
#include "game/world/event/node/QVShopEvent.h"
#include "game/world/mission/MacroText.h"
#include "platform/engine/base/Log.h"

using engine::log;
using engine::Node;

namespace {

/// The sign beside an answer. It depends on the event that follows the answer.
int32_t getChoiceMenuSign(const QVGameEvent* event) {
    switch (event->getType()) {
        case QVGameEvent::Dialog:
            return TAVNPCSign::SIGN_DIALOG;
        case QVGameEvent::Battle:
            return TAVNPCSign::SIGN_BATTLE;
        case QVGameEvent::JumpMap:
            return TAVNPCSign::SIGN_JUMP;
        // The shop type is only logged; shops of all types share the default sign.
        case QVGameEvent::Shop:
            log("getShopEventMenuType, unhandled shopType:%i",
                dynamic_cast<const QVShopEvent*>(event)->getShopType());
            return TAVNPCSign::SIGN_DEFAULT;
        case QVGameEvent::Mission:
            return TAVNPCSign::SIGN_YELLOW_EXCLAIM;
        default:
            log("getChoiceMenuType, unhandled type:%i", event->getType());
            return TAVNPCSign::SIGN_DIALOG;
    }
}

// Pairs the text of each option with the sign of the event behind it, in the order of getOptions.
// Each option needs an event, because getChoiceMenuSign reads its type unchecked.
TAVChoiceMenuParam getChoiceMenuParam(QVMultiChoiceEvent& choice) {
    TAVChoiceMenuParam answers;
    for (const auto& [option, text] : choice.getOptions())
        answers.push_back({getChoiceMenuSign(choice.getOptionEvent(option)), text});
    return answers;
}

TAVGameEventManager* stories() {
    return TAVGameEventManager::instance();
}

}  // namespace

// The static reference keeps the one handler alive, so the callbacks made by call can rely on it.
GameEventHandler* GameEventHandler::instance() {
    static const auto handler = engine::adopt(new GameEventHandler);
    return handler;
}

void GameEventHandler::eventStarted(QVGameEvent* event, CNPC& npc) {
    log("Event started, eventType:%i", event->getType());
    // A case that returns leaves the fate of the event to its handler, which may complete it later
    // or reset the story. A case that breaks is finished with the event and falls through to
    // completeEvent below. A new case must choose one of the two, or the story would stall or move
    // on too early.
    switch (event->getType()) {
        case QVGameEvent::Dialog:
            return handleDialogEvent(dynamic_cast<QVDialogEvent&>(*event), npc);
        case QVGameEvent::MultiChoice:
            return handleMultiChoiceEvent(dynamic_cast<QVMultiChoiceEvent&>(*event), npc);
        case QVGameEvent::Battle:
            return handleBattleEvent(dynamic_cast<QVBattleEvent&>(*event), npc);
        case QVGameEvent::Mission:
            return handleMissionEvent(dynamic_cast<QVMissionEvent&>(*event).getMissionID(), npc);
        case QVGameEvent::Rename:
        case QVGameEvent::Download:
            return stories()->resetEventSystem();  // nothing would ever complete them
        case QVGameEvent::JumpMap:
            handleJumpMapEvent(dynamic_cast<QVJumpMapEvent&>(*event));
            break;
        case QVGameEvent::Shop:
            handleShopEvent(dynamic_cast<QVShopEvent&>(*event).getShopID());
            break;
        case QVGameEvent::Dungeon:
            handleDungeonEvent(dynamic_cast<QVDungeonEvent&>(*event).getNormalID());
            break;
        default:  // other events only lead to the next event, or end the story
            break;
    }
    stories()->completeEvent(event);
}

// ---- Dialogs

void GameEventHandler::handleDialogEvent(const QVDialogEvent& dialog, CNPC& npc) {
    // Name and icon are chosen separately, so a dialog can show the NPC's face under another name.
    // A name from the script has its macros converted first, and an icon from the script is text
    // that is turned into a number.
    const std::string name =
        dialog.useNPCName() ? npc.getName() : MacroText::convert(dialog.getSpeakerName());
    const int32_t icon =
        dialog.useNPCIcon() ? npc.getNPCIconID() : QVStringUtil::intValue(dialog.getIcon().c_str());
    const std::string reply = dialog.getReplyMsg();
    log("Show dialog, name=%s, msg=%s reply=%s type=%d icon=%d", name.c_str(), dialog.getMessage().c_str(),
        reply.c_str(), dialog.getDialogType(), icon);
    // The two callbacks part the ways out of the dialog: a selected reply continues the story, and
    // a closed view ends it.
    TAVActionManager::instance()->addAction(new TAVShowDialogViewAction(
        dialog.getDialogType(), icon, name, dialog.getMessage(), reply,
        call(&GameEventHandler::onDialogSelected), call(&GameEventHandler::onViewClosed)));
}

// The event is looked up when the answer comes, so the callback needs no pointer to the dialog's
// event.
void GameEventHandler::onDialogSelected(Node* /*dialog*/, void* /*data*/) {
    stories()->completeEvent(stories()->getCurrentEvent());
}

void GameEventHandler::handleMultiChoiceEvent(QVMultiChoiceEvent& choice, CNPC& npc) {
    const TAVChoiceMenuParam options = getChoiceMenuParam(choice);
    // A choice without answers could never be answered, so it is completed at once instead of
    // holding up the story.
    if (options.empty()) {
        log("handleMultiChoiceEvent options = 0");
        return stories()->completeEvent(&choice);
    }
    TAVActionManager::instance()->addAction(new TAVShowMCViewAction(
        npc.getName(), choice.getPrompt(), options, call(&GameEventHandler::onMCSelected),
        call(&GameEventHandler::onViewClosed)));
    log("showMultipleChoice end!");
}

void GameEventHandler::onMCSelected(Node* /*dialog*/, void* option) {
    // Without a number there is no answer, and the story keeps waiting.
    if (!option) return;
    const int chosen = *static_cast<const int*>(option);
    log("MC %i Selected!", chosen);
    QVGameEvent* current = stories()->getCurrentEvent();
    // The choice must be stored before completeEvent, which moves the story on. If the current
    // event is not a choice, the number is dropped but the event is still completed.
    if (auto* choice = dynamic_cast<QVMultiChoiceEvent*>(current)) choice->setOptionWithIndex(chosen);
    stories()->completeEvent(current);
}

void GameEventHandler::onViewClosed(Node* /*view*/, void* /*data*/) {
    stories()->resetEventSystem();
}

// Wraps a member function as a callback for a view, with this handler as its target. The member
// pointer is captured by value, so it outlives this call.
engine::NodeCall GameEventHandler::call(Answer answer) {
    return {this, [this, answer](Node* view, void* data) { (this->*answer)(view, data); }};
}

// ---- Fights, journeys and shops

void GameEventHandler::handleBattleEvent(QVBattleEvent& battle, const CNPC& npc) {
    CWorld* world = CWorld::instance();
    // On a territory map the fight names the NPC by its ID, elsewhere by its index.
    const int32_t npcIndex =
        TAVMapInfo::isTerritoryMap(world->getMapID()) ? npc.getNPCID() : npc.getNPCIndex();
    log("GameEventManager::handleBattleEvent(), battleGroup = %d, npcIndex = %d", battle.getMonsterGroup(),
        npcIndex);
    const bool isAskedFor = world->toMonsterBattle(battle.getMonsterGroup(), npcIndex);
    // If the world did not ask for the fight, no result would come, so the story ends here.
    if (!isAskedFor) return stories()->resetEventSystem();
    // When the result is kept, the event stays open after this call; otherwise the story goes on
    // without waiting for the fight to end.
    if (!battle.isResultKept()) stories()->completeEvent(&battle);
}

void GameEventHandler::handleJumpMapEvent(const QVJumpMapEvent& way) {
    CWorld::instance()->jumpMap(way.getMapID(), way.getGX(), way.getGY(),
                                static_cast<int8_t>(way.getJumpType()));
}

void GameEventHandler::handleDungeonEvent(int32_t dungeonID) {
    log("handleDungeonEvent normalID=%d", dungeonID);
    TAVActionManager::instance()->addAction(new ShowDungeonEnterViewAction(dungeonID));
}

// An ID of zero or less opens nothing, yet eventStarted still completes the event. Three
// configured IDs lead to the guild shop, the guild battle and the world boss; the others are
// passed to the NPC shop as they are.
void GameEventHandler::handleShopEvent(int32_t shopID) {
    if (shopID <= 0) return;
    if (shopID == TAVGameCfg::GUILD_SHOP_MONEY1)
        TAVSceneManager::gotoGuildShop();
    else if (shopID == TAVGameCfg::GUILD_BATTLEVIEW)
        TAVActionManager::instance()->addAction(TAVActionType::OpenGuildBattle);
    else if (shopID == TAVGameCfg::WORLD_BOSSVIEW)
        TAVSceneManager::gotoWolrdBossScene();
    else
        TAVSceneManager::gotoNPCShop(shopID);
}

// ---- Missions

void GameEventHandler::handleMissionEvent(int32_t missionID, const CNPC& npc) {
    // The event is not completed here. onMissionOk either sends the chosen operation or resets the
    // story.
    TAVActionManager::instance()->addAction(
        new TAVShowMissionAction(missionID, npc.getNPCID(), call(&GameEventHandler::onMissionOk)));
}

// Removes the popup first, then acts on the choice. A null choice or operation 0 ends the story;
// for another operation only the request is sent, and the event is left open.
void GameEventHandler::onMissionOk(Node* popup, void* data) {
    log("onMissionOk is called!");
    const engine::Ref<Node> held = popup;  // the popup owns the choice
    if (popup) popup->removeFromParent();
    const auto* choice = static_cast<const TAVMissionInfoPopupView::Choice*>(data);
    if (!choice) log("onMissionOK is NULL");
    if (choice && choice->op == 0) log("onMissionOk: missionOP is None");
    if (!choice || choice->op == 0) return stories()->resetEventSystem();
    MissionRequests::sendMission(static_cast<int16_t>(choice->op), choice->missionID);
}
