/*
 * Works out the edges and corners of the visible area from one rectangle, which is kept after the
 * first reading. The y axis points up: the top is `maxY` and the bottom is the origin.
 */
#include "engine/util/VisibleRect.h"

#include "platform/engine/tree/Window.h"

using engine::Point;
using engine::Rect;

Rect VisibleRect::s_visibleRect;

Rect VisibleRect::getVisibleRect() {
    // A zero size means not read yet. A later change of the window's design size isn't noticed, so
    // that size must be set before the first call.
    if (s_visibleRect.size == engine::Size{}) {
        const engine::Window* window = engine::Window::instance();
        s_visibleRect = {window->visibleOrigin(), window->visibleSize()};
    }
    return s_visibleRect;
}

float VisibleRect::width() {
    return getVisibleRect().size.width;
}

float VisibleRect::height() {
    return getVisibleRect().size.height;
}

Point VisibleRect::left() {
    return {leftBottom().x, center().y};
}

Point VisibleRect::right() {
    return {rightTop().x, center().y};
}

Point VisibleRect::top() {
    return {center().x, rightTop().y};
}

Point VisibleRect::bottom() {
    return {center().x, leftBottom().y};
}

Point VisibleRect::center() {
    return getVisibleRect().centre();
}

Point VisibleRect::leftTop() {
    return {leftBottom().x, rightTop().y};
}

Point VisibleRect::rightTop() {
    const Rect visible = getVisibleRect();
    return {visible.maxX(), visible.maxY()};
}

Point VisibleRect::leftBottom() {
    return getVisibleRect().origin;
}

Point VisibleRect::rightBottom() {
    return {rightTop().x, leftBottom().y};
}
