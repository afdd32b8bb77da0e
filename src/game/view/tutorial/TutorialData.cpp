/*
 * Decides whether a tutorial fits the player's present state, or comes too late. TutorialMgr asks
 * checkCondition before a start, and isPast when it judges what is done. Through isTutorialDone,
 * checkCondition also accepts a prerequisite that is merely past.
 */
#include "game/view/tutorial/TutorialData.h"

#include "game/data/player/TAVPlayer.h"
#include "game/view/tutorial/TutorialDataMgr.h"
#include "game/view/tutorial/TutorialMgr.h"
#include "game/world/CWorld.h"
#include "game/world/mission/TAVMission.h"
#include "game/world/mission/TAVMissionManager.h"

void TutorialData::addStep(int index, const engine::Point& point, const std::string& text) {
    m_steps.push_back({m_id, index, point, text});
}

bool TutorialData::checkCondition() const {
    const CWorld* world = CWorld::instance();
    // The names follow the order of the fields in Condition, so a change there must be made here
    // as well.
    const auto& [mission, accepted, completed, battleGroup, prerequisite] = m_condition;
    if (mission > 0) {
        const TAVPlayer* player = world->getMyPlayerData();
        if (!player || player->isMissionAccept(mission) != accepted) return false;
        if (player->isMissionComplete(mission) != completed) return false;
    }
    if (battleGroup > 0 && world->getCurrentBattleMonsterGroup() != battleGroup) return false;
    return prerequisite < 1 || TutorialMgr::instance()->isTutorialDone(prerequisite);
}

bool TutorialData::isPast() const {
    // Follows the chain of prerequisites: PetImprove2 is past as soon as PetImprove1 is, that is,
    // when the mission after 120 is complete. The 0 of a missing prerequisite finds no tutorial
    // and ends the chain.
    const TutorialData* before = TutorialDataMgr::instance()->getTutorialData(m_condition.prerequisite);
    if (before && before->isPast()) return true;
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    const TAVMission* mission = TAVMissionManager::instance()->getMission(m_condition.mission);
    return player && mission && player->isMissionComplete(mission->getNextMission());
}
