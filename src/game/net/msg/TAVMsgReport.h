#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Reports a player who misbehaves.
class TAVMsgReport : public TAVFieldMsg<TAVMsgReport, 61> {
public:
    static Ptr createReportPlayer(int32_t playerID) { return make(ReportPlayer, playerID); }

private:
    enum Op { ReportPlayer = 1 };
};
