#pragma once

namespace engine {

/// A value that changes during an action. It ends exactly at `to`.
template <class Value>
struct FromTo {
    Value from{};
    Value to{};

    Value at(float progress) const { return progress < 1 ? from + (to - from) * progress : to; }
};

}  // namespace engine
