/*
 * Declares the push message that holds the data of a new battle.
 */
#pragma once

#include "game/battle/TAVBattleData.h"
#include "game/net/TAVControl.h"
#include "platform/engine/base/Ref.h"

/// A battle begins.
class TAVControlBattleStart : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    // Lends a plain pointer; the Ref below keeps its own hold on the data.
    TAVBattleData* getBattleData() const { return battleData; }

    engine::Ref<TAVBattleData> battleData;
};
