#pragma once

#include "game/view/scene/RunningScene.h"

/// Whether a window that the player isn't opening himself, at this moment, may come up in the running scene,
/// or in its place. Neither a fight that is on its way nor a story that the map tells is interrupted.
bool isFree(const engine::Scene& scene);

/// Whether a scene that an answer brings may take the place of the running one.
bool mayReplaceScene();
