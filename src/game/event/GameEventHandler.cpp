/*
 * Turns each event of an NPC's story into what the player meets: a window, a battle, another map,
 * a shop or a mission. eventStarted picks the handler by the event's type. Events that need an
 * answer stay open until a callback completes them or resets the story, while the simple ones are
 * completed as soon as their handler returns. The callbacks ask the manager for the current event
 * and do not hold on to the one that opened the window. Windows are queued as actions with
 * TAVActionManager instead of being opened here.
 */
#include "game/event/GameEventHandler.h"

#include "engine/util/QVStringUtil.h"
#include "game/TAVActionManager.h"
#include "game/TAVActionType.h"
#include "game/config/TAVGameCfg.h"
#include "game/data/tables/TAVText.h"
#include "game/data/world/TAVMapInfo.h"
#include "game/event/ShowDungeonEnterViewAction.h"
#include "game/event/TAVShowDialogViewAction.h"
#include "game/event/TAVShowMCViewAction.h"
#include "game/event/TAVShowMissionAction.h"
#include "game/event/node/QVBattleEvent.h"
#include "game/event/node/QVDialogEvent.h"
#include "game/event/node/QVDungeonEvent.h"
#include "game/event/node/QVJumpMapEvent.h"
#include "game/event/node/QVMissionEvent.h"
#include "game/event/node/QVMultiChoiceEvent.h"
#include "game/event/node/QVShopEvent.h"
#include "game/net/TAVMsgHelper.h"
#include "game/scene/TAVSceneManager.h"
#include "game/view/mission/TAVMissionInfoPopupView.h"
#include "game/world/CNPC.h"
#include "game/world/CWorld.h"
#include "game/world/TAVNPCSign.h"
#include "platform/engine/base/Log.h"

using engine::log;
using engine::Node;

namespace {

/// The sign beside an answer, by what it leads to.
int32_t getChoiceMenuSign(const QVGameEvent* event) {
    // The event must not be null, since its type is read at once. A type without a case, such as
    // MultiChoice or Dungeon, is logged and gets the dialog sign, so its answer still appears in
    // the menu.
    switch (event->getType()) {
        case QVGameEvent::Dialog:
            return TAVNPCSign::SIGN_DIALOG;
        case QVGameEvent::Battle:
            return TAVNPCSign::SIGN_BATTLE;
        case QVGameEvent::JumpMap:
            return TAVNPCSign::SIGN_JUMP;
        case QVGameEvent::Shop:
            return TAVNPCSign::SIGN_DEFAULT;
        case QVGameEvent::Mission:
            return TAVNPCSign::SIGN_YELLOW_EXCLAIM;
        default:
            log("getChoiceMenuType, unhandled type:%i", event->getType());
            return TAVNPCSign::SIGN_DIALOG;
    }
}

// The answers keep the order of getOptions. Each takes its text from the option and its sign from
// the event that the option leads to.
TAVChoiceMenuParam getChoiceMenuParam(QVMultiChoiceEvent& choice) {
    TAVChoiceMenuParam answers;
    for (const auto& [option, text] : choice.getOptions())
        answers.push_back({getChoiceMenuSign(choice.getOptionEvent(option)), text});
    return answers;
}

}  // namespace

void TAVGameEventManager::GameEventHandler::eventStarted(QVGameEvent* event, CNPC& npc) {
    log("Event started, eventType:%i", event->getType());
    // The casts to references throw std::bad_cast when an event's type and class disagree, so a
    // new event class must report exactly the type whose case casts to it. A case that returns
    // also skips completeEvent at the end: its handler, or a callback, decides how the story goes
    // on.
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
            return m_manager->resetEventSystem();  // nothing would ever complete them
        // From here on the cases break, so the event is completed without waiting for the new map,
        // the shop or the dungeon window.
        case QVGameEvent::JumpMap:
            handleJumpMapEvent(dynamic_cast<QVJumpMapEvent&>(*event));
            break;
        case QVGameEvent::Shop:
            handleShopEvent(dynamic_cast<QVShopEvent&>(*event).getShopID());
            break;
        case QVGameEvent::Dungeon:
            handleDungeonEvent(dynamic_cast<QVDungeonEvent&>(*event).getNormalID());
            break;
        default:  // the others only lead on, or end the story
            break;
    }
    m_manager->completeEvent(event);
}

// ---- What is said

void TAVGameEventManager::GameEventHandler::handleDialogEvent(const QVDialogEvent& dialog, CNPC& npc) {
    // Name and icon are chosen separately, so a dialog may show the NPC's face under another name.
    // The dialog's own icon is stored as text and has to be read as a number.
    const std::string name =
        dialog.useNPCName() ? npc.getName() : TAVText::getAnalyzeText(dialog.getSpeakerName());
    const int32_t icon =
        dialog.useNPCIcon() ? npc.getNPCIconID() : QVStringUtil::intValue(dialog.getIcon().c_str());
    const std::string reply = dialog.getReplyMsg();
    log("Show dialog, name=%s, msg=%s reply=%s type=%d icon=%d", name.c_str(), dialog.getMessage().c_str(),
        reply.c_str(), dialog.getDialogType(), icon);
    // The two callbacks end differently: a selection completes the event and lets the story go on,
    // while closing the window resets the story.
    TAVActionManager::instance()->addAction(new TAVShowDialogViewAction(
        dialog.getDialogType(), icon, name, dialog.getMessage(), reply,
        call(&GameEventHandler::onDialogSelected), call(&GameEventHandler::onViewClosed)));
}

void TAVGameEventManager::GameEventHandler::onDialogSelected(Node* /*dialog*/, void* /*data*/) {
    m_manager->completeEvent(m_manager->getCurrentEvent());
}

void TAVGameEventManager::GameEventHandler::handleMultiChoiceEvent(QVMultiChoiceEvent& choice, CNPC& npc) {
    const TAVChoiceMenuParam options = getChoiceMenuParam(choice);
    // Without answers there is nothing to select, and onMCSelected would not come. The event is
    // therefore completed at once and no window is queued.
    if (options.empty()) {
        log("handleMultiChoiceEvent options = 0");
        return m_manager->completeEvent(&choice);
    }
    TAVActionManager::instance()->addAction(new TAVShowMCViewAction(
        npc.getName(), choice.getPrompt(), options, call(&GameEventHandler::onMCSelected),
        call(&GameEventHandler::onViewClosed)));
    log("showMultipleChoice end!");
}

void TAVGameEventManager::GameEventHandler::onMCSelected(Node* /*dialog*/, void* option) {
    // Without an option the event is neither completed nor reset, so the story keeps waiting.
    if (!option) return;
    const int chosen = *static_cast<const int*>(option);
    log("MC %i Selected!", chosen);
    QVGameEvent* current = m_manager->getCurrentEvent();
    // The index is stored before completeEvent, so that the choice is already made when the event
    // ends. The cast gives null if there is no current event or it is of another kind, and then no
    // index is set.
    if (auto* choice = dynamic_cast<QVMultiChoiceEvent*>(current)) choice->setOptionWithIndex(chosen);
    m_manager->completeEvent(current);
}

void TAVGameEventManager::GameEventHandler::onViewClosed(Node* /*view*/, void* /*data*/) {
    m_manager->resetEventSystem();
}

// Wraps a member function as a callback for a view. The lambda keeps the bare this pointer, so it
// may only run while the handler exists.
engine::NodeCall TAVGameEventManager::GameEventHandler::call(Answer answer) {
    return {this, [this, answer](Node* view, void* data) { (this->*answer)(view, data); }};
}

// ---- What happens

void TAVGameEventManager::GameEventHandler::handleBattleEvent(QVBattleEvent& battle, const CNPC& npc) {
    CWorld* world = CWorld::instance();
    // Territory maps identify the opponent by the NPC's ID, all others by its index on the map, so
    // the two numbers must not be mixed up.
    const int32_t npcIndex =
        TAVMapInfo::isTerritoryMap(world->getMapID()) ? npc.getNPCID() : npc.getNPCIndex();
    log("GameEventManager::handleBattleEvent(), battleGroup = %d, npcIndex = %d", battle.getMonsterGroup(),
        npcIndex);
    const bool isAskedFor = world->toMonsterBattle(battle.getMonsterGroup(), npcIndex);
    // There are three outcomes. If the world refuses the battle, the story is reset. If the result
    // is not kept, the event is completed while the battle is only just asked for. Otherwise it
    // stays open here, because the story depends on how the fight ends.
    if (!isAskedFor) return m_manager->resetEventSystem();
    if (!battle.isResultKept()) m_manager->completeEvent(&battle);
}

void TAVGameEventManager::GameEventHandler::handleJumpMapEvent(const QVJumpMapEvent& way) {
    CWorld::instance()->jumpMap(way.getMapID(), way.getGX(), way.getGY(),
                                static_cast<int8_t>(way.getJumpType()));
}

void TAVGameEventManager::GameEventHandler::handleDungeonEvent(int32_t dungeonID) {
    log("handleDungeonEvent normalID=%d", dungeonID);
    TAVActionManager::instance()->addAction(new ShowDungeonEnterViewAction(dungeonID));
}

void TAVGameEventManager::GameEventHandler::handleShopEvent(int32_t shopID) {
    // Zero or less opens nothing, yet eventStarted still completes the event afterwards, so the
    // story does not get stuck.
    if (shopID <= 0) return;
    // Three configured IDs lead to the guild shop, the guild battle and the world boss. They must
    // be compared before the last branch, which takes every other positive ID for an NPC's shop.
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

void TAVGameEventManager::GameEventHandler::handleMissionEvent(int32_t missionID, const CNPC& npc) {
    // Only one callback is passed, because onMissionOk itself tells a chosen operation from none.
    TAVActionManager::instance()->addAction(
        new TAVShowMissionAction(missionID, npc.getNPCID(), call(&GameEventHandler::onMissionOk)));
}

void TAVGameEventManager::GameEventHandler::onMissionOk(Node* popup, void* data) {
    log("onMissionOk is called!");
    // removeFromParent may drop the last reference to the popup, and data points to a choice that
    // belongs to it. This extra reference keeps the choice readable until the function returns.
    const engine::Ref<Node> held = popup;  // it has the choice
    if (popup) popup->removeFromParent();
    const auto* choice = static_cast<const TAVMissionInfoPopupView::Choice*>(data);
    if (!choice) log("onMissionOK is NULL");
    if (choice && choice->op == 0) log("onMissionOk: missionOP is None");
    // No choice and operation 0 both end the story. Otherwise the operation goes to the server and
    // the event is left open, since the story has to wait for the answer.
    if (!choice || choice->op == 0) return m_manager->resetEventSystem();
    TAVMsgHelper::sendMission(static_cast<int16_t>(choice->op), choice->missionID);
}
