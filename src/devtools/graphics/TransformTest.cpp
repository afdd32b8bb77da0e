#include "devtools/graphics/TransformTest.h"

#include "engine/graphics/QVBatchRenderer.h"
#include "engine/graphics/QVCamera.h"
#include "engine/util/VisibleRect.h"
#include "platform/engine/draw/TextureCache.h"
#include "platform/engine/text/Label.h"

namespace {

constexpr const char* kNames[] = {"kTransNone",   "kTransMirrorRot180", "kTransMirror",
                                  "kTransRot180", "kTransMirrorRot270", "kTransRot90",
                                  "kTransRot270", "kTransMirrorRot90"};

}  // namespace

TransformTest::TransformTest() : m_texture(engine::TextureCache::instance()->load("test/Map-pngtest.png")) {
    constexpr float kTowardsTheCorner = 50;
    const float width = VisibleRect::width(), height = VisibleRect::height();
    float y = -height / 2 - kTowardsTheCorner;
    for (int8_t code = 0; code < 8; code++) {
        const bool isLeft = code % 2 == 0;
        if (isLeft) y += height / 4 - 10;
        const float x = (isLeft ? -width : width) / 4 - kTowardsTheCorner;
        m_entries[static_cast<size_t>(code)] = {x, y, code};
        addName(m_entries[static_cast<size_t>(code)]);
    }
}

TransformTest::~TransformTest() = default;

void TransformTest::addName(const Entry& entry) {
    engine::Point corner{entry.x, entry.y};
    QVCamera::instance()->worldToScreen(corner.x, corner.y);
    engine::Label* name = createMenuLabel(kNames[entry.code]);
    name->setAnchor({0, 0});
    name->setPosition(corner);
    addChild(name);
}

void TransformTest::draw() {
    constexpr float kScale = 0.5F, kOpaque = 1;
    QVBatchRenderer* renderer = QVBatchRenderer::instance();
    for (const Entry& entry : m_entries)
        renderer->renderTransformImage(m_texture, entry.x, entry.y, kScale, kScale, entry.code, kOpaque);
    renderer->drawQuads();
}
