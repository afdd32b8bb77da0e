#pragma once

#include "platform/engine/tree/Transition.h"

namespace engine {

/// The new scene comes in from above and pushes the old one out.
class SlideFromTop : public Transition {
public:
    static SlideFromTop* create(float seconds, Scene* scene) { return make<SlideFromTop>(seconds, scene); }

protected:
    void drawMoment(float progress, Scene* from, Scene* to) override;
};

/// The new scene comes in from the left and pushes the old one out.
class SlideFromLeft : public Transition {
public:
    static SlideFromLeft* create(float seconds, Scene* scene) { return make<SlideFromLeft>(seconds, scene); }

protected:
    void drawMoment(float progress, Scene* from, Scene* to) override;
};

/// The old scene shrinks away while the new one grows.
class ShrinkGrow : public Transition {
public:
    static ShrinkGrow* create(float seconds, Scene* scene) { return make<ShrinkGrow>(seconds, scene); }

protected:
    void drawMoment(float progress, Scene* from, Scene* to) override;
};

/// The old scene spins away, then the new one spins in.
class RotateZoom : public Transition {
public:
    static RotateZoom* create(float seconds, Scene* scene) { return make<RotateZoom>(seconds, scene); }

protected:
    void drawMoment(float progress, Scene* from, Scene* to) override;
};

/// The old scene turns over its left edge like a page and uncovers the new one.
class PageTurn : public Transition {
public:
    static PageTurn* create(float seconds, Scene* scene) { return make<PageTurn>(seconds, scene); }

protected:
    void drawMoment(float progress, Scene* from, Scene* to) override;
};

}  // namespace engine
