#pragma once

#include "platform/engine/control/Control.h"

namespace engine {

/// A view, or the owner of a layout, that has the handlers its layout names.
class SelectorResolver {
public:
    virtual ~SelectorResolver() = default;
    /// The handler for a button's `on`, or an empty one: the button then does nothing. `target` is the object
    /// that was asked: this one.
    virtual ControlHandler resolveControl(Object* target, const char* name) = 0;
};

}  // namespace engine
