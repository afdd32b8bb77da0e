#pragma once

#include "game/scene/TAVWorldScene.h"

/// The world without a server: where the player walks stays here.
class OfflineWorldScene : public TAVWorldScene {
public:
    OfflineWorldScene() { m_syncEnabled = false; }
};
