/*
 * Sends the number of the choice, so ten prayers travel as 2.
 */
#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Prays for a gift.
class TAVMsgPrayer : public TAVFieldMsg<TAVMsgPrayer, 59> {
public:
    enum Times { Once = 1, TenTimes = 2 };

    explicit TAVMsgPrayer(Times times) : TAVFieldMsg(times) {}
};
