#pragma once

#include "game/net/TAVControl.h"

/// A reward for staying online waits for the player, or somebody applies to his guild.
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
