#pragma once

namespace engine {
class Scene;
}

/// What the program shows while the client has no first scene of its own: a small town of an imagined game,
/// made of everything the platform offers to views. Autoreleased.
engine::Scene* createSampleScene();
