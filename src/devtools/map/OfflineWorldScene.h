#pragma once

#include "game/view/world/TAVWorldScene.h"

/// The world without a server: nobody else hears where the player walks. Make the scene first, and then add
/// the player and others, as the constructor clears CWorld. Tutorial hints are off, because they would cover
/// the arrow back.
class OfflineWorldScene : public TAVWorldScene {
public:
    OfflineWorldScene();
    void onEnter() override;
};
