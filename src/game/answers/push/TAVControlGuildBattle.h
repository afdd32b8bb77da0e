#pragma once

#include <array>

#include "game/net/TAVControl.h"

/// The points of the two guilds that fight for a territory, or the result of their battle.
class TAVControlGuildBattle : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    enum Op : uint8_t { Points = 1, Result = 2 };

    uint8_t op = 0;
    /// `Points`: of the defender and of the attacker. `Result`: the winning guild's id, then the stone, wood
    /// and diamonds that it wins.
    std::array<int32_t, 4> values = {};
};
