#pragma once

#include <vector>

#include "game/answers/TAVResponse.h"
#include "game/data/social/TAVPlayerRelation.h"
#include "platform/engine/base/Ref.h"

/// The friends, or a change among them.
class TAVResponseRelation : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    int8_t m_op = 0;       ///< A TAVMsgRelation::Op.
    int32_t playerID = 0;  ///< The friend who was removed.
    std::vector<engine::Ref<TAVPlayerRelation>> relationList;
};
