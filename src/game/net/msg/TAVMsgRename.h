#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Gives a player, a pet or a guild another name.
class TAVMsgRename : public TAVFieldMsg<TAVMsgRename, 28> {
public:
    enum Kind : int8_t { Player = 1, Guild = 2, Pet = 3 };

    static Ptr createMsgRename(int8_t kind, int32_t id, const std::string& name) {
        return make(kind, id, raw(name));
    }
};
