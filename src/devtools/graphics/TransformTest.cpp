/*
 * Draws one picture in eight flips and turns, each beside the name of its code. The constructor
 * works out one place for each entry of kTransforms and uses it twice: as a world point in
 * m_entries for draw(), and as a screen point for the label. draw() then only goes through
 * m_entries.
 */
#include "devtools/graphics/TransformTest.h"

#include "engine/graphics/QVBatchRenderer.h"
#include "engine/graphics/QVCamera.h"
#include "engine/util/VisibleRect.h"
#include "platform/engine/draw/TextureCache.h"
#include "platform/engine/text/Label.h"

namespace {

constexpr struct {
    QVTrans code;
    const char* name;
} kTransforms[] = {
    {kTransNone, "kTransNone"},
    {kTransMirrorRot180, "kTransMirrorRot180"},
    {kTransMirror, "kTransMirror"},
    {kTransRot180, "kTransRot180"},
    {kTransMirrorRot270, "kTransMirrorRot270"},
    {kTransRot90, "kTransRot90"},
    {kTransRot270, "kTransRot270"},
    {kTransMirrorRot90, "kTransMirrorRot90"},
};

}  // namespace

TransformTest::TransformTest() : m_texture(engine::TextureCache::instance()->load("test/Map-pngtest.png")) {
    constexpr float kTowardsTheCorner = 50;
    const float width = VisibleRect::width(), height = VisibleRect::height();
    float y = -height / 2 - kTowardsTheCorner;
    for (const auto& [code, name] : kTransforms) {
        const bool isLeft = m_entries.size() % 2 == 0;
        // Two entries share a row, so y moves on only for the left one. With a height of 320, y
        // starts at -210 and the rows lie at -140, -70, 0 and 70.
        if (isLeft) y += height / 4 - 10;
        const engine::Point corner{(isLeft ? -width : width) / 4 - kTowardsTheCorner, y};
        m_entries.push_back({corner, code});
        addName(name, corner);
    }
}

TransformTest::~TransformTest() = default;

void TransformTest::addName(const char* name, engine::Point corner) {
    // The conversion overwrites corner, which is a copy, so the world point in m_entries stays as
    // it is.
    QVCamera::instance()->worldToScreen(corner.x, corner.y);
    engine::Label* label = createMenuLabel(name);
    label->setAnchor({0, 0});
    label->setPosition(corner);
    addChild(label);
}

void TransformTest::draw() {
    constexpr float kScale = 0.5F, kOpaque = 1;
    QVBatchRenderer* renderer = QVBatchRenderer::instance();
    for (const auto& [corner, code] : m_entries)
        renderer->renderTransformImage(m_texture, corner.x, corner.y, kScale, kScale, code, kOpaque);
    renderer->drawQuads();
}
