/*
 * Draws the marks for the acting fighter and for those his action would hit. The setters store a
 * position or range and ignore a value that is already set; a new target or range rebuilds the
 * target marks from `posToTarget`. That also depends on the actor, whose setter doesn't rebuild
 * them, so the actor should be set first.
 */
#include "game/battle/TAVBattleIndicatorLayer.h"

#include "engine/sprite/QVSprite.h"
#include "engine/util/QVLogger.h"
#include "game/battle/TAVBattleLayout.h"
#include "game/battle/TAVBattleUtil.h"

using engine::Point;

namespace {

enum Marker { Actor = 0, Target = 1 };

QVSprite* createMarker(Marker marker) {
    QVSprite* sprite = QVSprite::create();
    sprite->initWithFile("ani/sp_19.ani");
    // The enum's value is the number of the animation in this file, so the two must match.
    sprite->setCurrentAnimationID(marker);
    return sprite;
}

}  // namespace

TAVBattleIndicatorLayer* TAVBattleIndicatorLayer::create() {
    return engine::createWithInit<TAVBattleIndicatorLayer>();
}

TAVBattleIndicatorLayer::TAVBattleIndicatorLayer()
    : m_targetNode(engine::Node::create()), m_actorNode(engine::Node::create()) {
    addChild(m_targetNode);
    addChild(m_actorNode);
    m_actorNode->addChild(createMarker(Actor));
    setVisible(false);
}

void TAVBattleIndicatorLayer::setActorPosition(int8_t position) {
    if (position == m_actorPosition) return;
    m_actorPosition = position;
    // A position without a place is stored all the same, and the mark stays where it was.
    if (const Point* place = TAVBattleLayout::instance()->getRenderPosition(position)) {
        m_actorNode->setPosition(*place);
    }
}

void TAVBattleIndicatorLayer::setTargetPosition(int8_t position) {
    const Point* place = TAVBattleLayout::instance()->getRenderPosition(position);
    // Here an unknown position is dropped before it is stored, so the old target and its marks
    // remain.
    if (position == m_targetPosition || !place) return;
    m_targetPosition = position;
    refreshTargetNode();
    m_targetNode->setPosition(*place);
}

void TAVBattleIndicatorLayer::setSkillRange(int8_t range) {
    if (range == m_skillRange) return;
    m_skillRange = range;
    refreshTargetNode();
}

void TAVBattleIndicatorLayer::refreshTargetNode() {
    // The actor's mark hangs on a node of its own and survives this.
    m_targetNode->removeAllChildren();
    for (const int8_t position :
         TAVBattleUtil::posToTarget(m_actorPosition, m_targetPosition, m_skillRange)) {
        addTargetIndicator(position);
    }
}

void TAVBattleIndicatorLayer::addTargetIndicator(int8_t position) {
    const Point* target = TAVBattleLayout::instance()->getRenderPosition(m_targetPosition);
    const Point* place = TAVBattleLayout::instance()->getRenderPosition(position);
    if (!target) {
        return QVLogger::error("[Error]TAVBattleIndicatorLayer::addTargetIndicator, targetPosition is null");
    }
    if (!place) {
        return QVLogger::error("TAVBattleIndicatorLayer::addTargetIndicator, Failed to get position:%i",
                               position);
    }
    QVSprite* marker = createMarker(Target);
    // The node stands on the target, so marks are placed relative to it. With the target at (300,
    // 200) and a fighter at (340, 180), the mark gets (40, -20).
    marker->setPosition(*place - *target);
    m_targetNode->addChild(marker);
}
