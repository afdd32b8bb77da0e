#pragma once

#include "platform/engine/base/Weak.h"
#include "platform/engine/tree/Layer.h"

namespace engine {
class Sprite;
}

/// Lets the player walk to the place that is touched. After a tap, he walks when the finger is lifted. While
/// the finger stays on the screen, he follows it.
class TAVWorldViewTouchLayer : public engine::Layer {
public:
    static TAVWorldViewTouchLayer* create();

    void onEnter() override;
    void update(float seconds) override;
    bool onTouchBegan(engine::Touch* touch) override;
    void onTouchMoved(engine::Touch* touch) override;
    void onTouchEnded(engine::Touch* touch) override;
    void onTouchCancelled(engine::Touch* touch) override;  ///< Without a walk.

private:
    TAVWorldViewTouchLayer();

    void follow(engine::Touch* touch);
    void letGo();
    void moveToLastTouch() const;

    bool m_isHolding = false;
    float m_holdTime = 0;       // since the last walk
    engine::Point m_lastTouch;  // in view coordinates
    engine::Weak<engine::Sprite> m_arrow;
};
