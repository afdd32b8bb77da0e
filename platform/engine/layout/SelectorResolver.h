#pragma once

#include <functional>

#include "platform/engine/control/Control.h"

namespace engine {

/// A view, or the owner of a layout, that has the handlers its layout names.
class SelectorResolver {
public:
    using MenuItemHandler = std::function<void(Object* item)>;

    virtual ~SelectorResolver() = default;
    /// The handler for a button's `on`, or an empty one: the button then does nothing. `target` is the object
    /// that was asked: this one.
    virtual ControlHandler resolveControl(Object* target, const char* name) = 0;
    /// Layouts hold menus, but no menu items yet: nothing asks for these.
    virtual MenuItemHandler resolveMenuItem(Object* /*target*/, const char* /*name*/) { return {}; }
};

}  // namespace engine
