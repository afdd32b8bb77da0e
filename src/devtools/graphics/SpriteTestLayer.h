#pragma once

#include "devtools/graphics/SpriteStage.h"

/// One effect, in all its animations.
class SpriteTestLayer : public SpriteStage {
public:
    static SpriteTestLayer* create();
    SpriteTestLayer();

    void draw() override;
};
