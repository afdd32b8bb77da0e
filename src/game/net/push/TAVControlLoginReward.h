#pragma once

#include <vector>

#include "game/net/TAVControl.h"

/// On which days of the month the player has signed in.
class TAVControlLoginReward : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    int8_t month = 0;
    std::vector<int8_t> days;  ///< A state for each.
};
