#pragma once

#include <sodium.h>

#include <cstdint>

namespace services {

/// A number above 0 that nobody guesses.
inline int32_t randomId() {
    return static_cast<int32_t>(randombytes_uniform(INT32_MAX - 1)) + 1;
}

/// Rolls fair dice: returns 0 to `sides` - 1.
inline int roll(int sides) {
    return static_cast<int>(randombytes_uniform(static_cast<uint32_t>(sides)));
}

}  // namespace services
