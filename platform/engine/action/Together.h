#pragma once

#include "platform/engine/action/CompositeAction.h"

namespace engine {

/// Several actions at once; it ends with the longest.
class Together : public ActionOf<Together, CompositeAction> {
public:
    static Together* create(const Parts& actions);
    void startWithTarget(Node* target) override;
    bool isDone() const override;

protected:
    void advance(float seconds) override;
};

}  // namespace engine
