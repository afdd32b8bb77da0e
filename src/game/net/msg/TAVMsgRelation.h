#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Adds and removes friends, or asks for the list of them.
class TAVMsgRelation : public TAVFieldMsg<TAVMsgRelation, 24> {
public:
    enum Op { Add = 1, Remove = 2, Browse = 3 };
    enum Kind { Friend = 1 };

    static Ptr createAdd(int32_t kind, int32_t playerID) { return make(Add, kind, playerID); }
    static Ptr createRemove(int32_t playerID) { return make(Remove, playerID); }
    static Ptr createBrowse() { return make(Browse); }
};
