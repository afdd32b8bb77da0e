#pragma once

#include "platform/engine/tree/Director.h"

/// The scene that runs, if it is of this class: `if (auto* scene = runningScene<TAVPetScene>()) ...`
template <class Scene>
Scene* runningScene() {
    return dynamic_cast<Scene*>(engine::Director::instance()->runningScene());
}
