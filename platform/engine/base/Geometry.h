#pragma once

#include <cmath>

namespace engine {

/// Points of the 480 x 800 design, origin bottom left, y up, unless a caller says otherwise.
struct Point {
    float x = 0;
    float y = 0;

    Point operator+(const Point& other) const { return {x + other.x, y + other.y}; }
    Point operator-(const Point& other) const { return {x - other.x, y - other.y}; }
    Point operator-() const { return {-x, -y}; }
    Point operator*(float factor) const { return {x * factor, y * factor}; }
    Point& operator+=(const Point& other) { return *this = *this + other; }
    Point& operator-=(const Point& other) { return *this = *this - other; }
    bool operator==(const Point&) const = default;
    float length() const { return std::hypot(x, y); }
};

struct Size {
    float width = 0;
    float height = 0;

    Size operator*(float factor) const { return {width * factor, height * factor}; }
    bool operator==(const Size&) const = default;
};

/// An origin and a size. It works for y up and for y down.
struct Rect {
    Point origin;
    Size size;

    Rect() = default;
    Rect(const Point& origin, const Size& size) : origin(origin), size(size) {}
    Rect(float x, float y, float width, float height) : origin{x, y}, size{width, height} {}

    float minX() const { return origin.x; }
    float minY() const { return origin.y; }
    float maxX() const { return origin.x + size.width; }
    float maxY() const { return origin.y + size.height; }
    Point centre() const { return {origin.x + size.width / 2, origin.y + size.height / 2}; }

    /// All four edges belong to the rectangle.
    bool contains(const Point& point) const {
        return point.x >= minX() && point.x <= maxX() && point.y >= minY() && point.y <= maxY();
    }
    /// Rectangles that only touch intersect too.
    bool intersects(const Rect& other) const {
        return minX() <= other.maxX() && other.minX() <= maxX() && minY() <= other.maxY() &&
               other.minY() <= maxY();
    }
    bool operator==(const Rect&) const = default;
};

/// x' = a x + c y + tx, y' = b x + d y + ty
struct Transform {
    float a = 1;
    float b = 0;
    float c = 0;
    float d = 1;
    float tx = 0;
    float ty = 0;

    Point apply(const Point& p) const { return {a * p.x + c * p.y + tx, b * p.x + d * p.y + ty}; }
    /// The smallest upright rectangle around the transformed one.
    Rect apply(const Rect& rect) const;
    /// `outer * inner` applies `inner` first, then `outer`.
    Transform operator*(const Transform& inner) const {
        return {a * inner.a + c * inner.b,        b * inner.a + d * inner.b,
                a * inner.c + c * inner.d,        b * inner.c + d * inner.d,
                a * inner.tx + c * inner.ty + tx, b * inner.tx + d * inner.ty + ty};
    }
    float determinant() const { return a * d - b * c; }
    bool isInvertible() const { return std::isnormal(determinant()); }
    Transform inverted() const;  ///< The identity where there is no inverse.
    bool operator==(const Transform&) const = default;
};

/// The engine is flat: its model-view matrix is a plane transform.
using Matrix = Transform;

}  // namespace engine
