#pragma once

#include "devtools/graphics/SpriteStage.h"
#include "platform/engine/base/Weak.h"

namespace engine {
class Label;
}

/// Ten riders, in four tests one after the other.
class PlayerSpriteTestLayer : public SpriteStage {
public:
    static PlayerSpriteTestLayer* create();
    PlayerSpriteTestLayer();

private:
    void enterTest(int test);
    void showAnimationIndex();

    int m_test = 0;
    engine::Weak<engine::Label> m_animationLabel;
};
