#pragma once

#include "platform/engine/tree/Scene.h"

/// Gives way to another one of its kind, in each of the ways that there are.
class TransitionTestScene : public engine::Scene {
public:
    static TransitionTestScene* create();
    TransitionTestScene();

private:
    static void replaceWithTransition();  ///< The next one of all, round and round.
};
