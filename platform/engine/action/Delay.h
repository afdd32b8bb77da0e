#pragma once

#include "platform/engine/action/IntervalAction.h"

namespace engine {

/// Lets time pass inside a sequence.
class Delay : public ActionOf<Delay> {
public:
    static Delay* create(float seconds) { return make(seconds); }
    IntervalAction* reverse() const override { return clone(); }
    void update(float) override {}
};

}  // namespace engine
