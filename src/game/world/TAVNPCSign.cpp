/*
 * Works out which mark belongs to an NPC or a mission, and the picture for it. For an NPC, each of
 * his missions is rated with an NPCStatus, the highest one wins, and it is translated into a sign
 * and then into a path. A mission's own status takes a shorter way, straight to the sign. Nothing
 * is stored between calls.
 */
#include "game/world/TAVNPCSign.h"

#include <algorithm>

#include "game/world/CNPC.h"
#include "game/world/mission/TAVMission.h"
#include "game/world/mission/TAVMissionManager.h"
#include "platform/engine/base/Log.h"

namespace {

constexpr int kNoSign = -1;

}  // namespace

// The order of the checks matters. An accepted mission is judged only by whether it can be
// completed at this NPC and whether its target is done; conditions and level count only before it
// is accepted.
int TAVNPCSign::getMissionSign(int32_t missionID, int32_t npcID) {
    const TAVMissionManager* missions = TAVMissionManager::instance();
    const TAVMission* mission = missions->getMission(missionID);
    if (!mission) return Nothing;
    if (!missions->getActivePlayer()) {
        engine::log("getMissionSign: player is null");
        return Nothing;
    }
    // A completed mission goes on to the checks below only if it can be repeated.
    if (missions->isMissionCompleted(missionID) && !mission->getCanRepeat()) return Nothing;
    if (missions->isMissionAccepted(missionID)) {
        if (!mission->canCompleteAtNPC(npcID)) return Nothing;
        return missions->isMissionTargetDone(missionID) ? ToHandIn : InProgress;
    }
    // A failed condition hides the mission, while a level that is too low still gives a mark,
    // TooEarly.
    if (!missions->isMissionCondOK(missionID)) return Nothing;
    return missions->isLevelOk(missionID) ? ToAccept : TooEarly;
}

int TAVNPCSign::getMissionNPCStatus(CNPC* npc) {
    if (!npc) {
        engine::log("getNPCSign: npc is null");
        return Nothing;
    }
    // An NPC without missions stays at Nothing. With one mission TooEarly (1) and another ToHandIn
    // (4), the result is 4, which becomes sign 5.
    int status = Nothing;
    for (const int32_t mission : npc->getMissionIDList())
        status = std::max(status, getMissionSign(mission, npc->getNPCID()));
    return status;
}

int TAVNPCSign::getSignByMissionNPCStatus(int status) {
    switch (status) {
        case TooEarly:
            return SIGN_ORANGE_EXCLAIM;
        case ToAccept:
            return SIGN_YELLOW_EXCLAIM;
        case InProgress:
            return SIGN_GRAY_QUESTION;
        case ToHandIn:
            return SIGN_YELLOW_QUESTION;
        default:
            return kNoSign;
    }
}

std::string TAVNPCSign::getSignPathBySign(int sign) {
    if (sign == kNoSign) return "";
    return engine::formatted("game/gui/panelResources/icon/icon_quest_sign%d.png", sign);
}

std::string TAVNPCSign::getSignPathByCNPC(CNPC* npc) {
    return getSignPathBySign(getSignByMissionNPCStatus(getMissionNPCStatus(npc)));
}

// Takes the manager's status values, not NPCStatus. A mission in progress is red here, but gray
// over an NPC.
std::string TAVNPCSign::getSignPathByMissionStatus(int32_t missionStatus) {
    switch (missionStatus) {
        case TAVMissionManager::Acceptable:
            return getSignPathBySign(SIGN_YELLOW_EXCLAIM);
        case TAVMissionManager::LevelTooLow:
            return getSignPathBySign(SIGN_ORANGE_EXCLAIM);
        case TAVMissionManager::InProgress:
            return getSignPathBySign(SIGN_RED_QUESTION);
        case TAVMissionManager::CanBeHandedIn:
            return getSignPathBySign(SIGN_YELLOW_QUESTION);
        default:
            return "";
    }
}
