/*
 * Runs the story of one NPC at a time, between the QVEventSystem that walks through the events and
 * the StoryTeller that shows them. `triggerEvent` sets up a system with this object as its
 * listener; `eventStarted` hands each event to the teller, and `completeEvent` moves the story on.
 * m_eventSystem stays set after a story has ended by itself, so that a finished story differs from
 * none, while m_npc is cleared by `eventEnded`.
 */
#include "game/world/event/TAVGameEventManager.h"

#include "game/data/player/OwnCharacter.h"
#include "game/net/msg/TAVMsgMission.h"
#include "game/world/CNPC.h"
#include "game/world/CPlayer.h"
#include "game/world/CWorld.h"
#include "game/world/event/QVEventSystem.h"
#include "game/world/event/StoryTeller.h"
#include "game/world/event/node/QVBattleEvent.h"
#include "game/world/event/node/QVMissionEvent.h"
#include "platform/engine/base/Log.h"

using engine::log;
using engine::Ref;

TAVGameEventManager::TAVGameEventManager() = default;

TAVGameEventManager::~TAVGameEventManager() {
    // The system holds pointers to this object and to m_checker, so it is stopped while both still
    // exist.
    resetEventSystem();
}

TAVGameEventManager* TAVGameEventManager::instance() {
    return OwnCharacter::part<TAVGameEventManager>();
}

void TAVGameEventManager::init() {
    m_checker.setModel(CWorld::instance()->getMyPlayer());
}

// ---- A story

void TAVGameEventManager::triggerEvent(CNPC* npc) {
    if (!npc) return log("TAVGameEventManager::triggerEvent, npc is null");
    // A finished system doesn't count as started, so it doesn't block the next story.
    if (isEventStarted()) return log("TAVGameEventManager::triggerEvent, event is started");
    QVGameEvent* root = npc->getRootEvent();
    if (!root) return log("TAVGameEventManager::triggerEvent, root event is null, npcID:%i", npc->getNPCID());
    resetEventSystem();
    // The story may end before `start` returns
    const Ref<QVEventSystem> story = engine::adopt(new QVEventSystem);
    story->setConditionChecker(&m_checker);
    story->setListener(this);
    story->setRootEvent(root);
    story->setEventNPCID(npc->getNPCID());
    // Both members are set before `start`, because events can already start inside it:
    // `eventStarted` passes m_npc on, and `completeEvent` needs m_eventSystem.
    m_eventSystem = story;
    m_npc = npc;
    npc->setCanMove(false);
    story->start();
}

bool TAVGameEventManager::isEventStarted() const {
    return m_eventSystem && !m_eventSystem->isFinished();
}

bool TAVGameEventManager::isEventFinished() const {
    // Not the opposite of `isEventStarted`: without a system both are false.
    return m_eventSystem && m_eventSystem->isFinished();
}

bool TAVGameEventManager::isWaitingForBattle() const {
    // The cast gives null for no event and for any other type. A battle that doesn't keep its
    // result ends the story, so nothing waits for it.
    const auto* battle = dynamic_cast<QVBattleEvent*>(getCurrentEvent());
    return isEventStarted() && battle && battle->isResultKept();
}

bool TAVGameEventManager::isTelling() const {
    const CWorld* world = CWorld::instance();
    return isEventStarted() || world->getIsSpecialMissionlAni() || !world->getIsTouchable();
}

QVGameEvent* TAVGameEventManager::getCurrentEvent() const {
    return m_eventSystem ? m_eventSystem->getCurrentEvent() : nullptr;
}

void TAVGameEventManager::completeEvent(QVGameEvent* event) {
    const Ref<QVEventSystem> story = m_eventSystem;  // the next event may end the story
    if (event && story) story->completeEvent(event);
}

void TAVGameEventManager::resetEventSystem() {
    log("Event System is reset");
    // The member is cleared after `stop`, so that a call back into this object during `stop` still
    // finds the system.
    if (m_eventSystem) m_eventSystem->stop();
    m_eventSystem = nullptr;
}

void TAVGameEventManager::eventStarted(QVEventSystem* /*system*/, QVGameEvent* event) {
    // The teller may complete the event at once, which can end the story and clear m_npc. This
    // reference keeps the NPC alive until the call returns.
    const Ref<CNPC> npc = m_npc;
    if (s_teller) s_teller->eventStarted(event, *npc);
}

void TAVGameEventManager::eventEnded(QVEventSystem* /*system*/) {
    // He may move again before the reference to him is dropped.
    m_npc->setCanMove(true);
    m_npc = nullptr;
}

// ---- What else ends a story, or lets it go on

void TAVGameEventManager::modelHasLeft(CModel* model) {
    if (model == m_npc) resetEventSystem();
}

void TAVGameEventManager::notifyMissionRespone() {
    constexpr int32_t kAnyMission = 0;
    // Mission 0 skips the comparison of ids, and Complete passes the last test, so whichever
    // mission is current gets completed.
    notifyMissionRespone(kAnyMission, TAVMsgMission::Complete);
}

void TAVGameEventManager::notifyMissionRespone(int32_t missionID, int op) {
    auto* mission = dynamic_cast<QVMissionEvent*>(getCurrentEvent());
    if (!mission) {
        log("notifyMissionResponse: current Event is not mission");
        return resetEventSystem();
    }
    // If the story is at mission 12, an answer for 15 ends the story, while 12 or 0 goes on to the
    // test of `op`.
    if (missionID > 0 && missionID != mission->getMissionID()) {
        log("notifyMissionResponse: invalid mission: expect %d but %d", mission->getMissionID(), missionID);
        return resetEventSystem();
    }
    // Any other `op` leaves the event as it is, and the story doesn't move on.
    if (op == TAVMsgMission::Accept || op == TAVMsgMission::Complete) completeEvent(mission);
}
