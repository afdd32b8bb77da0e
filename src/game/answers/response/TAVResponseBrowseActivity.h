/*
 * Declares the answer that carries a list of activities from the data block to the schedule.
 */
#pragma once

#include <vector>

#include "game/answers/TAVResponse.h"
#include "game/data/world/TAVActivity.h"
#include "platform/engine/base/Ref.h"

/// The events of these days.
class TAVResponseBrowseActivity : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    // Stays empty after a failure.
    std::vector<engine::Ref<TAVActivity>> activityList;
};
