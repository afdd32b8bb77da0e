#pragma once

#include "game/net/TAVControl.h"

/// Another player has taken a step.
class TAVControlMove : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    int32_t m_playerID = 0;
    uint8_t m_gx = 0;
    uint8_t m_gy = 0;
};
