/*
 * Keeps results inside number limits and draws random integers.
 */
#include "game/data/TAVCommon.h"

#include <random>

int64_t TAVCommon::valueOfNoOverflow(int64_t value, int64_t min, int64_t max) {
    if (value > max) return max;
    return value < min ? min : value;
}

// The product is formed in 64 bits and divided before the limit applies: -7, 50, 100 gives -350 /
// 100 = -3.
int TAVCommon::calcPercentValue(int64_t value, int64_t numerator, int64_t denominator) {
    return static_cast<int>(valueOfNoOverflow(value * numerator / denominator, minInt, maxInt));
}

int TAVCommon::rand(int lo, int hi) {
    // An empty range would make the remainder below divide by zero.
    if (lo == hi) return lo;
    static thread_local std::random_device system;
    return static_cast<int>(lo + static_cast<int64_t>(system()) % (static_cast<int64_t>(hi) - lo));
}
