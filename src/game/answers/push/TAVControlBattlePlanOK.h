#pragma once

#include "game/net/TAVControl.h"

/// The server has received a fighter's command.
class TAVControlBattlePlanOK : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    uint8_t m_actor = 0;
    int32_t m_readyAniID = 0;
};
