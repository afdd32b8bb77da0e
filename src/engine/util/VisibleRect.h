#pragma once

#include "platform/engine/base/Geometry.h"

/// The part of the design that the screen shows, with its edges and corners, in points. Read from the window
/// when it is first asked for.
class VisibleRect {
public:
    static engine::Rect getVisibleRect();
    static float width();
    static float height();

    static engine::Point left();  ///< The middle of the edge, like the next three.
    static engine::Point right();
    static engine::Point top();
    static engine::Point bottom();
    static engine::Point center();
    static engine::Point leftTop();
    static engine::Point rightTop();
    static engine::Point leftBottom();
    static engine::Point rightBottom();

private:
    static engine::Rect s_visibleRect;
};
