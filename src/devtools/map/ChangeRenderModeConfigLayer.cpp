/*
 * Offers two render modes and shows the current one. After a press the label is filled from the
 * renderer, not from the button, so it shows the mode that is really set.
 */
#include "devtools/map/ChangeRenderModeConfigLayer.h"

#include "devtools/map/MapRenderTest.h"
#include "engine/map/QVGameMapRenderer.h"
#include "platform/engine/text/Label.h"

namespace {

void setMode(QVGameMapRenderer::RenderMode mode) {
    if (QVGameMapRenderer* renderer = MapRenderTest::getRenderer()) renderer->setRenderMode(mode);
}

}  // namespace

ChangeRenderModeConfigLayer::ChangeRenderModeConfigLayer() {
    fillMenu({
        {"Normal", [this](engine::Object*) { onNormalModePressed(); }},
        {"Single Buffer", [this](engine::Object*) { onSingleBufferModePressed(); }},
    });
    // The label is added after fillMenu(), which begins by removing all children.
    engine::Label* mode = BaseTest::createMenuLabel("");
    mode->setPosition(0, 100);
    addChild(mode);
    m_mode = mode;
    showMode();
}

void ChangeRenderModeConfigLayer::onNormalModePressed() {
    setMode(QVGameMapRenderer::CameraDepth);
    showMode();
}

void ChangeRenderModeConfigLayer::onSingleBufferModePressed() {
    setMode(QVGameMapRenderer::SingleBuffer);
    showMode();
}

void ChangeRenderModeConfigLayer::showMode() {
    // The value of the render mode is the index, so the order must match the enum, and a new mode
    // needs a name here.
    constexpr const char* kNames[] = {"Normal", "Single Buffer", "Carmack"};  // by render mode
    const QVGameMapRenderer* renderer = MapRenderTest::getRenderer();
    if (m_mode && renderer)
        m_mode->setString(std::string("Current Mode:") + kNames[renderer->getRenderMode()]);
}
