#pragma once

#include "game/view/widget/TAVBar.h"
#include "platform/engine/tree/Layer.h"

/// Three gauges. The further the finger is to the right, the fuller they are.
class BarTestLayer : public engine::Layer {
public:
    BarTestLayer();

    bool onTouchBegan(engine::Touch* touch) override;

private:
    TAVBar* addBar(TAVBar::BarType type, float y, float fraction);

    TAVBar* m_mana;
    TAVBar* m_health;
    TAVBar* m_experience;
};
