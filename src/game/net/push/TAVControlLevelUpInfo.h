#pragma once

#include "game/net/TAVControl.h"

/// Somebody has reached the next level.
class TAVControlLevelUpInfo : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    uint8_t kind = 0;  ///< 2 a pet, else the player.
    int32_t value = 0;
};
