/*
 * Holds the offers read from the reply until execute hands them to the shop windows that are open.
 */
#pragma once

#include <vector>

#include "game/answers/TAVResponse.h"
#include "game/data/item/TAVPayInfo.h"
#include "platform/engine/base/Ref.h"

/// What real money buys.
class TAVResponseGetPayInfo : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    std::vector<engine::Ref<TAVPayInfo>> payInfoList;
};
