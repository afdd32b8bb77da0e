#pragma once

#include "game/net/TAVControl.h"

/// Announces the next reward for staying online, or says that somebody applies to the player's guild.
class TAVControlNotify : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    enum NotifyType : uint8_t { OnlineReward = 8, GuildApply = 9 };

    uint8_t notifyType = 0;
    int32_t count = 0;  ///< For an OnlineReward: the seconds until it is due.
    int32_t value = 0;  ///< For an OnlineReward: its id.
};
