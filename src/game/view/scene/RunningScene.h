#pragma once

#include "platform/engine/tree/Director.h"

/// The running scene if it is of this class, else null: `if (auto* scene = runningScene<TAVPetScene>()) ...`
template <class Scene>
Scene* runningScene() {
    return dynamic_cast<Scene*>(engine::Director::instance()->runningScene());
}
