#pragma once

#include "game/answers/TAVResponse.h"
#include "game/data/world/TAVMissionReward.h"
#include "platform/engine/base/Ref.h"

/// A mission is accepted, complete or given up.
class TAVResponseMission : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    int getOp() const { return m_op; }
    void setOp(int op) { m_op = op; }
    TAVMissionReward* getReward() const { return m_reward; }
    void setReward(TAVMissionReward* reward) { m_reward = reward; }

    int m_op = 0;                            ///< A TAVMsgMission::Op.
    engine::Ref<TAVMissionReward> m_reward;  ///< Only for a completed mission.
};
