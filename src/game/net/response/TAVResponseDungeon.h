#pragma once

#include <vector>

#include "game/net/TAVResponse.h"

/// What has been done about a dungeon.
class TAVResponseDungeon : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    enum Op : int8_t { Lottery = 1, BuyChallenge = 2, BuyEnergy = 3, Sweep = 4 };

    int8_t m_op = 0;
    int32_t dungeonID = 0;
    uint8_t extChallengeCount = 0;  ///< Bought.
    std::vector<int> lotteryList;   ///< Value, count, value, count.
};
