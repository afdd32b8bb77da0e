#include "game/world/mission/TAVMissionSchedule.h"

#include <algorithm>

#include "game/data/config/TAVGameCfg.h"
#include "game/data/player/OwnCharacter.h"
#include "game/world/mission/TAVMission.h"
#include "game/world/mission/TAVMissionManager.h"

using MissionList = TAVMissionSchedule::MissionList;

namespace {

MissionList::const_iterator findFirst(const MissionList& missions, int8_t type) {
    return std::ranges::find(missions, type, [](const auto& mission) { return mission->getMissionType(); });
}

int32_t getMissionID(const MissionList& missions, int8_t type) {
    const auto first = findFirst(missions, type);
    return first == missions.end() ? 0 : (*first)->getID();
}

}  // namespace

TAVMissionSchedule* TAVMissionSchedule::instance() {
    return OwnCharacter::part<TAVMissionSchedule>();
}

TAVMissionSchedule::~TAVMissionSchedule() = default;

int32_t TAVMissionSchedule::seekMission() const {
    if (m_lastAcceptMission > 0) return m_lastAcceptMission;
    for (const int8_t type : {TAVMission::Main, TAVMission::Side, TAVMission::OtherSide}) {
        if (const int32_t id = getMissionID(m_accepted, type)) return id;
    }
    const int32_t main = getMissionID(m_acceptable, TAVMission::Main);
    const bool isStoryOver = main == TAVGameCfg::LAST_MISSION;
    if (!isStoryOver && TAVMissionManager::instance()->isLevelOk(main)) return main;
    for (const int8_t type : {TAVMission::Side, TAVMission::OtherSide}) {
        if (const int32_t id = getMissionID(m_acceptable, type)) return id;
    }
    return isStoryOver ? 0 : main;
}

void TAVMissionSchedule::getMissionIDList(int8_t type, std::vector<int32_t>& ids) const {
    for (const MissionList* missions : {&m_accepted, &m_acceptable}) {
        for (const TAVMission* mission : *missions) {
            const bool isEndMark = mission->getID() == TAVGameCfg::LAST_MISSION;
            if (mission->getMissionType() == type && !isEndMark) ids.push_back(mission->getID());
        }
    }
}

std::vector<int32_t> TAVMissionSchedule::getMissionIDs() const {
    std::vector<int32_t> ids;
    for (const int8_t type : {TAVMission::Main, TAVMission::Side, TAVMission::OtherSide})
        getMissionIDList(type, ids);
    return ids;
}

bool TAVMissionSchedule::lists(int32_t id) const {
    const auto holds = [id](const MissionList& missions) {
        return std::ranges::any_of(missions, [id](const TAVMission* each) { return each->getID() == id; });
    };
    return id != TAVGameCfg::LAST_MISSION && (holds(m_accepted) || holds(m_acceptable));
}

void TAVMissionSchedule::updateLastAcceptMission() {
    if (!TAVMissionManager::instance()->isMissionAccepted(m_lastAcceptMission)) m_lastAcceptMission = 0;
}

void TAVMissionSchedule::setAllMission(MissionList accepted, MissionList acceptable) {
    m_accepted = std::move(accepted);
    m_acceptable = std::move(acceptable);
}

void TAVMissionSchedule::setMainMission(TAVMission* mission, bool isAccepted) {
    for (MissionList* missions : {&m_accepted, &m_acceptable}) {
        const auto last = findFirst(*missions, TAVMission::Main);
        if (last != missions->end()) missions->erase(last);
    }
    if (mission) (isAccepted ? m_accepted : m_acceptable).push_back(mission);
}
