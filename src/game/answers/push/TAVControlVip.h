#pragma once

#include "game/net/TAVControl.h"

/// Something about VIP has changed. The level itself comes as an attribute.
class TAVControlVip : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;
};
