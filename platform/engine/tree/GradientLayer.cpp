/*
 * Draws a rectangle whose four corners each get a colour by their place along the direction. The
 * start colour is kept in two parts, RGB as the node's colour and alpha in its own field, and is
 * put together again for each draw.
 */
#include "platform/engine/tree/GradientLayer.h"

#include <algorithm>
#include <cmath>

#include "platform/engine/draw/Draw.h"

namespace engine {

namespace {

uint8_t mixed(uint8_t from, uint8_t to, float share) {
    // Rounds to the nearest step: halfway from 0 to 255 is 127.5, which becomes 128.
    return static_cast<uint8_t>(std::lround(from + (to - from) * share));
}

Color4 mixed(const Color4& from, const Color4& to, float share) {
    return {mixed(from.r, to.r, share), mixed(from.g, to.g, share), mixed(from.b, to.b, share),
            mixed(from.a, to.a, share)};
}

}  // namespace

GradientLayer* GradientLayer::create(const Color4& start, const Color4& end) {
    auto* layer = createWithInit<GradientLayer>();
    layer->setStart(start);
    layer->setEnd(end);
    return layer;
}

GradientLayer::GradientLayer() {
    setFill({255, 255, 255});
}

void GradientLayer::setStart(const Color4& color) {
    setColor({color.r, color.g, color.b});
    m_startAlpha = color.a;
}

void GradientLayer::draw() {
    const Size size = contentSize();
    const Point corners[] = {{0, 0}, {size.width, 0}, {size.width, size.height}, {0, size.height}};

    // How far along the direction each corner lies. The nearest corner has the start colour, the furthest one
    // the end colour.
    float way[4];
    // In a layer of 100 by 50 with direction (0, -1), the lower corners get 0 and the upper ones
    // -50, so the top has the start colour.
    std::transform(corners, corners + 4, way, [this](const Point& corner) {
        return corner.x * m_direction.x + corner.y * m_direction.y;
    });
    const auto [first, last] = std::minmax_element(way, way + 4);
    const float length = *last - *first;

    Color4 colors[4];
    for (int i = 0; i < 4; ++i) {
        // A direction of (0, 0) or an empty layer has length 0. All corners then take the start
        // colour, and nothing is divided by 0.
        colors[i] = mixed(start(), m_end, length > 0 ? (way[i] - *first) / length : 0);
        colors[i].a = static_cast<uint8_t>(colors[i].a * opacity() / 255);
    }
    Draw::solidPolygon(corners, colors, 4);
}

}  // namespace engine
