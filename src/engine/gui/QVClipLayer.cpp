/*
 * Draws a layer and its children, cut off at the layer's own rectangle while `m_isClip` is set.
 */
#include "engine/gui/QVClipLayer.h"

#include <optional>

#include "platform/engine/base/Log.h"
#include "platform/engine/draw/Clip.h"
#include "platform/engine/draw/Renderer.h"
#include "platform/engine/tree/Window.h"

using engine::Rect;

QVClipLayer* QVClipLayer::create() {
    return engine::createWithInit<QVClipLayer>();
}

void QVClipLayer::visit() {
    if (!isVisible()) return;
    std::optional<engine::Clip> clip;
    if (m_isClip) {
        if (engine::Window::instance()->isScissorOn())
            engine::log("[WARNING]TAVTabViewContainer parent already enabled scissor test");
        // `Layer::visit` hasn't applied this layer's transform yet, so `toParent` adds it here.
        clip.emplace(Rect({}, contentSize()), engine::Renderer::instance()->modelView() * toParent());
    }
    Layer::visit();
}

// Tests in the layer's own coordinates, so its position and scale are accounted for.
bool QVClipLayer::cutsOff(const engine::Point& worldPoint) const {
    return m_isClip && !Rect({}, contentSize()).contains(toNodeSpace(worldPoint));
}
