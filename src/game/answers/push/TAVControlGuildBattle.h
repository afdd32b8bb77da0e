#pragma once

#include <array>

#include "game/net/TAVControl.h"

/// How the guilds stand in the territory, or who has won it.
class TAVControlGuildBattle : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    enum Op : uint8_t { Points = 1, Result = 2 };

    uint8_t op = 0;
    std::array<int32_t, 4> values = {};  ///< Two scores; or the winning guild and three figures.
};
