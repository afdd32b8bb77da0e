#pragma once

#include <vector>

#include "game/answers/TAVResponse.h"

/// The maps on the way to another one.
class TAVResponseFindPath : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    std::vector<int32_t> mapList;
};
