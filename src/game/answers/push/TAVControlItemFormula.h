#pragma once

#include <vector>

#include "game/net/TAVControl.h"

/// The player has learned how to make something.
class TAVControlItemFormula : public TAVControl {
public:
    enum Op : uint8_t { Learn = 1 };

    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    uint8_t op = 0;
    std::vector<int32_t> formulaList;
};
