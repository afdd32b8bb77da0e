#pragma once

#include <string>

#include "platform/engine/base/Geometry.h"

namespace engine {

/// Receives typed text while it has the focus, as an edit box does. Dispatcher::focus gives and takes the
/// focus.
class TextInput {
public:
    virtual ~TextInput() = default;
    virtual void typed(const std::string& text) = 0;
    virtual void erased() = 0;  ///< Backspace.
    /// Whether this place belongs to the input. A touch at any other place ends the typing.
    virtual bool isWithin(const Point& world) const = 0;
    /// The focus is gone: by Enter, Escape, a touch elsewhere, another input or `focus(null)`.
    virtual void inputEnded() = 0;
};

}  // namespace engine
