#pragma once

#include "game/net/TAVControl.h"

/// A change among the player's friends. The server never sends it.
class TAVControlRelation : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;
};
