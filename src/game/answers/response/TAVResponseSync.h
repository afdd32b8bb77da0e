#pragma once

#include "game/answers/TAVResponse.h"

/// The heartbeat's answer: which time stamp the next requests carry.
class TAVResponseSync : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override {}

    /// On the thread that has read it: the next request may go out before the next frame.
    void updateTS() const;

    int32_t ts = 0;
};
