/*
 * Declares the answer that carries nearby players from parseDataBlock to execute.
 */
#pragma once

#include <vector>

#include "game/answers/TAVResponse.h"
#include "game/data/social/TAVAroundInfo.h"
#include "platform/engine/base/Ref.h"

/// The players nearby.
class TAVResponseAround : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    // Read whatever the result code says; execute doesn't use it after a failure.
    std::vector<engine::Ref<TAVAroundInfo>> aroundList;
};
