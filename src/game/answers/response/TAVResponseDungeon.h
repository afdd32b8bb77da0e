#pragma once

#include <vector>

#include "game/answers/TAVResponse.h"

/// The result of a request about a dungeon.
class TAVResponseDungeon : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    int8_t m_op = 0;  ///< A TAVMsgDungeon::Op.
    int32_t dungeonID = 0;
    uint8_t extChallengeCount = 0;  ///< Further tries that the player has bought.
    std::vector<int> lotteryList;   ///< The rewards: item, count, item, count.
};
