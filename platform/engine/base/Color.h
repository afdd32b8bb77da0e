/*
 * Holds colours as bytes or as floats, opaque white by default, and converts from bytes to floats.
 */
#pragma once

#include <cstdint>

namespace engine {

struct Color3 {
    uint8_t r = 255;
    uint8_t g = 255;
    uint8_t b = 255;

    bool operator==(const Color3&) const = default;
};

struct Color4 {
    uint8_t r = 255;
    uint8_t g = 255;
    uint8_t b = 255;
    uint8_t a = 255;

    Color4() = default;
    Color4(uint8_t r, uint8_t g, uint8_t b, uint8_t a = 255) : r(r), g(g), b(b), a(a) {}
    // Explicit, so that a colour without alpha doesn't silently become an opaque one.
    explicit Color4(const Color3& color, uint8_t alpha = 255) : Color4(color.r, color.g, color.b, alpha) {}
    bool operator==(const Color4&) const = default;
};

/// Components from 0 to 1.
struct Color4F {
    float r = 1;
    float g = 1;
    float b = 1;
    float a = 1;

    Color4F() = default;
    Color4F(float r, float g, float b, float a = 1) : r(r), g(g), b(b), a(a) {}
    // Dividing by 255 puts both ends of the byte range exactly on 0 and 1; 51 becomes 0.2.
    explicit Color4F(const Color4& c) : r(c.r / 255.f), g(c.g / 255.f), b(c.b / 255.f), a(c.a / 255.f) {}
    bool operator==(const Color4F&) const = default;
};

}  // namespace engine
