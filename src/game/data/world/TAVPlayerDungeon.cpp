#include "game/data/world/TAVPlayerDungeon.h"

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

void TAVPlayerDungeon::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    m_dungeonId = in.readInt();
    m_level = in.readSignedByte();
    m_challengeCount = in.readSignedByte();
    m_hasGetReward = in.readBool();
    m_extChallengeCount = in.readSignedByte();
}
