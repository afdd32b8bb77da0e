#include "engine/gui/QVClipLayer.h"

#include <optional>

#include "platform/engine/draw/Clip.h"
#include "platform/engine/draw/Renderer.h"

using engine::Rect;

QVClipLayer* QVClipLayer::create() {
    return engine::createWithInit<QVClipLayer>();
}

void QVClipLayer::visit() {
    if (!isVisible()) return;
    std::optional<engine::Clip> clip;
    if (m_isClip) {
        clip.emplace(Rect({}, contentSize()), engine::Renderer::instance()->modelView() * toParent());
    }
    Layer::visit();
}

bool QVClipLayer::cutsOff(const engine::Point& worldPoint) const {
    return m_isClip && !Rect({}, contentSize()).contains(toNodeSpace(worldPoint));
}
