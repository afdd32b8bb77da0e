#pragma once

namespace engine {

/// A parameter of the touch and key handlers, which no handler uses. It has no definition.
class Event;

}  // namespace engine
