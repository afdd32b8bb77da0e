#pragma once

#include "platform/engine/tree/Layer.h"

/// How far the player is in a dungeon.
class TAVDungeonProgressPopupView : public engine::Layer {
public:
    static void openForThisDungeon();  ///< Over the running scene. Outside a dungeon nothing opens.
    static TAVDungeonProgressPopupView* create(int32_t dungeonID);  ///< Null when it can't be made.
};
