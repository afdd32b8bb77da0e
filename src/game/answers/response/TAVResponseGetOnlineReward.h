#pragma once

#include <vector>

#include "game/answers/TAVResponse.h"

/// The reward for staying online.
class TAVResponseGetOnlineReward : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    std::vector<std::vector<int>> itemList;  ///< Item and count.
};
