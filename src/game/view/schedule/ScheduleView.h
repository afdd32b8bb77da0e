#pragma once

#include "platform/engine/tree/Layer.h"

/// What the day offers: missions, dungeons, events and targets.
class ScheduleView : public engine::Layer {
public:
    static constexpr int TAG = 10003;  ///< By which the scene finds the open window.

    static ScheduleView* create();  ///< Null when it can't be made.

    void refreshDungeon();  ///< After the player's tries, energy or rewards have changed.
};
