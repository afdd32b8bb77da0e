#pragma once

#include "game/net/TAVControl.h"

/// Something waits for the player.
class TAVControlNotify : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    enum NotifyType : uint8_t { OnlineReward = 8, GuildApply = 9 };

    uint8_t notifyType = 0;
    int32_t count = 0;
    int32_t value = 0;
};
