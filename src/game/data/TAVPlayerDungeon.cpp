/*
 * Reads a player's dungeon record from its bytes and prints the same fields for the log.
 */
#include "game/data/TAVPlayerDungeon.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"

std::string TAVPlayerDungeon::toString() {
    return RecordText()
        .add("m_dungeonId", m_dungeonId)
        .add("m_level", m_level)
        .add("m_challengeCount", m_challengeCount)
        .add("m_hasGetReward", m_hasGetReward)
        .add("m_extChallengeCount", m_extChallengeCount);
}

// The order of the reads is the byte layout, so a field moved here shifts all those behind it. The
// casts make the small numbers signed: byte 255 becomes -1.
void TAVPlayerDungeon::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    m_dungeonId = in.readInt();
    m_level = static_cast<int8_t>(in.readByte());
    m_challengeCount = static_cast<int8_t>(in.readByte());
    m_hasGetReward = in.readBool();
    m_extChallengeCount = static_cast<int8_t>(in.readByte());
}
