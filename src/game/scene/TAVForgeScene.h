#pragma once

#include "game/scene/TAVBaseScene.h"

/// The forge of an NPC.
class TAVForgeScene : public TAVBaseScene {
public:
    void refreshImprove();
    void refreshGem();
    void refreshMake();
};
