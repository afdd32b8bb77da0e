#pragma once

#include "game/net/TAVControl.h"

/// A player or a guild has a new name.
class TAVControlRename : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    enum Kind : uint8_t { Player = 1, Guild = 2 };

    uint8_t kind = 0;
    int32_t id = 0;
    std::string name;
};
