#pragma once

#include <vector>

#include "game/data/social/TAVTeam.h"
#include "game/data/world/TAVMapPlayer.h"
#include "game/net/TAVControl.h"
#include "platform/engine/base/Ref.h"

/// Players come to the map, or one leaves it.
class TAVControlJump : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    enum Op : uint8_t { Enter = 0, Leave = 1 };

    uint8_t m_op = 0;
    int64_t m_mapID = 0;
    std::vector<engine::Ref<TAVMapPlayer>> players;  ///< The players who come.
    engine::Ref<TAVTeam> m_team;                     ///< The team of these players; null without one.
    int32_t m_playerID = 0;                          ///< The player who leaves.
};
