#pragma once

#include <vector>

#include "game/answers/TAVResponse.h"

/// What the player gets for a donation, or the reward for a number of donations.
class TAVResponseDonate : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    int m_op = 0;  ///< A TAVMsgDonate::Op.
    /// Pairs. After a donation: the factor by which the coins were multiplied, and the coins. For a reward:
    /// item and count.
    std::vector<std::vector<int>> rewardList;

private:
    void showCoins() const;
    void showReward() const;
};
