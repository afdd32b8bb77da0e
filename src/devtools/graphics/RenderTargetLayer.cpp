/*
 * Feeds two render targets into each other. For the first 50 frames, A is drawn from B and a grid
 * of pictures; A then goes to the screen and into B, which the next frame uses for A again. So
 * each round adds one more nested picture. After that A stays as it is, while B is still drawn in
 * each frame.
 */
#include "devtools/graphics/RenderTargetLayer.h"

#include "engine/graphics/QVBatchRenderer.h"
#include "engine/util/QVConfigManager.h"
#include "engine/util/VisibleRect.h"
#include "platform/engine/draw/RenderTarget.h"
#include "platform/engine/draw/TextureCache.h"
#include "platform/engine/tree/Window.h"

using engine::RenderTarget;
using engine::Texture;

namespace {

RenderTarget* createTarget() {
    const engine::Size size =
        engine::Window::instance()->frameSize() * QVConfigManager::instance()->getInverseContentScale();
    return RenderTarget::create(static_cast<int>(size.width), static_cast<int>(size.height));
}

void add(Texture* texture, const engine::Point& corner, int8_t code) {
    constexpr float kScale = 0.5F;
    const engine::Color4 white;
    QVBatchRenderer::instance()->renderTransformImage(texture, corner.x, corner.y, kScale, kScale, code,
                                                      white);
}

engine::Point upperLeft() {
    // The renderer's origin is the middle of the screen here, with y downwards: 480 by 800 gives
    // -240, -400.
    return {-VisibleRect::width() / 2, -VisibleRect::height() / 2};
}

/// Turns the picture upright, as a render target's bottom row comes first.
void addTarget(const RenderTarget* target) {
    add(target->texture(), upperLeft(), kTransMirrorRot180);
}

void drawQuads() {
    QVBatchRenderer::instance()->drawQuads();
}

}  // namespace

RenderTargetLayer* RenderTargetLayer::create() {
    return engine::createWithInit<RenderTargetLayer>();
}

RenderTargetLayer::RenderTargetLayer()
    : m_targetA(createTarget()),
      m_targetB(createTarget()),
      m_picture(engine::TextureCache::instance()->load("test/map/png/850_05.png")) {}

RenderTargetLayer::~RenderTargetLayer() = default;

void RenderTargetLayer::draw() {
    constexpr int kFramesOfA = 50;
    if (!m_targetA || !m_targetB) return;
    if (s_frames < kFramesOfA) {
        s_frames++;
        drawIntoA();
    }
    addTarget(m_targetA);
    // The quads are only collected until now. They must be drawn before B begins, or A's picture
    // would miss the screen.
    drawQuads();
    drawIntoB();
}

void RenderTargetLayer::drawIntoA() {
    m_targetA->begin(40 / 255.F, 0, 40 / 255.F, 1);
    // B still holds the picture of the frame before. A target must not read its own texture while
    // it is drawn into.
    addTarget(m_targetB);
    addPicturesOfHouses();
    drawQuads();
    m_targetA->end();
}

void RenderTargetLayer::addPicturesOfHouses() {
    constexpr int kRows = 8, kColumns = 5;
    if (!m_picture) return;
    const engine::Point first = upperLeft() + engine::Point{5, 50};
    // The same half scale as in add(), so the pictures touch: one of 200 by 100 has cells of 100
    // by 50.
    const engine::Size cell = m_picture->size() * 0.5F;
    for (int row = 0; row < kRows; row++)
        for (int column = 0; column < kColumns; column++)
            add(m_picture,
                first + engine::Point{static_cast<float>(column) * cell.width,
                                      static_cast<float>(row) * cell.height},
                kTransNone);
}

void RenderTargetLayer::drawIntoB() {
    m_targetB->begin(0, 0, 40 / 255.F, 1);
    addTarget(m_targetA);
    drawQuads();
    m_targetB->end();
}
