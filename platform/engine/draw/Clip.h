#pragma once

#include "platform/engine/base/Geometry.h"

namespace engine {

/// As long as it lives, nothing is drawn outside an area, nor outside the one that already was in force.
class Clip {
public:
    Clip(const Rect& area, const Matrix& modelView);  ///< The area lies in the space of this matrix.
    ~Clip();
    Clip(const Clip&) = delete;
    Clip& operator=(const Clip&) = delete;

private:
    Rect m_outer;
    bool m_isInside;
};

}  // namespace engine
