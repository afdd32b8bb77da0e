#pragma once

#include "platform/engine/base/Color.h"

class QVMathUtil {
public:
    /// From a up to but not including b; a when they are equal.
    static int getRandomByRange(int a, int b);
    static void fillRandomColor(engine::Color3& color);
    static void fillRandomColor(engine::Color4& color);  ///< Opaque.
};
