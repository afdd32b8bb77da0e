/*
 * Draws a changeable number of copies of one picture through the shared batch renderer. Menu items
 * add or remove copies 25 at a time and switch the turning, while draw() advances the angles and
 * hands each copy to the renderer. The count label follows each change of the list.
 */
#include "devtools/graphics/BatchRendererTest.h"

#include <algorithm>
#include <cmath>
#include <cstdlib>
#include <numbers>

#include "devtools/scene/TextMenu.h"
#include "engine/graphics/QVBatchRenderer.h"
#include "engine/util/VisibleRect.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/control/MenuItemText.h"
#include "platform/engine/draw/TextureCache.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/Director.h"

namespace {

constexpr int kInstancesAtFirst = 50, kInstancesAPress = 25;
constexpr int kBatchCapacity = 100;

/// From 0 up to but not including 1.
float randomPart() {
    // lrand48() gives whole numbers from 0 to 2^31 - 1, and ldexp() divides them by 2^31: 2^30
    // becomes 0.5.
    return static_cast<float>(std::ldexp(static_cast<double>(lrand48()), -31));
}

float randomAngle() {
    // A quarter turn at most to either side: a random part of 0.75 gives 0.25 * pi, or 45 degrees.
    return (randomPart() - 0.5F) * std::numbers::pi_v<float>;
}

}  // namespace

BatchRendererTest::BatchRendererTest() {
    // Comes before addInstances(), which writes the first count into it.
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
    engine::Menu* menu = TextMenu::create(
        this, {
                  {"Toggle Rotation", toggleRotation},
                  {"+25 instance", [this](engine::Object*) { addInstances(kInstancesAPress); }},
                  {"-25 instance", [this](engine::Object*) { removeInstances(kInstancesAPress); }},
              });
    menu->setPosition(VisibleRect::center() + engine::Point{50, -50});
    addChild(menu);
}

void BatchRendererTest::toggleRotation(engine::Object* item) {
    s_rotates = !s_rotates;
    if (auto* text = dynamic_cast<engine::MenuItemText*>(item))
        text->setString(s_rotates ? "Rotation: On" : "Rotation: Off");
}

void BatchRendererTest::addInstances(int count) {
    for (int i = 0; i < count; i++) {
        const float scale = randomPart() + 0.1F;
        // For alpha the sum is cut at 1, so about half of the copies are opaque: 0.2 gives 0.7,
        // but 0.7 gives 1.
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
    // Sizes are unsigned, so the minimum keeps the difference from wrapping: with 10 left, taking
    // 25 away leaves 0.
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
        // Scaled by the frame time, so the speed doesn't depend on the frame rate: 0.5 radians a
        // second for 0.02 seconds adds 0.01.
        if (s_rotates) each.rotation += each.rotationSpeed * seconds;
        // When the turning is off, the kept angle is left alone and comes back with the next
        // switch.
        renderer->renderImage(m_texture, each.x, each.y, each.scaleX, each.scaleY,
                              s_rotates ? each.rotation : 0, each.alpha, QVSpace::Node);
    }
    renderer->drawQuads();
}
