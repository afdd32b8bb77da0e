/*
 * Keeps a battle's outcome as a raw byte next to its reward, for execute to queue as an action or
 * for playIn to show in a replay.
 */
#pragma once

#include "game/battle/RecordedControl.h"
#include "game/data/battle/TAVBattleReward.h"
#include "platform/engine/base/Ref.h"

/// The battle is over.
class TAVControlBattleResult : public RecordedControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;
    void playIn(BattleAniPlay& replay) const override;

    uint8_t m_result = 0;  ///< A TAVBattle::ResultType.
    engine::Ref<TAVBattleReward> reward;
};
