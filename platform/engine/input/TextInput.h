#pragma once

#include <string>

#include "platform/engine/base/Geometry.h"

namespace engine {

/// Receives typed text while it is in focus: the edit box in use. Dispatcher::focus starts and ends that.
class TextInput {
public:
    virtual ~TextInput() = default;
    virtual void typed(const std::string& text) = 0;
    virtual void erased() = 0;  ///< Backspace.
    /// A touch elsewhere ends the typing.
    virtual bool isWithin(const Point& world) const = 0;
    /// The focus is gone, whoever took it: Enter, Escape, a touch elsewhere, another input or `focus(null)`.
    virtual void inputEnded() = 0;
};

}  // namespace engine
