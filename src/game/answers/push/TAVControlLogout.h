#pragma once

#include "game/net/TAVControl.h"

/// The server ends the session, and says why.
class TAVControlLogout : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    int16_t code = 0;
    std::string text;
};
