#pragma once

#include "game/net/TAVControl.h"

/// Somebody has reached the next level.
class TAVControlLevelUpInfo : public TAVControl {
public:
    enum Kind : uint8_t { Pet = 2 };

    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    uint8_t kind = 0;  ///< `Pet`; any other value is the player.
    int32_t value = 0;
};
