#pragma once

#include <vector>

#include "game/net/TAVControl.h"

/// The skills of the automatic battle.
class TAVControlSetAutoSkill : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    enum Kind : uint8_t { OwnPlayer = 1, Pet = 2 };

    uint8_t kind = 0;
    int32_t petID = 0;
    std::vector<int32_t> skillList;  ///< In the order of their use.
};
