#pragma once

#include "platform/engine/tree/Scene.h"

/// Replaces itself by another scene of this class. It can show every transition.
class TransitionTestScene : public engine::Scene {
public:
    static TransitionTestScene* create();
    TransitionTestScene();

private:
    /// Each call shows the next transition. After the last one, the first one follows.
    static void replaceWithTransition();
};
