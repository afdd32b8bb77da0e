/*
 * Draws crosses and rectangles after passing their points through the camera, while the circle's
 * points go to the drawing layer unchanged.
 */
#include "engine/util/QVDrawUtil.h"

#include <cmath>
#include <vector>

#include "engine/graphics/QVCamera.h"
#include "platform/engine/draw/Draw.h"

using engine::Draw;
using engine::Point;

namespace {

Point onScreen(float x, float y) {
    // Changes its arguments in place; x and y are copies here, so the caller's values stay.
    QVCamera::instance()->worldToGL(x, y);
    return {x, y};
}

}  // namespace

void QVDrawUtil::drawCross(float x, float y, float halfSize) {
    Draw::line(onScreen(x - halfSize, y), onScreen(x + halfSize, y));
    Draw::line(onScreen(x, y + halfSize), onScreen(x, y - halfSize));
}

void QVDrawUtil::drawRect(float x, float y, float width, float height) {
    // Converting two corners, rather than one corner and a size, lets the camera's scale affect
    // the size too.
    Draw::rect(onScreen(x, y), onScreen(x + width, y + height));
}

void QVDrawUtil::drawSolidCircle(float x, float y, float radius, int segments, const engine::Color4F& color) {
    constexpr float kFullTurn = 6.2832f;
    if (segments < 3) return;
    std::vector<Point> rim;
    float angle = 0;
    for (int i = 0; i < segments; ++i) {
        // Angle 0 is the point at y + radius; four segments add one each quarter turn.
        rim.push_back({x + std::sin(angle) * radius, y + std::cos(angle) * radius});
        angle += kFullTurn / static_cast<float>(segments);
    }
    Draw::solidPolygon(rim.data(), segments, color);
}
