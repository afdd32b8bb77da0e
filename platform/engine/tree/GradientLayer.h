#pragma once

#include "platform/engine/tree/ColorLayer.h"

namespace engine {

/// A layer whose colour changes along a direction, from top to bottom unless told otherwise.
class GradientLayer : public ColorLayer {
public:
    static GradientLayer* create(const Color4& start, const Color4& end);

    /// The layer's own colour and opacity are those of the start.
    void setStart(const Color4& color) { setFill(color); }
    void setEnd(const Color4& color) { m_end = color; }
    const Color4& end() const { return m_end; }
    void setDirection(const Point& direction) { m_direction = direction; }
    const Point& direction() const { return m_direction; }

    void draw() override;

private:
    Color4 m_end{0, 0, 0, 255};
    Point m_direction{0, -1};
};

}  // namespace engine
