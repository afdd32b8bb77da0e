#pragma once

#include "platform/engine/base/Color.h"

/// Marks for developers. Crosses and rectangles lie in the world, where y goes down, and take the colour of
/// engine::Draw.
class QVDrawUtil {
public:
    static void drawCross(float x, float y, float halfSize);
    static void drawRect(float x, float y, float width, float height);
    /// On the screen, whatever the camera looks at.
    static void drawSolidCircle(float x, float y, float radius, int segments, const engine::Color4F& color);
};
