#pragma once

#include <vector>

#include "game/answers/TAVResponse.h"

/// The guild thanks for a donation.
class TAVResponseDonate : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    int m_op = 0;  ///< A TAVMsgDonate::Op.
    /// A donation: how many times, and the coins. A reward: item and count.
    std::vector<std::vector<int>> rewardList;

private:
    void showCoins() const;
    void showReward() const;
};
