#pragma once

#include "platform/engine/tree/ColorLayer.h"

namespace engine {

/// A layer whose colour changes along a direction, from top to bottom unless told otherwise. `setOpacity`
/// fades all of it.
class GradientLayer : public ColorLayer {
public:
    static GradientLayer* create(const Color4& start, const Color4& end);
    GradientLayer();  ///< From white to black.

    void setStart(const Color4& color);  ///< `setColor` changes the same colour, without its alpha.
    void setEnd(const Color4& color) { m_end = color; }
    Color4 start() const { return Color4(color(), m_startAlpha); }
    const Color4& end() const { return m_end; }
    void setDirection(const Point& direction) { m_direction = direction; }

    void draw() override;

private:
    uint8_t m_startAlpha = 255;
    Color4 m_end{0, 0, 0, 255};
    Point m_direction{0, -1};
};

}  // namespace engine
