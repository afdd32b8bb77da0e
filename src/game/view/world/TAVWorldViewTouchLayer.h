#pragma once

#include "platform/engine/base/Weak.h"
#include "platform/engine/tree/Layer.h"

namespace engine {
class Sprite;
}

/// Turns touches of the map into walks: a tap when the finger is lifted, and a held finger again and again,
/// so that the player follows it.
class TAVWorldViewTouchLayer : public engine::Layer {
public:
    static TAVWorldViewTouchLayer* create();

    void onEnter() override;
    void update(float seconds) override;
    bool onTouchBegan(engine::Touch* touch, engine::Event* event) override;
    void onTouchMoved(engine::Touch* touch, engine::Event* event) override;
    void onTouchEnded(engine::Touch* touch, engine::Event* event) override;
    void onTouchCancelled(engine::Touch* touch, engine::Event* event) override;  ///< Without a walk.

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
