#pragma once

#include "game/net/TAVControl.h"

/// Something about VIP has changed. It is only logged: the level itself comes with a TAVControlAlterPlayer.
class TAVControlVip : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;
};
