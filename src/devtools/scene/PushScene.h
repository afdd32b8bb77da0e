#pragma once

#include "platform/engine/tree/Scene.h"

/// Covers the scene that is there, and uncovers it again.
class PushScene : public engine::Scene {
public:
    static PushScene* create();
    PushScene();
};
