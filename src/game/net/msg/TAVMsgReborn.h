#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Gets up after a lost battle.
class TAVMsgReborn : public TAVFieldMsg<TAVMsgReborn, 25> {
public:
    enum Place { Here = 1, Town = 2 };

    explicit TAVMsgReborn(Place place) : TAVFieldMsg(place) {}
};
