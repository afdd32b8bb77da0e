/*
 * Adds the required level and the lock to the shared skill details, always for the player's own
 * figure.
 */
#include "game/view/player/PanelPlayerSkillInfo.h"

#include "game/net/requests/SkillRequests.h"
#include "game/world/CWorld.h"

void PanelPlayerSkillInfo::refreshViewBySkillLevel(TAVSkill* skill) {
    setCPlayer(CWorld::instance()->getMyPlayer());
    showSkill(skill);
    if (!skill) return;
    setText(m_needLevelValue, m_next ? std::to_string(m_next->reqLevel) : "");
    if (m_next && isLocked(*skill)) lockIcon(m_next->reqLevel);
}

bool PanelPlayerSkillInfo::isLocked(const TAVSkill& skill) {
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    // A skill that requires level 10 is locked at level 9 and open at 10. Without player data,
    // nothing counts as locked.
    return skill.level <= 0 && player && player->m_level < skill.reqLevel;
}

void PanelPlayerSkillInfo::onStudyPressed() {
    if (getTAVSkill()) SkillRequests::sendPlayerLearnSkill(getSkillID());
}
