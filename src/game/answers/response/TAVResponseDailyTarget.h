#pragma once

#include <vector>

#include "game/answers/TAVResponse.h"
#include "game/data/world/TAVDailyTarget.h"
#include "platform/engine/base/Ref.h"

/// The day's targets, or the reward for one.
class TAVResponseDailyTarget : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    int8_t m_op = 0;  ///< A TAVMsgDailyTarget::Op.
    std::vector<engine::Ref<TAVDailyTarget>> targetList;
    int32_t targetID = 0;  ///< The target whose reward was taken.
};
