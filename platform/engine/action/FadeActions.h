#pragma once

#include <cstdint>

#include "platform/engine/action/FromTo.h"
#include "platform/engine/action/IntervalAction.h"

namespace engine {

/// From the node's present opacity to another. Only the node itself fades, not its children.
class FadeTo : public ActionOf<FadeTo> {
public:
    static FadeTo* create(float seconds, uint8_t opacity);
    void startWithTarget(Node* target) override;
    void update(float progress) override;

protected:
    FromTo<float> m_opacity;
};

/// From 0 to 255, whatever the node's opacity was.
class FadeIn : public ActionOf<FadeIn, FadeTo> {
public:
    static FadeIn* create(float seconds) { return make(seconds); }
    IntervalAction* reverse() const override;
    void startWithTarget(Node* target) override;
};

/// From 255 to 0, whatever the node's opacity was.
class FadeOut : public ActionOf<FadeOut, FadeTo> {
public:
    static FadeOut* create(float seconds) { return make(seconds); }
    IntervalAction* reverse() const override { return FadeIn::create(duration()); }
    void startWithTarget(Node* target) override;
};

}  // namespace engine
