#pragma once

#include "platform/engine/tree/Scene.h"

/// Lies over the current scene, and can be closed again.
class PushScene : public engine::Scene {
public:
    static PushScene* create();
    PushScene();
};
