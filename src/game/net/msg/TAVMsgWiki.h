#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Asks for the book of pets, or takes its reward.
class TAVMsgWiki : public TAVFieldMsg<TAVMsgWiki, 57> {
public:
    enum Op { Browse = 1, GetReward = 2 };

    explicit TAVMsgWiki(Op op) : TAVFieldMsg(op) {}
};
