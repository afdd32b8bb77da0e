#include "devtools/graphics/BatchRendererTest.h"

#include <algorithm>
#include <cmath>
#include <cstdlib>
#include <numbers>

#include "engine/graphics/QVBatchRenderer.h"
#include "engine/util/VisibleRect.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/control/Menu.h"
#include "platform/engine/control/MenuItemText.h"
#include "platform/engine/draw/TextureCache.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/Director.h"

using engine::MenuItemText;

namespace {

constexpr int kInstancesAtFirst = 50, kInstancesAPress = 25;
constexpr int kBatchCapacity = 100;

/// From 0 up to but not including 1.
float randomPart() {
    return static_cast<float>(std::ldexp(static_cast<double>(lrand48()), -31));
}

float randomAngle() {
    return (randomPart() - 0.5F) * std::numbers::pi_v<float>;
}

}  // namespace

BatchRendererTest::BatchRendererTest() {
    m_countLabel = createMenuLabel("");
    m_countLabel->setPosition(VisibleRect::width() - 100, 30);
    addChild(m_countLabel);
    addInstances(kInstancesAtFirst);
    addControls();
    m_texture = engine::TextureCache::instance()->load("test/boa15_s.png");
    QVBatchRenderer::instance()->resizeCapacity(kBatchCapacity);
}

BatchRendererTest::~BatchRendererTest() = default;

void BatchRendererTest::addControls() {
    m_rotationItem = MenuItemText::create("Toggle Rotation", this, [this](auto*) { toggleRotation(); });
    engine::Menu* menu = engine::Menu::create();
    menu->addChild(m_rotationItem);
    menu->addChild(
        MenuItemText::create("+25 instance", this, [this](auto*) { addInstances(kInstancesAPress); }));
    menu->addChild(
        MenuItemText::create("-25 instance", this, [this](auto*) { removeInstances(kInstancesAPress); }));
    menu->alignVertically();
    menu->setPosition(VisibleRect::center() + engine::Point{50, -50});
    addChild(menu);
}

void BatchRendererTest::toggleRotation() {
    s_rotates = !s_rotates;
    if (m_rotationItem) m_rotationItem->setString(s_rotates ? "Rotation: On" : "Rotation: Off");
}

void BatchRendererTest::addInstances(int count) {
    for (int i = 0; i < count; i++) {
        const float scale = randomPart() + 0.1F;
        m_instances.push_back({.x = 240,
                               .y = -400,
                               .scaleX = scale,
                               .scaleY = scale,
                               .rotation = randomAngle(),
                               .rotationSpeed = randomAngle(),
                               .alpha = std::min(randomPart() + 0.5F, 1.F)});
    }
    showCount();
}

void BatchRendererTest::removeInstances(int count) {
    m_instances.resize(m_instances.size() - std::min(m_instances.size(), static_cast<size_t>(count)));
    showCount();
}

void BatchRendererTest::showCount() {
    if (m_countLabel)
        m_countLabel->setString(
            engine::formatted("Instance Count: %i", static_cast<int>(m_instances.size())));
}

void BatchRendererTest::draw() {
    if (!m_texture) return;
    QVBatchRenderer* renderer = QVBatchRenderer::instance();
    const float seconds = engine::Director::instance()->frameTime();
    for (Instance& each : m_instances) {
        if (s_rotates) each.rotation += each.rotationSpeed * seconds;
        renderer->renderImage(m_texture, each.x, each.y, each.scaleX, each.scaleY,
                              s_rotates ? each.rotation : 0, each.alpha, QVSpace::Node);
    }
    renderer->drawQuads();
}
