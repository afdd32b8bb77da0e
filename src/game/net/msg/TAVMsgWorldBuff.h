#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Looks at the blessings that can be bought, and buys them.
class TAVMsgWorldBuff : public TAVFieldMsg<TAVMsgWorldBuff, 27> {
public:
    enum Op { Browse = 1, Buy = 2 };

    static Ptr createBrowseWorldBuff(int32_t buffID) { return make(Browse, buffID); }
    static Ptr createBuyWorldBuff(int32_t buffID, int32_t count) { return make(Buy, buffID, count); }
};
