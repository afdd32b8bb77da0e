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

}  // namespace

TAVMissionSchedule* TAVMissionSchedule::instance() {
    return OwnCharacter::part<TAVMissionSchedule>();
}

TAVMissionSchedule::~TAVMissionSchedule() = default;

std::vector<int32_t> TAVMissionSchedule::seekMissions() const {
    std::vector<int32_t> ids;
    const auto add = [&ids](const MissionList& missions, int8_t type) {
        for (const TAVMission* mission : missions)
            if (mission->getMissionType() == type) ids.push_back(mission->getID());
    };
    if (m_lastAcceptMission > 0) ids.push_back(m_lastAcceptMission);
    for (const int8_t type : {TAVMission::Main, TAVMission::Side, TAVMission::OtherSide})
        add(m_accepted, type);

    const auto main = findFirst(m_acceptable, TAVMission::Main);
    const int32_t next = main == m_acceptable.end() ? 0 : (*main)->getID();
    const bool isStoryOver = next == 0 || next == TAVGameCfg::LAST_MISSION;
    const bool isForLater = !TAVMissionManager::instance()->isLevelOk(next);
    if (!isStoryOver && !isForLater) ids.push_back(next);
    for (const int8_t type : {TAVMission::Side, TAVMission::OtherSide}) add(m_acceptable, type);
    if (!isStoryOver && isForLater) ids.push_back(next);
    return ids;
}

int32_t TAVMissionSchedule::seekMission() const {
    const std::vector<int32_t> ids = seekMissions();
    return ids.empty() ? 0 : ids.front();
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
