#pragma once

#include "platform/engine/tree/Layer.h"

/// The cards behind which the reward of a dungeon lies.
class TAVDungeonLotteryPopupView : public engine::Layer {
public:
    static TAVDungeonLotteryPopupView* create();  ///< Null when it can't be made.
    void setDungeonID(int32_t dungeonID);
};
