#pragma once

#include "platform/engine/tree/Scene.h"

/// The first scene of every start: brings the resources up to date, then opens the title.
class NewResUpdateScene : public engine::Scene {
public:
    static NewResUpdateScene* create();  ///< Autoreleased.
};
