#pragma once

#include <vector>

#include "game/data/player/TAVPlayer.h"
#include "game/data/social/TAVTeam.h"
#include "game/data/world/TAVMapInfo.h"
#include "game/data/world/TAVMapPlayer.h"
#include "game/net/TAVControl.h"
#include "platform/engine/base/Ref.h"

/// The map where the player is now, and all players on it. It comes when he enters the game, and each time he
/// enters another map.
class TAVControlWorldUpdate : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    bool hasFlag(int mask) const { return (m_flag & mask) == mask; }

    int32_t m_flag = -1;  ///< Bits that say what is new; for the log.
    engine::Ref<TAVPlayer> myPlayer;
    std::vector<engine::Ref<TAVMapPlayer>> mapPlayer;
    std::vector<engine::Ref<TAVTeam>> team;
    engine::Ref<TAVMapInfo> mapInfo;
    int64_t mapID = 0;
    uint8_t gx = 0;
    uint8_t gy = 0;
};
