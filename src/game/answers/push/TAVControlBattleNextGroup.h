/*
 * Declares the control that reads a list of battle models and, when executed, posts a copy of it
 * to the battle.
 */
#pragma once

#include <vector>

#include "game/battle/TAVBattleModel.h"
#include "game/net/TAVControl.h"
#include "platform/engine/base/Ref.h"

/// The next wave of monsters.
class TAVControlBattleNextGroup : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    std::vector<engine::Ref<TAVBattleModel>> modelList;
};
