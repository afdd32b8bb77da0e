#pragma once

#include "devtools/graphics/SpriteStage.h"

/// All animations of one effect.
class SpriteTestLayer : public SpriteStage {
public:
    static SpriteTestLayer* create();
    SpriteTestLayer();

    void draw() override;
};
