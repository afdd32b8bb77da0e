/*
 * Shows short messages by adding nodes to the running scene at the layer SceneLayer::Toasts. A
 * normal toast gets a time slot from waitForTurn, is added hidden, and is revealed by playToastAni
 * when its delay has passed. The slots are kept in two static times, shared by all callers, so the
 * queue is just a number and not a list of toasts. The old kind of toast bypasses this queue and
 * plays its effect directly.
 */
#include "game/view/widget/Toasts.h"

#include <algorithm>

#include "engine/gui/QVGUI.h"
#include "engine/util/QVTimeUtil.h"
#include "engine/util/VisibleRect.h"
#include "game/data/style/CStyle.h"
#include "game/view/scene/SceneLayer.h"
#include "platform/engine/action/Call.h"
#include "platform/engine/action/Delay.h"
#include "platform/engine/action/Sequence.h"
#include "platform/engine/draw/NineSliceSprite.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Layer.h"
#include "platform/engine/tree/Scene.h"

using engine::Label;
using engine::Layer;
using engine::Point;

namespace {

Point toastCentre() {
    return VisibleRect::center() + Point{0, 100};
}

/// A dark band as high as the text, between two edges. Null when a picture is missing.
Layer* createToast(const std::string& text) {
    constexpr float kFontSize = 25, kTextWidth = 350, kBandWidth = 480;
    constexpr int kMargin = 20;  // above and below the text together
    constexpr float kHalfEdge = 3.5f;

    // The label comes first because its measured height decides the height of the band and the
    // place of both edges.
    Label* label = Label::create(text, CStyle::instance()->fontName, kFontSize, {kTextWidth, 0});
    const float height = label->contentSize().height + kMargin;
    // The distance from the centre to the middle of an edge picture. The half height is cut to a
    // whole number: a text 31 high gives a band of 51, and 25 + 3.5 = 28.5.
    const float toEdge = static_cast<float>(static_cast<int>(height) / 2) + kHalfEdge;

    auto* band = engine::NineSliceSprite::create("game/bg/toast_2.png");
    auto* upperEdge = engine::Sprite::create("game/bg/toast_1.png");
    auto* lowerEdge = engine::Sprite::create("game/bg/toast_1.png");
    if (!band || !upperEdge || !lowerEdge) return nullptr;

    const Point centre = toastCentre();
    band->setPreferredSize({kBandWidth, height});
    band->setPosition(centre);
    // Both edges use the same picture, so the upper one is turned over to mirror the lower one.
    upperEdge->setFlipY(true);
    upperEdge->setPosition(centre + Point{0, toEdge});
    lowerEdge->setPosition(centre - Point{0, toEdge});
    label->setPosition(centre);

    Layer* toast = Layer::create();
    toast->addChild(upperEdge);
    toast->addChild(band);
    toast->addChild(lowerEdge);
    toast->addChild(label);
    return toast;
}

}  // namespace

void Toasts::showToastText(const std::string& text) {
    if (text.empty()) return;
    const float delay = waitForTurn();
    engine::Scene* scene = engine::Director::instance()->runningScene();
    Layer* toast = scene ? createToast(text) : nullptr;
    if (!toast) return;
    // Hidden until its turn, but already in the scene, because the waiting is an action of the
    // toast itself. The lambda holds a plain pointer to the toast and relies on this.
    toast->setVisible(false);
    scene->addChild(toast, SceneLayer::Toasts);
    toast->runAction(engine::Sequence::create(
        {engine::Delay::create(delay), engine::Call::create(nullptr, [toast] { playToastAni(toast); })}));
}

/// Seconds until the next toast may show.
float Toasts::waitForTurn() {
    // Toasts start at least this many milliseconds apart. If the newest one starts at 10000 and a
    // request comes at 10300, the new slot is 10800 and the result is 0.5 seconds. A request at
    // 12000 gets the slot 12000 and waits 0 seconds.
    constexpr int64_t kApart = 800;
    const int64_t now = QVTimeUtil::currentTimeMillis();
    // Without this, the wait would grow by as much as the clock went back.
    if (now < m_lastRequest) m_lastTime = 0;  // the clock was set back, so the old time doesn't count
    m_lastRequest = now;
    m_lastTime = std::max(m_lastTime + kApart, now);
    return static_cast<float>(m_lastTime - now) / 1000;
}

void Toasts::playToastAni(engine::Node* node) {
    if (!node) return;
    node->setVisible(true);
    QVGUI::addNewToastEffect(node, 50, 2);
}

// Doesn't call waitForTurn, so it neither waits nor delays the toasts that come later.
void Toasts::showOldToastText(const std::string& text) {
    engine::Scene* scene = engine::Director::instance()->runningScene();
    if (!scene) return;
    const CStyle* style = CStyle::instance();
    Label* label = Label::create(text, style->fontName, style->fontSizes[3] + 3);
    label->setColor({255, 255, 0});
    label->setOutline({0, 0, 0}, 1);
    label->setPosition(toastCentre());
    scene->addChild(label, SceneLayer::Toasts);
    QVGUI::addToastEffect(label, 100, 2);
}
