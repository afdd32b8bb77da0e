#pragma once

#include <vector>

#include "platform/engine/base/Weak.h"
#include "platform/engine/tree/Layer.h"

class QVSprite;

/// Plays a prayer: the gifts fly out of the well, one after the other. The view covers the screen and takes
/// all touches. The first touch after the end removes the view.
///
///     PrayAniView* view = PrayAniView::create();
///     view->items = {{50013, 3}};
///     scene->addChild(view);
class PrayAniView : public engine::Layer {
public:
    static PrayAniView* create();

    std::vector<std::vector<int>> items;  ///< The gifts: pairs of item and count. The first ten show.

    void onEnter() override;
    void update(float seconds) override;  ///< Waits for the well, then lets the gifts fly.
    bool onTouchBegan(engine::Touch*) override { return true; }
    void onTouchEnded(engine::Touch*) override;

private:
    void playItemAni();
    void letFly(const std::vector<int>& itemAndCount, const engine::Point& place, float delay, float wait);

    engine::Weak<QVSprite> m_sprite;
    bool m_isFinished = false;
};
