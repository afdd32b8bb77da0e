/*
 * Hands an entry of the player's lists to a visitor, from its type to whether that player is
 * online.
 */
#include "game/data/social/TAVPlayerRelation.h"

void TAVPlayerRelation::fields(FieldVisitor& visit) {
    visit("m_type", m_type);
    visit("m_playerId", m_playerId);
    visit("m_name", m_name);
    visit("m_sex", m_sex);
    visit("m_job", m_job);
    visit("m_level", m_level);
    visit("m_isOnline", m_isOnline);
}
