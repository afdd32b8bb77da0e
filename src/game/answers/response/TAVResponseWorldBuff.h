/*
 * Declares the reply that describes one shop and the world buffs in it.
 */
#pragma once

#include <vector>

#include "game/answers/TAVResponse.h"
#include "game/data/world/TAVWorldBuff.h"
#include "platform/engine/base/Ref.h"

/// What the shop for world buffs offers.
class TAVResponseWorldBuff : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    int op = 0;  ///< A TAVMsgWorldBuff::Op.
    // This and the two fields below are filled only when op is Browse.
    int32_t shopID = 0;
    std::string shopName;
    std::vector<engine::Ref<TAVWorldBuff>> buffList;
};
