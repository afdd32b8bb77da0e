#pragma once

namespace engine {

/// The way of a value during an action. It ends exactly where it should.
template <class Value>
struct FromTo {
    Value from{};
    Value to{};

    Value at(float progress) const { return progress < 1 ? from + (to - from) * progress : to; }
};

}  // namespace engine
