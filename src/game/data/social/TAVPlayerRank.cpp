/*
 * Hands a ranking entry to a visitor, from the player to his rank.
 */
#include "game/data/social/TAVPlayerRank.h"

void TAVPlayerRank::fields(FieldVisitor& visit) {
    visit("m_playerId", m_playerId);
    visit("m_name", m_name);
    visit("m_type", m_type);
    visit("m_value", m_value);
    visit("m_rank", m_rank);
}
