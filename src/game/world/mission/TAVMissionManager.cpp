/*
 * Keeps the mission definitions by id and combines them with the active player's records to tell
 * how far the player is. init brings in the definitions and setActivePlayer the player; both are
 * needed before most questions have a useful answer. Progress is stored in the player, and a
 * status is worked out afresh for each question, then drives the texts and the places to go. The
 * lists in TAVMissionSchedule are snapshots instead, so accepting or removing a mission changes
 * the player first and refreshes them afterwards.
 */
#include "game/world/mission/TAVMissionManager.h"

#include <algorithm>
#include <tuple>

#include "game/data/item/TAVItem.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/tables/CGameData.h"
#include "game/data/world/TAVPlayerMission.h"
#include "game/world/CNPC.h"
#include "game/world/CPlayer.h"
#include "game/world/condition/CModelChecker.h"
#include "game/world/event/TAVGameEventManager.h"
#include "game/world/mission/MissionMonsterManager.h"
#include "game/world/mission/TAVMission.h"
#include "game/world/mission/TAVMissionReader.h"
#include "game/world/mission/TAVMissionSchedule.h"
#include "game/world/mission/TargetData.h"
#include "game/world/npc/QVNPCData.h"
#include "game/world/npc/QVNPCManager.h"
#include "platform/engine/base/Log.h"

using engine::formatted;
using engine::log;
using engine::Ref;

namespace {

// Both ends belong to the range. These missions are kept out of the schedule's lists, but
// getMission still finds them.
bool isTestMission(int32_t id) {
    return id >= 7000 && id <= 7100;
}

/// Missions for higher levels come first.
void sortMissionList(TAVMissionManager::MissionList& missions) {
    // The negated level sorts high levels first, and the id settles ties in ascending order.
    // Missions 1, 9 and 4 with levels 10, 30 and 30 come out as 4, 9, 1.
    std::ranges::sort(missions, {}, [](const Ref<TAVMission>& mission) {
        return std::tuple(-mission->getReqLevel(), mission->getID());
    });
}

std::string getStatusMessage(const TAVMission& mission, int32_t status) {
    // getPlayerMissionStatus does not return this value; it arrives through the status that a
    // caller gives to getContentWithStatus.
    constexpr int32_t kAlsoTellsStory = 8;
    switch (status) {
        case TAVMissionManager::Acceptable:
        case kAlsoTellsStory:
            return mission.getDesc();
        case TAVMissionManager::LevelTooLow:
            return mission.getMsgNotStart();
        case TAVMissionManager::InProgress:
            return mission.getMsgNotComplete();
        case TAVMissionManager::CanBeHandedIn:
            return mission.getMsgComplete();
        default:
            return "";
    }
}

std::string getTargetTypePrefix(int32_t type) {
    switch (type) {
        case TAVMissionTarget::Collect:
            return "收集";
        case TAVMissionTarget::Defeat:
            return "消灭";
        case TAVMissionTarget::Mission:
            return "任务";
        case TAVMissionTarget::Achieve:
            return "达成";
        default:
            return "";
    }
}

std::string getMissionStatusText(const TAVMissionTarget& target, int32_t current) {
    const int32_t wanted = target.getTargetCount();
    // A target of type Mission shows done or not done instead of a count.
    if (target.getType() == TAVMissionTarget::Mission) return current < wanted ? "未完成)" : "(完成";
    return formatted("(%d/%d)", current, wanted);
}

}  // namespace

TAVMissionManager* TAVMissionManager::instance() {
    static TAVMissionManager manager;
    return &manager;
}

// Defined here because the header only declares CPlayer and TAVMission, while destroying the Refs
// to them can need the complete types.
TAVMissionManager::~TAVMissionManager() = default;

void TAVMissionManager::init() {
    // The file is read before the old missions are dropped. An empty result still clears them.
    const TAVMissionReader::MissionList missions = TAVMissionReader::readFromBigfile("map/event/mission.dat");
    clearData();
    // When two missions share an id, the later one replaces the earlier.
    for (TAVMission* mission : missions) m_missions[mission->getID()] = mission;
}

// Raw pointers from getMission must not be used after this unless a Ref elsewhere keeps the
// mission alive.
void TAVMissionManager::clearData() {
    m_missions.clear();
}

TAVMission* TAVMissionManager::getMission(int32_t id) const {
    // Uses find because operator[] would add an empty entry for an unknown id.
    const auto found = m_missions.find(id);
    return found == m_missions.end() ? nullptr : found->second.get();
}

std::string TAVMissionManager::toString() const {
    return "MissionManager: missionCount=" + std::to_string(m_missions.size());
}

// Leaves the schedule as it was, so its lists still reflect the previous player until an update
// function runs.
void TAVMissionManager::setActivePlayer(CPlayer* player) {
    m_activePlayer = player;
}

// ---- How the player stands with a mission

int32_t TAVMissionManager::getPlayerMissionStatus(int32_t id) const {
    if (!m_activePlayer) {
        log("getPlayerMissionStatus: player is NULL");
        return NoAnswer;
    }
    const TAVMission* mission = getMission(id);
    if (!mission) return NoAnswer;
    // The order of these checks decides the answer when several are true. This one comes first, so
    // neither completion nor level matters for such a mission.
    if (mission->getCompleteType() == TAVMission::AtOnce) return CompletesAtOnce;
    if (isMissionCompleted(id)) return Done;
    // Being accepted outranks the conditions and the level: a mission under way stays InProgress
    // even if the player no longer meets them.
    if (isMissionAccepted(id)) return isMissionTargetDone(id) ? CanBeHandedIn : InProgress;
    // A player who fails both the conditions and the level gets ConditionsUnmet, not LevelTooLow.
    if (!isMissionCondOK(id)) return ConditionsUnmet;
    if (!isLevelOk(id)) return LevelTooLow;
    // A mission that needs no accepting can be handed in from here without a look at its targets,
    // since the player has no accepted record to measure.
    return mission->getCompleteType() == TAVMission::WithoutAccepting ? CanBeHandedIn : Acceptable;
}

bool TAVMissionManager::isMissionAccepted(int32_t id) const {
    return m_activePlayer && m_activePlayer->isMissionAccept(id);
}

bool TAVMissionManager::isMissionCompleted(int32_t id) const {
    return m_activePlayer && m_activePlayer->isMissionComplete(id);
}

bool TAVMissionManager::isLevelOk(int32_t id) const {
    const TAVMission* mission = getMission(id);
    // The required level itself is enough: for 20, level 19 fails and level 20 passes.
    return mission && m_activePlayer && m_activePlayer->get(TAVAttrID::Level) >= mission->getReqLevel();
}

bool TAVMissionManager::isMissionCondOK(const TAVMission* mission, CPlayer* player) {
    // A mission without conditions passes a null group on to isSatisfy.
    return mission && player && CModelChecker(player).isSatisfy(mission->getConditionGroup());
}

bool TAVMissionManager::canAcceptMission(const TAVMission* mission) const {
    // isLevelOk looks the mission up again by its id, so a definition that is not in m_missions is
    // refused.
    return mission && !isMissionCompleted(mission->getID()) && isLevelOk(mission->getID()) &&
           isMissionCondOK(mission, m_activePlayer);
}

bool TAVMissionManager::isOneTargetDone(int32_t id, int index) const {
    const TAVMission* mission = getMission(id);
    const TAVPlayerMission* progress = m_activePlayer ? m_activePlayer->getMission(id) : nullptr;
    // Without a progress record the target counts as open, even if it asks for 0.
    return mission && progress && progress->getTarget(index) >= mission->getMissionTargetCount(index);
}

bool TAVMissionManager::isMissionTargetDone(const TAVMission* mission, const CPlayer* player) {
    const TAVPlayerMission* progress = mission && player ? player->getMission(mission->getID()) : nullptr;
    if (!progress) return false;
    // Walks the slots of the player's record, not the mission's own target list; slots without a
    // target ask for 0. With wanted counts 3 and 1 and progress 3 and 0, slot 1 fails because 0 <
    // 1. A mission without targets is done as soon as it has a record.
    for (int i = 0; i < TAVPlayerMission::TargetCount; ++i) {
        if (progress->getTarget(i) < mission->getMissionTargetCount(i)) return false;
    }
    return true;
}

bool TAVMissionManager::checkCondition(int32_t id, int flags) const {
    // Without a player this overload answers false even for id 0, whereas the one below accepts
    // ids under 1 before it looks at the player.
    if (m_activePlayer) return checkCondition(m_activePlayer, id, flags);
    log("checkCondition: player is NULL. missionID=%d flag=%d", id, flags);
    return false;
}

bool TAVMissionManager::checkCondition(const CPlayer* player, int32_t id, int flags) const {
    if (id < 1) return true;
    const TAVMission* mission = getMission(id);
    if (!mission || !player) return false;
    // Collects every state that holds, since a mission can be both completed and accepted again.
    // Completed with TargetsDone is 8 | 4 = 12, so flags of 6 match through the 4, while flags of
    // 1 do not. NotStarted is set only when nothing else is, so it never mixes with the others.
    int state = 0;
    if (player->isMissionComplete(id)) state |= Completed;
    if (player->isMissionAccept(id))
        state |= isMissionTargetDone(mission, player) ? TargetsDone : TargetsOpen;
    if (state == 0) state = NotStarted;
    return flags & state;
}

bool TAVMissionManager::isMissionVisible(const TAVMission* mission, int32_t npcID) const {
    if (!mission) return false;
    log("isMissionVisible: mission=%d npcID=%d", mission->getID(), npcID);
    return mission->canAcceptAtNPC(npcID) || isMissionAccepted(mission->getID());
}

bool TAVMissionManager::isMissionVisible(int32_t id) const {
    constexpr int32_t kNobody = 0;
    const CNPC* npc = TAVGameEventManager::instance()->getEventNPC();
    // With no event NPC the id is 0, which leaves accepted missions and those that any NPC may
    // start.
    return isMissionVisible(id, npc ? npc->getNPCID() : kNobody);
}

// ---- What the server says of the player's missions

void TAVMissionManager::acceptMission(TAVPlayerMission* accepted) {
    if (!accepted) return;
    if (!m_activePlayer) return log("acceptMission: player is NULL");
    // The record must be in the player before the schedule is refreshed, because the refresh asks
    // isMissionAccepted. It is added even if the mission has no definition here, but then the
    // schedule is left alone.
    m_activePlayer->addMission(accepted);
    const TAVMission* mission = getMission(accepted->getMissionID());
    if (!mission) return;
    // Comes before the refresh, which reads the player's next mission. The manager's own
    // setNextMission would refresh a second time.
    if (mission->isMain()) m_activePlayer->setNextMission(mission->getID());
    updateMissionSchedule(*mission);
}

void TAVMissionManager::removeMission(int32_t id) {
    if (!m_activePlayer) return log("removeMission: player is NULL");
    // Removed first, so that the refresh below no longer sees the mission as accepted. For an
    // unknown id the removal stands, but the lists are not rebuilt.
    m_activePlayer->removeMission(id);
    const TAVMission* mission = getMission(id);
    if (!mission) return log("updateScheduleMissionForMissionID: mission is null, missionID= %d", id);
    updateMissionSchedule(*mission);
}

void TAVMissionManager::resetMission(int32_t id) {
    if (m_activePlayer) m_activePlayer->resetMission(id);
}

void TAVMissionManager::setNextMission(int32_t id) {
    if (!m_activePlayer) return;
    m_activePlayer->setNextMission(id);
    updateMainMissionSchedule();
}

// Takes a difference, whereas setMissionTarget takes the new value. Neither refreshes the
// schedule; statuses read the progress when asked.
void TAVMissionManager::addMissionTarget(int32_t id, int target, int32_t change) {
    if (!m_activePlayer) return log("addMissionTarget: player is NULL");
    m_activePlayer->addMissionTarget(id, target, change);
}

void TAVMissionManager::setMissionTarget(int32_t id, int target, int32_t value) {
    if (!m_activePlayer) return log("setMissionTarget: player is NULL");
    m_activePlayer->setMissionTarget(id, target, value);
}

// ---- The lists of TAVMissionSchedule

void TAVMissionManager::updateMissionSchedule(const TAVMission& changed) {
    // A main mission needs just its own slot updated, which avoids a walk over all missions.
    if (changed.isMain())
        updateMainMissionSchedule();
    else
        updateAllMissionSchedule();
}

void TAVMissionManager::updateMainMissionSchedule() {
    if (!m_activePlayer) return;
    const int32_t id = m_activePlayer->getNextMission();
    TAVMissionSchedule* schedule = TAVMissionSchedule::instance();
    // An unknown next mission is passed on as null.
    schedule->setMainMission(getMission(id), isMissionAccepted(id));
    schedule->updateLastAcceptMission();
}

void TAVMissionManager::updateAllMissionSchedule() {
    // Without a player both lists come out empty, so this call clears the schedule's lists, while
    // updateMainMissionSchedule returns without touching anything.
    MissionList accepted, acceptable;
    classifyMissions(accepted, acceptable);
    TAVMissionSchedule* schedule = TAVMissionSchedule::instance();
    schedule->setAllMission(std::move(accepted), std::move(acceptable));
    schedule->updateLastAcceptMission();
}

// Appends to the lists without clearing them, then sorts everything in them, so callers should
// pass empty ones.
void TAVMissionManager::classifyMissions(MissionList& accepted, MissionList& acceptable) const {
    for (const auto& [id, mission] : m_missions) {
        if (isTestMission(id) || mission->getCompleteType() == TAVMission::AtOnce) continue;
        const bool isNextMain = m_activePlayer && m_activePlayer->getNextMission() == id;
        // Main missions other than the next one are skipped, even if the player has accepted them.
        if (mission->isMain() && !isNextMain) continue;
        // The next main mission is listed as acceptable without the checks of level and
        // conditions, so the player can see what comes next. Other missions must pass
        // canAcceptMission. An entry among the acceptable ones can therefore have the status
        // LevelTooLow.
        if (isMissionAccepted(id))
            accepted.push_back(mission);
        else if (mission->isMain() || canAcceptMission(mission))
            acceptable.push_back(mission);
    }
    sortMissionList(accepted);
    sortMissionList(acceptable);
}

// ---- Texts for the player

std::string TAVMissionManager::getNPCName(int32_t npcID) {
    const QVNPCData* npc = QVNPCManager::instance()->getNPCData(npcID);
    return npc ? npc->getName() : formatted("N_%d", npcID);
}

std::string TAVMissionManager::getMissionTargetName(const TAVMissionTarget* target) const {
    if (!target) {
        log("getMissionTargetName: target is null");
        return "NULL";
    }
    const int32_t id = target->getTargetID();
    switch (target->getType()) {
        case TAVMissionTarget::Collect: {
            const TAVItem* item = CGameData::instance()->getItem(id);
            // The isMissing flag, not a null pointer, selects the fallback: a missing item 52 is
            // shown as "ITEM_52".
            return item->isMissing ? formatted("ITEM_%d", id) : item->name;
        }
        case TAVMissionTarget::Defeat:
            return MissionMonsterManager::instance()->getMonsterName(id);
        case TAVMissionTarget::Mission: {
            const TAVMission* mission = getMission(id);
            return mission ? mission->getName() : formatted("MISSION_%d", id);
        }
        case TAVMissionTarget::Achieve:
            return "";
        default:
            return formatted("T_%d_%d", target->getType(), id);
    }
}

std::string TAVMissionManager::getContentWithStatus(const TAVMission* mission, int32_t status) const {
    if (!mission) return "";
    // The given status selects only the message. The helper line works out the player's real
    // status itself, so the two can differ when a caller passes another status.
    return getStatusMessage(*mission, status) + "\n" + getTargetsInfo(mission) + "\n" +
           getMissionHelperText(mission);
}

std::string TAVMissionManager::getTargetsInfo(const TAVMission* mission) const {
    if (!mission) {
        log("getTargetsInfo: mission is NULL");
        return "";
    }
    if (!m_activePlayer) {
        log("getTargetsInfo: player is NULL");
        return "bug: player is NULL";
    }
    std::string lines;
    for (int i = 0; i < mission->getNumTarget(); ++i) {
        const std::string text = getOneTargetText(mission, i);
        // Targets without a text leave no blank line. Every line that is added ends with a line
        // break, including the last.
        if (!text.empty()) lines += text + "\n";
    }
    return lines;
}

std::string TAVMissionManager::getOneTargetText(const TAVMission* mission, int index) const {
    const TAVMissionTarget* target = mission ? mission->getTargetAtIndex(index) : nullptr;
    if (!target || !m_activePlayer) return "";
    if (target->getType() == TAVMissionTarget::Nothing || target->getTargetCount() == 0) return "";
    // A mission without a progress record shows 0, so a target that asks for 5 reads "(0/5)"
    // before it is accepted.
    const TAVPlayerMission* progress = m_activePlayer->getMission(mission->getID());
    return getTargetTypePrefix(target->getType()) + " " + getMissionTargetName(target) + " " +
           getMissionStatusText(*target, progress ? progress->getTarget(index) : 0);
}

std::string TAVMissionManager::getMissionHelperText(const TAVMission* mission) const {
    if (!mission) return "";
    const int32_t status = getPlayerMissionStatus(mission->getID());
    // Stays 0, and the text empty, for all other statuses. A mission that needs no accepting goes
    // straight to CanBeHandedIn, so its receiving helper is not announced.
    int32_t helper = 0;
    if (status == Acceptable) helper = mission->getHelperReceive();
    if (status == CanBeHandedIn) helper = mission->getHelperReturn();
    return helper > 0 ? MissionMonsterManager::instance()->getMonsterName(helper) + " 将加入队伍" : "";
}

// ---- Where the player goes next

Ref<TargetData> TAVMissionManager::getScheduleTarget() const {
    const int32_t id = TAVMissionSchedule::instance()->seekMission();
    return id < 1 ? nullptr : getMissionTargetData(id);
}

Ref<TargetData> TAVMissionManager::getMissionTargetData(int32_t id) const {
    const TAVMission* mission = getMission(id);
    if (!mission) {
        log("getMissionTargetData: mission is null. id= %d", id);
        return nullptr;
    }
    const TargetList targets = getOneMissionTargetData(mission);
    return targets.empty() ? nullptr : targets.front();
}

TAVMissionManager::TargetList TAVMissionManager::getOneMissionTargetData(const TAVMission* mission) const {
    if (!mission) return {};
    const int32_t status = getPlayerMissionStatus(mission->getID());
    log("getOneMissionTargetData: status=%d, missionID=%d", status, mission->getID());
    return getMissionTargetWithStatus(mission, status);
}

TAVMissionManager::TargetList TAVMissionManager::getMissionTargetWithStatus(const TAVMission* mission,
                                                                            int32_t status) const {
    TargetList targets;
    if (!mission) return targets;
    // Builds one entry from the mission and the given status. Acceptable, LevelTooLow and
    // CanBeHandedIn yield one entry, InProgress one for each listed open target, and any other
    // status none.
    const auto lead = [&](TargetData::Kind kind, int32_t mapID, int32_t npcID) {
        auto target = engine::adopt(new TargetData);
        target->mapID = mapID;
        target->missionID = mission->getID();
        target->status = status;
        target->npcID = npcID;
        target->npcName = getNPCName(npcID);
        target->kind = kind;
        targets.push_back(target);
    };
    // A player of too low a level is led to the start NPC as well; the status in the entry tells
    // the two cases apart.
    if (status == Acceptable || status == LevelTooLow)
        lead(TargetData::ToStart, mission->getStartMap(), mission->getStartNPC());
    if (status == InProgress) {
        for (const TAVMissionTarget* open : getNotDoneTargetList(mission))
            lead(TargetData::ToTarget, open->getTargetMap(), open->getTargetNPC());
    }
    if (status == CanBeHandedIn)
        lead(TargetData::ToHandIn, mission->getCompleteMap(), mission->getCompleteNPC());
    return targets;
}

std::vector<TAVMissionTarget*> TAVMissionManager::getNotDoneTargetList(const TAVMission* mission) const {
    std::vector<TAVMissionTarget*> open;
    if (!mission || !m_activePlayer) return open;
    for (int i = 0; i < mission->getNumTarget(); ++i) {
        TAVMissionTarget* target = mission->getTargetAtIndex(i);
        const bool leadsSomewhere = target->getType() != TAVMissionTarget::Nothing &&
                                    target->getTargetMap() > 0 && target->getTargetNPC() > 0;
        // Compares with the targets already listed, not with all earlier ones. If targets 0 and 1
        // share NPC 5 and target 0 is done, target 1 is still listed; if both are open, only
        // target 0 is.
        const bool isNPCListed =
            std::ranges::find(open, target->getTargetNPC(), &TAVMissionTarget::getTargetNPC) != open.end();
        // The progress check stands last because it looks up the mission and the player's record
        // again.
        if (leadsSomewhere && !isNPCListed && !isOneTargetDone(mission->getID(), i)) open.push_back(target);
    }
    return open;
}
