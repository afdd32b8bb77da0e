#pragma once

#include "platform/engine/base/Ref.h"

class TargetData;

/// Where the player goes next in a dungeon.
class TAVDungeonTargetManager {
public:
    /// The first NPC whom the player must still fight. When the level is complete, the NPC who leads to the
    /// next place. Null outside dungeons.
    static engine::Ref<TargetData> getDungeonTarget();
};
