#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Asks who has hurt the world boss most.
class TAVMsgWorldBoss : public TAVFieldMsg<TAVMsgWorldBoss, 62> {
public:
    enum Op { BrowseRank = 1 };

    static Ptr createBroseWorldBoss() { return make(BrowseRank); }
};
