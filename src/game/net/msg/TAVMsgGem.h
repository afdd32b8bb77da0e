#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Sets gems into the holes of equipment, and takes them out.
class TAVMsgGem : public TAVFieldMsg<TAVMsgGem, 41> {
public:
    enum Op { Load = 1, Unload = 2 };

    static Ptr createMsgGemLoad(int16_t equipmentSlot, int16_t gemSlot, uint8_t hole) {
        return make(Load, hole, equipmentSlot, gemSlot);
    }
    static Ptr createMsgGemunLoad(int16_t equipmentSlot, uint8_t hole) {
        return make(Unload, hole, equipmentSlot);
    }
};
