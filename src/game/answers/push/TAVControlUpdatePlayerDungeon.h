#pragma once

#include "game/data/world/TAVPlayerDungeon.h"
#include "game/net/TAVControl.h"
#include "platform/engine/base/Ref.h"

/// How far the player is in a dungeon.
class TAVControlUpdatePlayerDungeon : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    engine::Ref<TAVPlayerDungeon> m_dungeon;
};
