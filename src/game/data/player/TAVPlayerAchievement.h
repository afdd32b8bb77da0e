#pragma once

#include <cstdint>

#include "engine/util/QVDataBlock.h"
#include "platform/engine/base/Object.h"

/// Something that the player has achieved. No reply carries one yet.
class TAVPlayerAchievement : public engine::Object {
public:
    void fromBytes(const uint8_t* bytes, uint32_t length) {
        QVDataBlock in(bytes, length);
        id = in.readInt();
        value = in.readInt();
        isDone = in.readBool();
    }

    int32_t id = 0;
    int32_t value = 0;
    bool isDone = false;
};
