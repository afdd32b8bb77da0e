#pragma once

#include "platform/engine/base/Geometry.h"

namespace engine {

/// While this object lives, nothing is drawn outside its area. A Clip inside another one limits drawing to
/// the area that both share.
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
