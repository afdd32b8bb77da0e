/*
 * Declares the sign-in answer, whose reward is a single item with its count.
 */
#pragma once

#include "game/answers/TAVResponse.h"

/// Today's sign-in, and its reward.
class TAVResponseCheckIn : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    // Stays 0 after a failure.
    int32_t itemID = 0;
    int32_t itemCount = 0;
};
