/*
 * Derives numbers and colours from lrand48, whose sequence the whole process shares.
 */
#include "engine/util/QVMathUtil.h"

#include <cstdlib>

namespace {

uint8_t randomComponent() {
    constexpr double kRandomEnd = 2147483648.0;  // lrand48 stays below it
    // The quotient stays below 1 and the cast cuts off the fraction, so results run from 0 to 254.
    return static_cast<uint8_t>(static_cast<double>(lrand48()) / kRandomEnd * 255);
}

}  // namespace

int QVMathUtil::getRandomByRange(int a, int b) {
    // Equal bounds would make the divisor below 0. With 5 and 8 the remainder is 0 to 2 and the
    // result 5 to 7.
    if (a == b) return a;
    return static_cast<int>(a + lrand48() % (static_cast<long>(b) - a));
}

void QVMathUtil::fillRandomColor(engine::Color3& color) {
    color.r = randomComponent();
    color.g = randomComponent();
    color.b = randomComponent();
}

void QVMathUtil::fillRandomColor(engine::Color4& color) {
    engine::Color3 opaque;
    fillRandomColor(opaque);
    color = engine::Color4(opaque);
}
