/*
 * Ties a step to the fighter found when it is made, and gives steps the means to move that
 * fighter's sprite and to add figures to the stage. A move is started with moveTo and then polled
 * with hasArrived.
 */
#include "game/battle/TAVFighterControl.h"

#include "engine/sprite/QVSprite.h"
#include "game/battle/TAVAniControlProcessor.h"
#include "game/battle/TAVBattle.h"
#include "game/battle/TAVBattleLayout.h"
#include "game/data/RecordText.h"
#include "platform/engine/action/MoveActions.h"

TAVFighterControl::TAVFighterControl(int8_t position)
    : m_actor(position), m_fighter(TAVBattle::instance()->getModel(position)) {}

// Without a fighter the position is -1, and getSprite gives null.
TAVFighterControl::TAVFighterControl(CBattleModel* fighter)
    : m_actor(fighter ? fighter->getPos() : int8_t{-1}), m_fighter(fighter) {}

void TAVFighterControl::addFields(RecordText& text) const {
    text.add("m_actor", m_actor);
}

bool TAVFighterControl::isOnSide1() const {
    return TAVBattle::getSide(m_actor) == 1;
}

const engine::Point* TAVFighterControl::getPlace() const {
    return TAVBattleLayout::instance()->getRenderPosition(m_actor);
}

bool TAVFighterControl::moveTo(const engine::Point& target, float seconds) {
    if (!getSprite()) return false;
    getSprite()->runAction(engine::MoveTo::create(seconds, target));
    return true;
}

// Counts all running actions of the sprite, not just the move. A sprite that is missing or off the
// stage has arrived, so a step that waits for it doesn't hang.
bool TAVFighterControl::hasArrived() const {
    const QVSprite* sprite = getSprite();
    return !sprite || !sprite->isOnStage() || sprite->runningActions() == 0;
}

QVSprite* TAVFighterControl::addToStage(const std::string& file, const engine::Point& place, int z) {
    engine::Node* stage = TAVAniControlProcessor::instance()->getCharacterNode();
    QVSprite* sprite = QVSprite::create();
    // The stage is checked first: without one, the file isn't loaded.
    if (!stage || !sprite->initWithFile(file)) return nullptr;
    sprite->setPosition(place);
    stage->addChild(sprite, z);
    return sprite;
}

std::string TAVFighterControl::getSkillFile(int32_t fileID) {
    return "ani/sk_" + std::to_string(fileID) + ".ani";
}
