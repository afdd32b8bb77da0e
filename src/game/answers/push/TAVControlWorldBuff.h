/*
 * Declares the world buff message, whose op decides which of the fields are filled.
 */
#pragma once

#include "game/data/world/TAVWorldBuff.h"
#include "game/net/TAVControl.h"
#include "platform/engine/base/Ref.h"

/// The player gets a buff, or loses one.
class TAVControlWorldBuff : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    enum Op : uint8_t { Add = 1, Remove = 2, Count = 3 };

    uint8_t op = 0;
    // Stays null unless op is Add; the other ops name the buff by worldBuffID.
    engine::Ref<TAVWorldBuff> worldBuff;
    int32_t worldBuffID = 0;
    int32_t count = 0;
};
