#pragma once

#include "platform/engine/tree/Layer.h"

/// The entrance of the dungeons: what each is like, and the way in.
class DungeonEnterView : public engine::Layer {
public:
    static DungeonEnterView* create();  ///< Null when it can't be made.
};
