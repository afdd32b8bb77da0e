#pragma once

#include <cstdint>

namespace engine {

/// The wall clock. All game code that compares moments reads the time here, so that tests can set it.
class Clock {
public:
    static int64_t nowMillis();

    static void setMillis(int64_t now);  ///< The clock goes on from here.
    static void advanceMillis(int64_t by);
    static void useSystemTime();
};

}  // namespace engine
