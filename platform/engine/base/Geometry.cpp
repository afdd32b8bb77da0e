/*
 * Maps rectangles through a plane transform and inverts such transforms.
 */
#include "platform/engine/base/Geometry.h"

#include <algorithm>

namespace engine {

Rect Transform::apply(const Rect& rect) const {
    // After a turn, any corner may be the outermost, so all four count: a quarter turn makes a 4
    // by 2 rectangle 2 by 4.
    const Point corners[] = {apply(Point{rect.minX(), rect.minY()}), apply(Point{rect.maxX(), rect.minY()}),
                             apply(Point{rect.minX(), rect.maxY()}), apply(Point{rect.maxX(), rect.maxY()})};
    Point low = corners[0], high = corners[0];
    for (const Point& corner : corners) {
        low = {std::min(low.x, corner.x), std::min(low.y, corner.y)};
        high = {std::max(high.x, corner.x), std::max(high.y, corner.y)};
    }
    return {low, {high.x - low.x, high.y - low.y}};
}

Transform Transform::inverted() const {
    if (!isInvertible()) return {};
    const float scale = 1 / determinant();
    // The last two values undo the shift: scale 2 with tx 6 gives scale 0.5 and tx -3.
    return {
        d * scale, -b * scale, -c * scale, a * scale, (c * ty - d * tx) * scale, (b * tx - a * ty) * scale};
}

}  // namespace engine
