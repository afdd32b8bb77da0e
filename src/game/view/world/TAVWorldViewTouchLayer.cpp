/*
 * Turns touches into walks of the own player and moves the camera and the loading bar on with each
 * update. A touch stores its last place and shows an arrow above the finger. While the finger is
 * held, update repeats the walk to that place at intervals, and lifting the finger sends a last
 * one. A cancelled touch ends the hold without that last walk.
 */
#include "game/view/world/TAVWorldViewTouchLayer.h"

#include "engine/graphics/QVCamera.h"
#include "game/view/TAVLoadingBar.h"
#include "game/view/widget/Toasts.h"
#include "game/world/CPlayer.h"
#include "game/world/CWorld.h"
#include "game/world/FindPathMgr.h"
#include "game/world/figure/QVPlayerSprite.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/input/Touch.h"

namespace {

constexpr float kHoldInterval = 0.5F;  // seconds between two walks of a held finger
constexpr float kArrowHeight = 80;     // above the finger, which would hide the arrow

}  // namespace

TAVWorldViewTouchLayer* TAVWorldViewTouchLayer::create() {
    return engine::autoreleased(new TAVWorldViewTouchLayer);
}

TAVWorldViewTouchLayer::TAVWorldViewTouchLayer() {
    scheduleUpdate();
    if (CPlayer* player = CWorld::instance()->getMyPlayer())
        QVCamera::instance()->setTarget(player->getModelSprite());
    setTouchEnabled(true);
}

void TAVWorldViewTouchLayer::onEnter() {
    Layer::onEnter();
    // The layer can be entered again, and then it keeps the arrow it has. When the picture can't
    // be loaded, touches work without an arrow.
    if (m_arrow) return;
    m_arrow = engine::Sprite::create("game/gui/panelResources/arrow/arrow_role.png");
    if (!m_arrow) return;
    addChild(m_arrow);
    m_arrow->setVisible(false);
}

void TAVWorldViewTouchLayer::update(float seconds) {
    Layer::update(seconds);
    TAVLoadingBar::instance()->updateLoading();
    QVCamera::instance()->update(seconds);
    if (!m_isHolding) return;
    m_holdTime += seconds;
    if (m_holdTime < kHoldInterval) return;
    // The time past the interval is dropped. With frames of 0.2 seconds, the walk comes at 0.6 and
    // counting starts again from 0.
    m_holdTime = 0;
    moveToLastTouch();
}

// ---- The finger

bool TAVWorldViewTouchLayer::onTouchBegan(engine::Touch* touch) {
    // A touch ends automatic path finding first, and the same touch then starts a hold.
    if (FindPathMgr::instance()->isFindPath()) {
        engine::log("stop find path");
        FindPathMgr::instance()->endFindPath();
        Toasts::showToastText("停止寻路");
    }
    m_isHolding = true;
    m_holdTime = 0;
    if (m_arrow) m_arrow->setVisible(true);
    follow(touch);
    return true;
}

void TAVWorldViewTouchLayer::onTouchMoved(engine::Touch* touch) {
    follow(touch);
}

void TAVWorldViewTouchLayer::onTouchEnded(engine::Touch* touch) {
    follow(touch);
    letGo();
    moveToLastTouch();
}

void TAVWorldViewTouchLayer::onTouchCancelled(engine::Touch* /*touch*/) {
    letGo();
}

void TAVWorldViewTouchLayer::follow(engine::Touch* touch) {
    // Two coordinate systems are in use: the view location is kept for the camera, while the arrow
    // is placed by location().
    m_lastTouch = touch->viewLocation();
    if (m_arrow) m_arrow->setPosition(touch->location().x, touch->location().y + kArrowHeight);
}

void TAVWorldViewTouchLayer::letGo() {
    m_isHolding = false;
    if (m_arrow) m_arrow->setVisible(false);
}

void TAVWorldViewTouchLayer::moveToLastTouch() const {
    // A copy is converted, so m_lastTouch stays in view coordinates. The conversion is done for
    // each walk because the camera may have moved while the finger lay still.
    engine::Point place = m_lastTouch;
    QVCamera::instance()->screenToWorld(place.x, place.y);
    CWorld::instance()->onMapTouch(place.x, place.y);
}
