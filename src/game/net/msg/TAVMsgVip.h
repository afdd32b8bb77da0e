#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// A request about VIP. Only operation 1 has a value.
class TAVMsgVip : public TAVFieldMsg<TAVMsgVip, 56> {
public:
    TAVMsgVip(int32_t op, int32_t value) {
        if (op == 1) {
            setFields(op, value);
        } else {
            setFields(op);
        }
    }
};
