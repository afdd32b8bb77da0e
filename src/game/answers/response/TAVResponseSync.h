#pragma once

#include "game/answers/TAVResponse.h"

/// The heartbeat's answer: which time stamp the next requests carry.
class TAVResponseSync : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override {}

    /// Called on the thread that reads the reply, not in `execute`: the next request may go out before the
    /// next frame.
    void updateTS() const;

    int32_t ts = 0;
};
