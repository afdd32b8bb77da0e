#pragma once

#include "game/net/TAVControl.h"

/// The player has swept a dungeon.
class TAVControlSweepDungeon : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    int32_t dungeonID = 0;
};
