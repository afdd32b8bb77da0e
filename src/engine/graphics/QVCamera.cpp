/*
 * Keeps the one camera that converts between the map and the view. Changes to the centre, zoom or
 * viewport only mark the derived rectangle as stale; the next conversion or visibility query
 * recomputes it through `updateVisibleRect`. `update` first moves the centre towards the target
 * and then forces it into the bounds, so that following can't end outside them.
 */
#include "engine/graphics/QVCamera.h"

#include <algorithm>

#include "engine/util/VisibleRect.h"

using engine::Point;
using engine::Rect;

namespace {

constexpr float kMinZoom = 0.1f;
constexpr float kMaxZoom = 2;
constexpr float kFollowSpeed = 4;  // times the distance that is left, per second
constexpr float kNearEnough = 1;   // world pixels

}  // namespace

QVCamera* QVCamera::instance() {
    static QVCamera camera;
    return &camera;
}

void QVCamera::setViewport(const Rect& screenPixels) {
    m_viewport = screenPixels;
    m_isDirty = true;
}

void QVCamera::setViewport(int x, int y, int width, int height) {
    setViewport(Rect(static_cast<float>(x), static_cast<float>(y), static_cast<float>(width),
                     static_cast<float>(height)));
}

void QVCamera::reset() {
    m_centre = {};
    m_zoom = 1;
    m_isDirty = true;
}

void QVCamera::setTarget(engine::Node* node) {
    m_target = node;
}

void QVCamera::setMinPoint(float x, float y) {
    m_minPoint = {x, y};
}

void QVCamera::setMaxPoint(float x, float y) {
    m_maxPoint = {std::max(x, m_minPoint.x), std::max(y, m_minPoint.y)};
}

// When the map is smaller than the view, the maximum is raised to the minimum: a view 800 wide and
// a map 500 wide give 400 for both, which holds the map at the left edge.
void QVCamera::stayInMap(int pixelWidth, int pixelHeight) {
    const float halfWidth = VisibleRect::width() / 2, halfHeight = VisibleRect::height() / 2;
    setMinPoint(halfWidth, halfHeight);
    setMaxPoint(static_cast<float>(pixelWidth) - halfWidth, static_cast<float>(pixelHeight) - halfHeight);
}

void QVCamera::move(float dx, float dy) {
    m_centre += Point{dx, dy};
    m_isDirty = true;
}

void QVCamera::setX(float x) {
    m_centre.x = x;
    m_isDirty = true;
}

void QVCamera::setY(float y) {
    m_centre.y = y;
    m_isDirty = true;
}

void QVCamera::setZoom(float zoom) {
    // The lower limit keeps the zoom above zero, because the conversions divide by it.
    m_zoom = std::clamp(zoom, kMinZoom, kMaxZoom);
    m_isDirty = true;
}

void QVCamera::update(float seconds) {
    if (!m_target) return;
    updatePositionToTargetSmooth(seconds);
    clampPoistion();
}

void QVCamera::updatePositionToTargetSmooth(float seconds) {
    const Point way = m_target->position() - m_centre;
    const float length = way.length();
    // This also keeps a length of zero out of the divisions below.
    if (length < kNearEnough) return;
    // The cap prevents overshooting in a long frame: at a distance of 100, 0.1 seconds give a step
    // of 40, and from 0.25 seconds on the step is the whole distance.
    const float step = std::min(length * kFollowSpeed * seconds, length);
    move(way.x / length * step, way.y / length * step);
}

void QVCamera::clampPoistion() {
    const Point clamped{std::min(std::max(m_centre.x, m_minPoint.x), m_maxPoint.x),
                        std::min(std::max(m_centre.y, m_minPoint.y), m_maxPoint.y)};
    if (clamped == m_centre) return;
    m_centre = clamped;
    m_isDirty = true;
}

void QVCamera::updateVisibleRect() {
    if (!m_isDirty) return;
    const engine::Size visible = m_viewport.size * (1 / m_zoom);
    m_halfVisible = visible * 0.5f;
    m_visibleRect = {{m_centre.x - m_halfVisible.width, m_centre.y - m_halfVisible.height}, visible};
    m_isDirty = false;
}

// With the centre at x 500, zoom 2 and a viewport 800 wide, 400 world pixels show: screen x 0
// gives 300, and 800 gives 700.
void QVCamera::screenToWorld(float& x, float& y) {
    updateVisibleRect();
    x = m_centre.x + x / m_zoom - m_halfVisible.width;
    y = m_centre.y + y / m_zoom - m_halfVisible.height;
}

void QVCamera::worldToScreen(float& x, float& y) {
    updateVisibleRect();
    x = x - m_centre.x + m_halfVisible.width;
    // Turns y over: the top edge of the visible part gives its full height, the bottom edge 0.
    y = m_centre.y - y + m_halfVisible.height;
}

void QVCamera::worldToGL(float& x, float& y) {
    worldToScreen(x, y);
    x *= m_zoom;
    y *= m_zoom;
}

void QVCamera::GLToWorld(float& x, float& y) {
    updateVisibleRect();
    x = x / m_zoom - m_halfVisible.width + m_centre.x;
    // Counts y from the top again. This undoes `worldToGL` when the viewport is as high as
    // `VisibleRect`.
    y = (VisibleRect::height() - y) / m_zoom - m_halfVisible.height + m_centre.y;
}

void QVCamera::worldToScreenNoTraslation(float& x, float& y) {
    updateVisibleRect();
    x = x - m_halfVisible.width;
    y = m_halfVisible.height - y;
}

const Rect& QVCamera::getVisibleRect() {
    updateVisibleRect();
    return m_visibleRect;
}

bool QVCamera::isInVisibleRect(const Rect& rect) {
    return getVisibleRect().intersects(rect);
}

bool QVCamera::isInVisibleRect(const Point& point) {
    return getVisibleRect().contains(point);
}

bool QVCamera::isCompletelyInVisibleRect(const Rect& rect) {
    return isInVisibleRect(rect.origin) && isInVisibleRect(Point{rect.maxX(), rect.maxY()});
}
