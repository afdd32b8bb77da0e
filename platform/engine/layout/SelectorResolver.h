#pragma once

#include "platform/engine/control/Control.h"

namespace engine {

/// Implemented by a view, or by the owner of a layout, that has handlers for buttons of the layout.
class SelectorResolver {
public:
    virtual ~SelectorResolver() = default;
    /// The handler for a button's `on`, or an empty one: the button then does nothing. `target` is this
    /// object.
    virtual ControlHandler resolveControl(Object* target, const char* name) = 0;
};

}  // namespace engine
