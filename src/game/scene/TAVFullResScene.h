#pragma once

#include "platform/engine/tree/Scene.h"

/// Unpacks the full resource package that an application may carry, then checks for updates.
class TAVFullResScene : public engine::Scene {
public:
    static TAVFullResScene* create();  ///< Autoreleased.
};
