/*
 * Builds the stage of a battle and drives the round on it. init() registers the stage with
 * TAVAniControlProcessor, and from then on each update() passes the time on to that processor,
 * unless the delegate holds it back. Touches take another path: TAVBattleLayout turns the point
 * into a position, which goes to the indicator layer and then to the delegate. Names and bars
 * belong to the shared TAVBattleStatusLayer, which only borrows the overlay node.
 */
#include "game/battle/TAVBattleSceneLayer.h"

#include <algorithm>

#include "engine/util/VisibleRect.h"
#include "game/battle/TAVAniControlProcessor.h"
#include "game/battle/TAVBattle.h"
#include "game/battle/TAVBattleIndicatorLayer.h"
#include "game/battle/TAVBattleLayout.h"
#include "game/battle/TAVBattleStatusLayer.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/input/Touch.h"
#include "platform/engine/tree/Director.h"

TAVBattleSceneLayer* TAVBattleSceneLayer::create() {
    return engine::createWithInit<TAVBattleSceneLayer>();
}

TAVBattleSceneLayer::TAVBattleSceneLayer()
    : m_backgroundNode(engine::Node::create()),
      m_indicatorLayer(TAVBattleIndicatorLayer::create()),
      m_characterNode(engine::Node::create()),
      m_overlayNode(engine::Node::create()) {
    // Added from back to front, so that the marks lie under the fighters and the overlay is above
    // them.
    addChild(m_backgroundNode);
    addChild(m_indicatorLayer);
    addChild(m_characterNode);
    addChild(m_overlayNode);
}

TAVBattleSceneLayer::~TAVBattleSceneLayer() = default;

bool TAVBattleSceneLayer::init() {
    if (!Layer::init()) return false;
    scheduleUpdate();
    // setupScene is virtual. It is called here and not in the constructor, where an override in a
    // subclass wouldn't be reached.
    setupScene();
    TAVBattleStatusLayer::instance()->hideLayer();  // it may still show the fighters of the last battle
    // Makes this the stage that updateAnimation accepts; a stage registered before it stops
    // playing.
    TAVAniControlProcessor::instance()->registerLayer(this);
    return true;
}

void TAVBattleSceneLayer::setupScene() {
    const int number = CWorld::instance()->getBattleBackground();
    auto* picture =
        engine::Sprite::create("game/bg/bg_battle" + std::to_string(number < 0 ? 1 : number) + ".png");
    if (!picture) return engine::log("ERROR: setupScene: sprite is NULL");
    const engine::Size size = picture->contentSize();
    picture->setPosition(VisibleRect::center());
    // The larger factor covers the whole screen and lets the rest stick out. A picture of 480 x
    // 320 on a screen of 960 x 480 gets max(2, 1.5) = 2 and becomes 960 x 640.
    picture->setScale(std::max(VisibleRect::width() / size.width, VisibleRect::height() / size.height));
    // Only cleared once the new picture has loaded, so a failed load leaves the old background in
    // place.
    m_backgroundNode->removeAllChildren();
    m_backgroundNode->addChild(picture);
}

TAVBattleIndicatorLayer* TAVBattleSceneLayer::getIndicatorLayer() const {
    return m_indicatorLayer;
}

// ---- The round

void TAVBattleSceneLayer::update(float seconds) {
    Layer::update(seconds);
    updateAnimation(seconds);
}

void TAVBattleSceneLayer::updateAnimation(float seconds) {
    // Two stages would play the round twice as fast
    if (TAVAniControlProcessor::instance()->getLayer() != this) return;
    // Without a delegate, nobody can hold the round back.
    if (!m_delegate || m_delegate->canUpdateAnimation()) processAnimation(seconds);
}

/// One update for each tick: a step begins one update after the step before it, however long a frame takes.
void TAVBattleSceneLayer::processAnimation(float seconds) {
    const int ticks = engine::Director::instance()->ticks();
    // The frame's time is split evenly: 0.06 seconds in 3 ticks give three updates of 0.02. With 0
    // ticks the loop doesn't run, so nothing is divided by 0.
    for (int tick = 0; tick < ticks; ++tick)
        TAVAniControlProcessor::instance()->update(seconds / static_cast<float>(ticks));
}

bool TAVBattleSceneLayer::isAnimationEnded() const {
    return TAVAniControlProcessor::instance()->isAllControlEnded();
}

// ---- While the player gives commands

void TAVBattleSceneLayer::startPlanState() {
    setTouchEnabled(true);
    // Must come before updateLayer(), which draws the bars from the display values.
    TAVBattle::instance()->updateAllDisplayValue();
    TAVBattleStatusLayer::instance()->updateLayer();
}

void TAVBattleSceneLayer::endPlanState() {
    setTouchEnabled(false);
    setIndicatorVisible(false);
}

void TAVBattleSceneLayer::setIndicatorVisible(bool visible) {
    m_indicatorLayer->setVisible(visible);
}

void TAVBattleSceneLayer::setTargetIndicator(int8_t target, int8_t range) {
    // Setting a target also shows the marks again after endPlanState() has hidden them;
    // setActorIndicator() doesn't.
    setIndicatorVisible(true);
    m_indicatorLayer->setTargetPosition(target);
    m_indicatorLayer->setSkillRange(range);
}

void TAVBattleSceneLayer::setActorIndicator(int8_t position) {
    m_indicatorLayer->setActorPosition(position);
}

void TAVBattleSceneLayer::setInfoVisible(bool visible) {
    TAVBattleStatusLayer* overlay = TAVBattleStatusLayer::instance();
    if (visible) {
        overlay->showLayer(m_overlayNode);
    } else {
        overlay->hideLayer();
    }
}

// ---- Touches

void TAVBattleSceneLayer::onEnter() {
    Layer::onEnter();
    setTouchEnabled(true);
}

bool TAVBattleSceneLayer::onTouchBegan(engine::Touch* touch) {
    updateTargetPosition(touch->location());
    // True for each touch, even one that hits no position, because the finger may still move onto
    // one.
    return true;
}

void TAVBattleSceneLayer::onTouchMoved(engine::Touch* touch) {
    updateTargetPosition(touch->location());
}

void TAVBattleSceneLayer::updateTargetPosition(const engine::Point& point) {
    const int position = TAVBattleLayout::instance()->getBattlePositionByScreenPosition(point.x, point.y);
    // Between the positions the last target stays marked, and the delegate hears nothing.
    if (position < 0) return;
    m_indicatorLayer->setTargetPosition(static_cast<int8_t>(position));
    // The delegate may hear the same position many times while a finger moves. Whether a fighter
    // stands there isn't checked here.
    if (m_delegate) m_delegate->targetChanged(static_cast<int8_t>(position));
}
