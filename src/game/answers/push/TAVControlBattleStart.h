/*
 * Carries the data of one battle from the parsed block to execute or, in a replay, to playIn. The
 * data is null until a block is read.
 */
#pragma once

#include "game/battle/RecordedControl.h"
#include "game/battle/TAVBattleData.h"
#include "platform/engine/base/Ref.h"

/// A battle begins.
class TAVControlBattleStart : public RecordedControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;
    void playIn(BattleAniPlay& replay) const override;

    TAVBattleData* getBattleData() const { return battleData; }

    engine::Ref<TAVBattleData> battleData;
};
