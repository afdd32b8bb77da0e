#pragma once

#include "game/view/world/TAVWorldScene.h"

/// The world without a server: where the player walks stays here. Make it first, then say who is there: it
/// forgets everybody from before. Who stands about gets no hints, which would lie over the way back.
class OfflineWorldScene : public TAVWorldScene {
public:
    OfflineWorldScene();
    void onEnter() override;
};
