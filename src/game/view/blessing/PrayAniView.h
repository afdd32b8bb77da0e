#pragma once

#include <vector>

#include "platform/engine/base/Weak.h"
#include "platform/engine/tree/Layer.h"

class QVSprite;

/// The prayer, and what it brings: the gifts fly out of the well, one after the other. It covers the screen,
/// and claims all touches; the first one after the end takes it away.
///
///     PrayAniView* view = PrayAniView::create();
///     view->items = {{50013, 3}};
///     scene->addChild(view);
class PrayAniView : public engine::Layer {
public:
    static PrayAniView* create();

    std::vector<std::vector<int>> items;  ///< Won: pairs of item and count. Ten of them show.

    void onEnter() override;
    void update(float seconds) override;  ///< Until the well is ready.
    bool onTouchBegan(engine::Touch*, engine::Event*) override { return true; }
    void onTouchEnded(engine::Touch*, engine::Event*) override;

private:
    void playItemAni();
    void letFly(const std::vector<int>& itemAndCount, const engine::Point& place, float delay, float wait);

    engine::Weak<QVSprite> m_sprite;
    bool m_isFinished = false;
};
