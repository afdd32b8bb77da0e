#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Challenges a player, or accepts a challenge.
class TAVMsgPK : public TAVFieldMsg<TAVMsgPK, 23> {
public:
    enum Op { ReqPK = 1, AcceptPK = 2 };

    static Ptr createReqPK(int32_t playerID) { return make(ReqPK, playerID); }
    static Ptr createAcceptPK(int32_t playerID) { return make(AcceptPK, playerID); }
};
