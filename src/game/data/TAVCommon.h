#pragma once

#include <cstdint>

/// Number limits of the records, and arithmetic that stays inside them.
class TAVCommon {
public:
    static constexpr int minByte = -128;
    static constexpr int maxByte = 127;
    static constexpr int minShort = -32768;
    static constexpr int maxShort = 32767;
    static constexpr int minInt = INT32_MIN;
    static constexpr int maxInt = INT32_MAX;

    static int64_t valueOfNoOverflow(int64_t value, int64_t min, int64_t max);
    static int8_t int2byte(int value) {
        return static_cast<int8_t>(valueOfNoOverflow(value, minByte, maxByte));
    }
    static int16_t int2short(int value) {
        return static_cast<int16_t>(valueOfNoOverflow(value, minShort, maxShort));
    }
    static int64_t add(int64_t a, int64_t b, int64_t min, int64_t max) {
        return valueOfNoOverflow(a + b, min, max);
    }
    /// value * numerator / denominator, rounded towards zero and limited to an int. The denominator must not
    /// be 0.
    static int calcPercentValue(int64_t value, int64_t numerator, int64_t denominator);
    static int rand(int lo, int hi);  ///< From lo up to but not including hi; lo when they are equal.
};
