#pragma once

#include "game/view/scene/RunningScene.h"

/// True when a window may open by itself in this scene, or take its place. False when a new scene has already
/// been asked for, for example a fight, and while the map tells a story.
bool isFree(const engine::Scene& scene);

/// True when an answer of the server may replace the running scene. Never during a fight.
bool mayReplaceScene();
