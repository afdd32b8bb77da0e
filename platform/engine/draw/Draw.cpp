/*
 * Builds lines, points and filled shapes from quads and hands them to the renderer with its white
 * texture. Lines and points are transformed here first, so that their widths stay in screen
 * points; filled shapes go out with the model-view matrix instead. The pen is shared by all
 * callers: its colour applies to lines and points, while filled shapes bring their own.
 */
#include "platform/engine/draw/Draw.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <vector>

#include "platform/engine/draw/Renderer.h"

namespace engine {

namespace {

struct Pen {
    Color4 color;
    float lineWidth = 1;
    float pointSize = 1;
};
Pen g_pen;

uint8_t toByte(float component) {
    // Limiting comes first, since a component above 1 wouldn't fit into a byte. 0.5 becomes 127.5
    // and rounds to 128.
    return static_cast<uint8_t>(std::lround(std::clamp(component, 0.f, 1.f) * 255));
}

Color4 toBytes(const Color4F& color) {
    return {toByte(color.r), toByte(color.g), toByte(color.b), toByte(color.a)};
}

Vertex vertex(const Point& at, const Color4& color) {
    return {at.x, at.y, 0, color, 0, 0};
}

void issue(std::span<const Quad> quads, const Matrix& matrix) {
    Renderer::instance()->draw(Renderer::instance()->whiteTexture(), quads, {}, matrix);
}

float halfWidth(float width) {
    // With half a point to a pixel, a width of 0 still gives 0.25 to each side, one pixel in all.
    return std::max(width, Renderer::instance()->pointsPerPixel()) / 2;
}

/// A vector of length 1, at a right angle to the line between the points.
Point normal(const Point& from, const Point& to) {
    const Point way = to - from;
    const float length = way.length();
    // Two equal points have no direction, so a fixed one avoids dividing by 0. From (0, 0) to (3,
    // 4) the result is (-0.8, 0.6).
    return length > 0 ? Point{-way.y / length, way.x / length} : Point{0, 1};
}

Quad strip(const Point& from, const Point& fromSide, const Point& to, const Point& toSide) {
    // Both sides must point the same way from the line, or the quad would cross over itself.
    return {vertex(from + fromSide, g_pen.color), vertex(from - fromSide, g_pen.color),
            vertex(to + toSide, g_pen.color), vertex(to - toSide, g_pen.color)};
}

/// A closed line. Its parts don't overlap at the corners: there a translucent colour would look darker.
void outline(std::vector<Point> points) {
    const Matrix& matrix = Renderer::instance()->modelView();
    for (Point& point : points) point = matrix.apply(point);
    const size_t count = points.size();
    const float half = halfWidth(g_pen.lineWidth);

    std::vector<Point> sides(count);
    for (size_t i = 0; i < count; ++i) {
        // Adding count before subtracting 1 keeps the unsigned index from wrapping below 0 at the
        // first point, whose neighbour is the last.
        const Point before = normal(points[(i + count - 1) % count], points[i]);
        const Point after = normal(points[i], points[(i + 1) % count]);
        const float cosine = before.x * after.x + before.y * after.y;
        constexpr float kSharpest = -0.9f;  // beyond it the corner would reach too far
        // Both edges at a corner share this side vector, whose distance from either edge is half
        // the line width. On a straight line cosine is 1 and the result is the normal times half;
        // at a right angle it is about 1.41 times half long. Near a full turn back, 1 + cosine
        // approaches 0 and the corner would shoot far out, so the normal of the next edge is used.
        sides[i] = cosine > kSharpest ? (before + after) * (half / (1 + cosine)) : after * half;
    }

    std::vector<Quad> quads;
    for (size_t i = 0; i < count; ++i) {
        const size_t next = (i + 1) % count;
        quads.push_back(strip(points[i], sides[i], points[next], sides[next]));
    }
    issue(quads, {});
}

}  // namespace

void Draw::setColor(const Color4& color) {
    g_pen.color = color;
}

void Draw::setColor(const Color4F& color) {
    g_pen.color = toBytes(color);
}

void Draw::setLineWidth(float width) {
    g_pen.lineWidth = width;
}

void Draw::setPointSize(float size) {
    g_pen.pointSize = size;
}

void Draw::line(const Point& from, const Point& to) {
    const Matrix& matrix = Renderer::instance()->modelView();
    const Point start = matrix.apply(from), end = matrix.apply(to);
    const Point side = normal(start, end) * halfWidth(g_pen.lineWidth);
    const Quad quad = strip(start, side, end, side);
    issue({&quad, 1}, {});
}

void Draw::rect(const Point& corner, const Point& opposite) {
    outline({corner, {opposite.x, corner.y}, opposite, {corner.x, opposite.y}});
}

void Draw::circle(const Point& centre, float radius, int segments) {
    if (segments < 1) return;
    std::vector<Point> points;
    for (int i = 0; i < segments; ++i) {
        const float angle =
            2 * std::numbers::pi_v<float> * static_cast<float>(i) / static_cast<float>(segments);
        points.push_back(centre + Point{std::cos(angle), std::sin(angle)} * radius);
    }
    outline(std::move(points));
}

void Draw::point(const Point& at) {
    const float half = halfWidth(g_pen.pointSize);
    // Just the centre goes through the matrix, so the square stays upright and keeps its size when
    // the node is turned or scaled.
    const Point centre = Renderer::instance()->modelView().apply(at);
    const Quad quad = Quad::of({centre.x - half, centre.y - half, 2 * half, 2 * half}, {}, g_pen.color);
    issue({&quad, 1}, {});
}

void Draw::solidRect(const Point& corner, const Point& opposite, const Color4F& color) {
    const Point size = opposite - corner;
    const Quad quad = Quad::of({corner, {size.x, size.y}}, {}, toBytes(color));
    issue({&quad, 1}, Renderer::instance()->modelView());
}

void Draw::solidPolygon(const Point* points, int count, const Color4F& color) {
    // A negative count would turn into a huge size_t. With 0 colours the loop in the other
    // overload doesn't run, so nothing is read.
    const std::vector<Color4> colors(static_cast<size_t>(std::max(count, 0)), toBytes(color));
    solidPolygon(points, colors.data(), count);
}

void Draw::solidPolygon(const Point* points, const Color4* colors, int count) {
    std::vector<Quad> quads;
    const auto corner = [&](int i) { return vertex(points[i], colors[i]); };
    // A fan around the first point, two triangles a quad.
    for (int i = 1; i + 1 < count; i += 2) {
        // With 5 points, the first quad takes 1, 0, 2, 3 and the second 3, 0, 4, 4: the repeated
        // last point gives its second triangle no area. Fewer than 3 points give no quad.
        quads.push_back({corner(i), corner(0), corner(i + 1), corner(std::min(i + 2, count - 1))});
    }
    issue(quads, Renderer::instance()->modelView());
}

}  // namespace engine
