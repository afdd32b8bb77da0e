#pragma once

#include <cstdint>
#include <vector>

#include "platform/engine/base/Geometry.h"

class QVDataBlock;

/// A picture of a fragment file, placed in a frame. Positions are pixels from the figure's foot, y down.
struct QVFrameFragment {
    int fileSlot = 0;  ///< In the list of the sprite data.
    int fragmentId = 0;
    float x = 0;
    float y = 0;
    float alpha = 1;
    float scaleX = 1;    ///< Never negative: see `isMirrored`.
    float scaleY = 1;    ///< Negative: upside down, and on the other side of the foot.
    float rotation = 0;  ///< Radians, positive to the left on the screen.
    bool isMirrored = false;
};

struct QVCollisionRect {
    int16_t x = 0;
    int16_t y = 0;
    int16_t width = 0;
    int16_t height = 0;
    uint8_t tag = 0;
};

/// A point of the figure that other code needs, such as the tip of a staff.
struct QVDirectedPosition {
    uint8_t direction = 0;
    int16_t x = 0;
    int16_t y = 0;
    int16_t reserved1 = 0;
    int16_t reserved2 = 0;
};

/// One picture of an animation: fragments from bottom to top.
class QVFrame {
public:
    void readFrom(QVDataBlock& in);

    int getFragmentCount() const { return static_cast<int>(m_fragments.size()); }
    const QVFrameFragment* getFragment(int index) const;
    const std::vector<QVFrameFragment>& getFragments() const { return m_fragments; }

    const std::vector<QVCollisionRect>& getCollisionRects() const { return m_collisionRects; }
    /// Whether the frame has a collision rectangle. In an attack, this is the moment of the hit.
    bool isCheckFrame() const { return !m_collisionRects.empty(); }
    const QVDirectedPosition* getDirectedPosition(int direction) const;  ///< The first one, or null.

    void setBounds(const engine::Rect& bounds) { m_bounds = bounds; }
    const engine::Rect& getBounds() const { return m_bounds; }  ///< Around the foot, y down.

private:
    std::vector<QVFrameFragment> m_fragments;
    std::vector<QVCollisionRect> m_collisionRects;
    std::vector<QVDirectedPosition> m_directedPositions;
    engine::Rect m_bounds;
};
