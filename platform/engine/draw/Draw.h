#pragma once

#include "platform/engine/base/Color.h"
#include "platform/engine/base/Geometry.h"

namespace engine {

/// Lines and plain shapes in the current matrix. Colour and widths stay until set again. Line widths and
/// point sizes are in points of the screen. The matrix doesn't scale them, and they are never thinner than a
/// pixel.
class Draw {
public:
    static void setColor(const Color4& color);
    static void setColor(const Color4F& color);
    static void setLineWidth(float width);
    static void setPointSize(float size);

    static void line(const Point& from, const Point& to);
    static void rect(const Point& corner, const Point& opposite);
    static void circle(const Point& centre, float radius, int segments);
    static void point(const Point& at);
    static void solidRect(const Point& corner, const Point& opposite, const Color4F& color);
    static void solidPolygon(const Point* points, int count, const Color4F& color);  ///< Convex.
    /// One colour for each point; between the points the colours mix.
    static void solidPolygon(const Point* points, const Color4* colors, int count);
};

}  // namespace engine
