#pragma once

#include "platform/engine/base/Geometry.h"
#include "platform/engine/base/Ref.h"
#include "platform/engine/tree/Node.h"

/// The one camera of the world view.
///
/// World coordinates are pixels of the map, y down from its top left corner. Screen coordinates start at the
/// top left of the view, GL coordinates at its bottom left with y up; both are zoomed.
class QVCamera {
public:
    static QVCamera* instance();

    void setViewport(const engine::Rect& screenPixels);
    void setViewport(int x, int y, int width, int height);

    // The place that it shows: a centre that follows a target, within bounds.
    void reset();                        ///< To the corner of the world, with zoom 1.
    void setTarget(engine::Node* node);  ///< Null stops following.
    void setMinPoint(float x, float y);
    void setMaxPoint(float x, float y);               ///< Never below the minimum: set that first.
    void stayInMap(int pixelWidth, int pixelHeight);  ///< Sets both, so that at zoom 1 only the map shows.
    void move(float dx, float dy);
    void setX(float x);
    void setY(float y);
    void setZoom(float zoom);  ///< From 0.1 to 2.
    float getX() const { return m_centre.x; }
    float getY() const { return m_centre.y; }
    float getZoom() const { return m_zoom; }
    engine::Node* getTarget() const { return m_target; }

    /// Moves towards the target. The speed per second is four times the distance that is left.
    void update(float seconds);

    // These change the coordinates in place.
    void screenToWorld(float& x, float& y);
    /// Gives GL coordinates without the zoom: multiply them by the zoom to draw there.
    void worldToScreen(float& x, float& y);
    void worldToGL(float& x, float& y);
    void GLToWorld(float& x, float& y);
    void worldToScreenNoTraslation(float& x, float& y);

    // The part of the world that shows. A thing that only touches its edge counts as visible.
    const engine::Rect& getVisibleRect();
    bool isInVisibleRect(const engine::Rect& rect);
    bool isInVisibleRect(const engine::Point& point);
    bool isCompletelyInVisibleRect(const engine::Rect& rect);

private:
    void updateVisibleRect();
    void updatePositionToTargetSmooth(float seconds);
    void clampPoistion();

    engine::Point m_centre;
    float m_zoom = 1;
    engine::Size m_halfVisible;
    engine::Rect m_visibleRect;
    bool m_isDirty = true;
    engine::Rect m_viewport;
    engine::Ref<engine::Node> m_target;
    engine::Point m_minPoint{-1'000'000, -1'000'000};
    engine::Point m_maxPoint{1'000'000, 1'000'000};
};
