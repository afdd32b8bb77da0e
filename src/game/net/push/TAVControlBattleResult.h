/*
 * Declares the push message that carries the result of a battle and its reward, filled by parsing
 * and acted on by execute.
 */
#pragma once

#include "game/data/battle/TAVBattleReward.h"
#include "game/net/TAVControl.h"
#include "platform/engine/base/Ref.h"

/// The battle is over.
class TAVControlBattleResult : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    uint8_t m_result = 0;  ///< A TAVBattle::ResultType.
    engine::Ref<TAVBattleReward> reward;
};
