#pragma once

#include <vector>

#include "game/net/TAVControl.h"

/// The month's calendar of sign-ins. The server sends it when the player can sign in for today: after a
/// login, or at midnight.
class TAVControlLoginReward : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    int8_t month = 0;
    enum DayState : int8_t { NotMade = 0, Made = 1, Open = 2 };
    std::vector<int8_t> days;  ///< A DayState for each day of the month.
};
