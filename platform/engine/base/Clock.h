#pragma once

#include <cstdint>

namespace engine {

/// The wall clock. Checks set it; everything in the game that compares moments reads it here.
class Clock {
public:
    static int64_t nowMillis();

    static void setMillis(int64_t now);  ///< The clock goes on from here.
    static void advanceMillis(int64_t by);
    static void useSystemTime();
};

}  // namespace engine
