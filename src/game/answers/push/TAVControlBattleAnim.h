#pragma once

#include <vector>

#include "game/battle/QVAnim.h"
#include "game/battle/RecordedControl.h"
#include "platform/engine/base/Ref.h"

/// What happened in a round, for the battle to show.
class TAVControlBattleAnim : public RecordedControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;
    void playIn(BattleAniPlay& replay) const override;

    uint8_t m_nextRound = 0;
    std::vector<engine::Ref<QVAnim>> animList;

private:
    void readAnimList(QVDataBlock& in);
};
