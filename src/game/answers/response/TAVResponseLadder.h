#pragma once

#include <vector>

#include "game/answers/TAVResponse.h"
#include "game/data/battle/TAVBattleLog.h"
#include "game/data/battle/TAVBattleReward.h"
#include "game/data/battle/TAVLadder.h"
#include "game/net/TAVControl.h"
#include "platform/engine/base/Ref.h"

/// The ladder: the players who can be challenged, the best players, or earlier battles.
class TAVResponseLadder : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    int8_t m_op = 0;  ///< A TAVMsgLadder::Op.
    std::vector<engine::Ref<TAVLadder>> ladderList;
    int32_t challengeTimes = 0;
    engine::Ref<TAVBattleReward> battleReward;  ///< Only after a challenge.
    /// The pushes of the battle, for the replay.
    std::vector<engine::Ref<TAVControl>> battleControls;
    std::vector<engine::Ref<TAVBattleLog>> battleLogList;
    int32_t myRank = 0;
    int32_t resetTime = 0;  ///< Seconds since 1970.

private:
    void playBattle();
};
