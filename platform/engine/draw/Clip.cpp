/*
 * Limits drawing to an area through the window's scissor while an object lives. The constructor
 * saves the scissor and its on state before changing them, and the destructor puts both back, so
 * nested clips must end in reverse order.
 */
#include "platform/engine/draw/Clip.h"

#include <algorithm>

#include "platform/engine/tree/Window.h"

namespace engine {

namespace {

Rect intersection(const Rect& a, const Rect& b) {
    const Point corner{std::max(a.minX(), b.minX()), std::max(a.minY(), b.minY())};
    // Areas that don't meet give size 0, never a negative one.
    return {corner,
            {std::max(std::min(a.maxX(), b.maxX()) - corner.x, 0.f),
             std::max(std::min(a.maxY(), b.maxY()) - corner.y, 0.f)}};
}

}  // namespace

Clip::Clip(const Rect& area, const Matrix& modelView)
    : m_outer(Window::instance()->scissor()), m_isInside(Window::instance()->isScissorOn()) {
    const Rect own = modelView.apply(area);
    const Rect visible = m_isInside ? intersection(own, m_outer) : own;
    Window::instance()->setScissorOn(true);
    Window::instance()->setScissor(visible.minX(), visible.minY(), visible.size.width, visible.size.height);
}

Clip::~Clip() {
    Window::instance()->setScissor(m_outer.minX(), m_outer.minY(), m_outer.size.width, m_outer.size.height);
    Window::instance()->setScissorOn(m_isInside);
}

}  // namespace engine
