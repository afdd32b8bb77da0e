#pragma once

#include <vector>

#include "game/answers/TAVResponse.h"
#include "game/data/login/TAVRegion.h"
#include "platform/engine/base/Ref.h"

/// The regions that the title offers. The reply has no result code.
class TAVResponseGetRegionInfo : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    std::vector<engine::Ref<TAVRegion>> regionList;
};
