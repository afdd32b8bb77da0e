/*
 * Hands the player's progress in a dungeon to a visitor, field by field.
 */
#include "game/data/world/TAVPlayerDungeon.h"

void TAVPlayerDungeon::fields(FieldVisitor& visit) {
    visit("m_dungeonId", m_dungeonId);
    visit("m_level", m_level);
    visit("m_challengeCount", m_challengeCount);
    visit("m_hasGetReward", m_hasGetReward);
    visit("m_extChallengeCount", m_extChallengeCount);
}
