/*
 * Searches two lists of missions, the accepted and the acceptable ones, and picks the mission to
 * which the player is led. setAllMission and setMainMission change the lists, and the queries go
 * through them afresh on each call. seekMission walks the ranking that searchMissionWithType
 * defines. Whether a mission is accepted or the level is high enough is asked of
 * TAVMissionManager.
 */
#include "game/world/mission/TAVMissionSchedule.h"

#include <algorithm>

#include "game/data/config/TAVGameCfg.h"
#include "game/data/player/OwnCharacter.h"
#include "game/world/mission/TAVMission.h"
#include "game/world/mission/TAVMissionManager.h"

using MissionList = TAVMissionSchedule::MissionList;

namespace {

MissionList::const_iterator findFirst(const MissionList& missions, int8_t type) {
    // The order of the list decides which mission of a type is the first. The result is end() when
    // there is none, so callers must check before they use it.
    return std::ranges::find(missions, type, [](const auto& mission) { return mission->getMissionType(); });
}

}  // namespace

TAVMissionSchedule* TAVMissionSchedule::instance() {
    return OwnCharacter::part<TAVMissionSchedule>();
}

// Defined here, where TAVMission is a complete type, because destroying the lists releases their
// Refs.
TAVMissionSchedule::~TAVMissionSchedule() = default;

int32_t TAVMissionSchedule::seekMission() const {
    // Has to match the cases 0 to 7 of searchMissionWithType; a step added there is not tried
    // until this number grows.
    constexpr int kSteps = 8;
    for (int step = 0; step < kSteps; ++step)
        if (const int32_t id = searchMissionWithType(step); id > 0) return id;
    return 0;
}

int32_t TAVMissionSchedule::searchMissionWithType(int step) const {
    const int32_t nextMain = getMissionID(TAVMission::Main, Acceptable);
    switch (step) {
        case 0:
            return m_lastAcceptMission;
        case 1:
            return getMissionID(TAVMission::Main, Accepted);
        case 2:
            return getMissionID(TAVMission::Side, Accepted);
        case 3:
            return getMissionID(TAVMission::OtherSide, Accepted);
        case 4:
            // The next main mission has two places in the ranking. Here it needs a sufficient
            // level; when that is missing, acceptable side missions go first and step 7 offers it
            // after them. If there is none, nextMain is 0 and either branch gives 0.
            return canDoMission(nextMain) ? nextMain : 0;
        case 5:
            return getMissionID(TAVMission::Side, Acceptable);
        case 6:
            return getMissionID(TAVMission::OtherSide, Acceptable);
        case 7:
            return canViewMission(nextMain) ? nextMain : 0;
        default:
            return 0;
    }
}

bool TAVMissionSchedule::canViewMission(int32_t id) {
    return id != TAVGameCfg::LAST_MISSION;
}

bool TAVMissionSchedule::canDoMission(int32_t id) {
    // The end mark fails the first test, so the manager isn't asked for its level.
    return canViewMission(id) && TAVMissionManager::instance()->isLevelOk(id);
}

int32_t TAVMissionSchedule::getMissionID(int8_t type, int which) const {
    const MissionList& missions = getMissionArray(which);
    const auto found = findFirst(missions, type);
    return found == missions.end() ? 0 : (*found)->getID();
}

void TAVMissionSchedule::getMissionIDList(int8_t type, int which, std::vector<int32_t>& ids) const {
    for (const TAVMission* mission : getMissionArray(which))
        if (mission->getMissionType() == type && canViewMission(mission->getID()))
            ids.push_back(mission->getID());
}

void TAVMissionSchedule::getMissionIDList(int8_t type, std::vector<int32_t>& ids) const {
    // The ids are appended, and what the caller's list held before stays in it.
    for (const int which : {Accepted, Acceptable}) getMissionIDList(type, which, ids);
}

std::vector<int32_t> TAVMissionSchedule::getMissionIDs() const {
    std::vector<int32_t> ids;
    // The type is the outer order: accepted main, acceptable main, accepted side, acceptable side,
    // and so on.
    for (const int8_t type : {TAVMission::Main, TAVMission::Side, TAVMission::OtherSide})
        getMissionIDList(type, ids);
    return ids;
}

bool TAVMissionSchedule::lists(int32_t id) const {
    const auto holds = [id](const MissionList& missions) {
        return std::ranges::any_of(missions, [id](const TAVMission* each) { return each->getID() == id; });
    };
    return canViewMission(id) && (holds(m_accepted) || holds(m_acceptable));
}

void TAVMissionSchedule::updateLastAcceptMission() {
    if (!TAVMissionManager::instance()->isMissionAccepted(m_lastAcceptMission)) m_lastAcceptMission = 0;
}

void TAVMissionSchedule::setAllMission(MissionList accepted, MissionList acceptable) {
    // Both lists are replaced together; the last accepted mission stays as it is until
    // updateLastAcceptMission checks it.
    m_accepted = std::move(accepted);
    m_acceptable = std::move(acceptable);
}

void TAVMissionSchedule::setMainMission(TAVMission* mission, bool isAccepted) {
    // Both lists are searched because accepting moves the main mission from one to the other. When
    // 12 is accepted, its entry leaves m_acceptable here and the push below puts it at the end of
    // m_accepted.
    for (MissionList* missions : {&m_accepted, &m_acceptable}) {
        const auto last = findFirst(*missions, TAVMission::Main);
        if (last != missions->end()) missions->erase(last);
    }
    if (mission) (isAccepted ? m_accepted : m_acceptable).push_back(mission);
}
