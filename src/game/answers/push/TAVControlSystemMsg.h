#pragma once

#include "game/net/TAVControl.h"

/// The server tells the player something.
class TAVControlSystemMsg : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    std::string msg;
};
