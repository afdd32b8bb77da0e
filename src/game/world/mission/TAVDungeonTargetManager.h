#pragma once

#include "platform/engine/base/Ref.h"

class TargetData;

/// Where the player goes next in a dungeon.
class TAVDungeonTargetManager {
public:
    /// The first one left to fight; once the level is complete, who leads on. Null outside dungeons.
    static engine::Ref<TargetData> getDungeonTarget();
};
