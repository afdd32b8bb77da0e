#pragma once

#include <vector>

#include "game/net/TAVControl.h"

/// Today's sign-in is open: after a login, or at midnight.
class TAVControlLoginReward : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    int8_t month = 0;
    std::vector<int8_t> days;  ///< Of the month: those on which the player has signed in.
};
