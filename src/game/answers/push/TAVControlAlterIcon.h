#pragma once

#include "game/net/TAVControl.h"

/// A character looks different.
class TAVControlAlterIcon : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    int32_t modelID = 0;
    uint8_t slot = 0;  ///< A slot of the character's QVIcon.
    int32_t value = 0;
};
