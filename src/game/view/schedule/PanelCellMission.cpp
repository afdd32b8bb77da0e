/*
 * Fills a mission's row from nothing but the mission's id. setMissionID looks up the mission and
 * the player's status; the status picks the icon and, through nextPlace, the map and NPC named in
 * the info line.
 */
#include "game/view/schedule/PanelCellMission.h"

#include "game/data/tables/CGameData.h"
#include "game/world/TAVNPCSign.h"
#include "game/world/mission/TAVMission.h"
#include "game/world/mission/TAVMissionManager.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelCellMission> PanelCellMission::s_bindings = {
    member("infoText", &PanelCellMission::m_info),
    member("missionIcon", &PanelCellMission::m_icon),
    member("nameText", &PanelCellMission::m_name),
};

namespace {

// Zeros stand for no place, which is the result for a status that nextPlace does not list.
struct Place {
    int32_t map = 0;
    int32_t npc = 0;
};

/// The place where the player goes next for the mission.
Place nextPlace(const TAVMission& mission, int32_t status) {
    switch (status) {
        case TAVMissionManager::Acceptable:
        case TAVMissionManager::LevelTooLow:
            return {mission.getStartMap(), mission.getStartNPC()};
        case TAVMissionManager::InProgress: {
            const auto open = TAVMissionManager::instance()->getNotDoneTargetList(&mission);
            // Only the first open target counts. The check for an empty list must come first,
            // because front() on an empty list is undefined.
            return open.empty() ? Place() : Place{open.front()->getTargetMap(), open.front()->getTargetNPC()};
        }
        case TAVMissionManager::CanBeHandedIn:
            return {mission.getCompleteMap(), mission.getCompleteNPC()};
        default:
            return {};
    }
}

// Kinds other than main and side get no prefix, so their line begins with the map's name.
std::string kindOf(const TAVMission& mission) {
    switch (mission.getMissionType()) {
        case TAVMission::Main:
            return "[主线]";
        case TAVMission::Side:
            return "[支线]";
        default:
            return "";
    }
}

}  // namespace

void PanelCellMission::setMissionID(int32_t id) {
    const TAVMission* mission = TAVMissionManager::instance()->getMission(id);
    // An unknown id leaves the row as it was.
    if (!mission) return;
    const int32_t status = TAVMissionManager::instance()->getPlayerMissionStatus(id);
    const Place place = nextPlace(*mission, status);
    setPicture(m_icon, TAVNPCSign::getSignPathByMissionStatus(status));
    setText(m_name, mission->getName());
    // A side mission that leads to a smith in a map called Harbour reads "[支线]Harbour · Smith".
    setText(m_info, kindOf(*mission) + CGameData::instance()->getMapName(place.map) + " · " +
                        TAVMissionManager::getNPCName(place.npc));
}
