/*
 * Hands a mission's progress to a visitor.
 */
#include "game/data/world/TAVPlayerMission.h"

void TAVPlayerMission::fields(FieldVisitor& visit) {
    visit("m_missionID", m_missionID);
    // The visited names count from 1, the array from 0.
    visit("m_targetNow1", m_targetNow[0]);
    visit("m_targetNow2", m_targetNow[1]);
    visit("m_targetNow3", m_targetNow[2]);
    visit("m_targetNow4", m_targetNow[3]);
    visit("m_startTime", m_startTime);
    visit("m_status", m_status);
}
