#pragma once

#include "game/net/TAVControl.h"

/// How much energy the player has.
class TAVControlUpdateEnergy : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    int32_t m_energy = 0;
    int64_t m_lastUpdateTime = 0;  ///< When the last point came back, in milliseconds of the client's clock.
};
