/*
 * Sends the operation, which is 1, and then the ID of the reported player.
 */
#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Reports a player who misbehaves.
class TAVMsgReport : public TAVFieldMsg<TAVMsgReport, 61> {
public:
    enum Op { ReportPlayer = 1 };

    static Ptr createReportPlayer(int32_t playerID) { return make(ReportPlayer, playerID); }
};
