/*
 * Connects the stage, the running steps and the effect sprites. The steps lie in m_rootGroup,
 * which is driven through updateAllControls, so they run side by side and the root never ends.
 * Effect sprites can outlive their steps and are therefore kept and asked about separately in
 * m_effects.
 */
#include "game/battle/TAVAniControlProcessor.h"

#include "engine/util/VisibleRect.h"
#include "game/battle/TAVAniControlShowSpecialEffectAni.h"
#include "game/battle/TAVBattle.h"
#include "game/battle/TAVBattleHistory.h"
#include "game/battle/TAVBattleSceneLayer.h"
#include "game/battle/TAVControlCreator.h"
#include "game/data/player/OwnCharacter.h"

TAVAniControlProcessor* TAVAniControlProcessor::instance() {
    return OwnCharacter::part<TAVAniControlProcessor>();
}

TAVAniControlProcessor::TAVAniControlProcessor() : m_rootGroup(engine::adopt(new TAVAniControlGroup)) {}

// ---- The stage

void TAVAniControlProcessor::registerLayer(TAVBattleSceneLayer* layer) {
    m_layer = layer;
}

void TAVAniControlProcessor::unregisterLayer(const TAVBattleSceneLayer* layer) {
    // A stage that leaves late must not sign off the one that has replaced it.
    if (layer == m_layer) unregisterLayer();
}

TAVBattleSceneLayer* TAVAniControlProcessor::getLayer() const {
    return m_layer;
}

engine::Node* TAVAniControlProcessor::getCharacterNode() const {
    return m_layer ? m_layer->getCharacterNode() : nullptr;
}

// ---- What plays

TAVAniControlGroup* TAVAniControlProcessor::setAnimation(const AnimList& records) {
    const TAVBattle* battle = TAVBattle::instance();
    battle->updateAllDisplayValue();
    TAVAniControlGroup* round = TAVAniControlGroup::create();
    TAVControlCreator::addControlByAnimList(round, records);
    m_rootGroup->clearControls();
    m_rootGroup->addControl(round);
    // Building the steps has changed the display points. The bars must begin with the points before the
    // round.
    battle->updateAllDisplayValue();
    return round;
}

void TAVAniControlProcessor::setCustomAnimation(TAVCustomAnimation banner) {
    constexpr int kFile = 12;
    constexpr int kAnimations[] = {1, 7, 8};
    TAVAniControlGroup* group = TAVAniControlGroup::create();
    // The value of the banner is the index: Start plays animation 1, Win 7 and Lose 8. The group
    // is added without clearing the root, so a running round plays on.
    group->addControl(TAVAniControlShowSpecialEffectAni::createAtPoint(
        VisibleRect::center(), kFile, kAnimations[static_cast<int>(banner)], TAVAniControl::WaitsForEnd));
    m_rootGroup->addControl(group);
}

void TAVAniControlProcessor::update(float seconds) {
    // The speed stretches the time that the steps see: at speed 3, a frame of 0.02 seconds counts
    // as 0.06.
    m_rootGroup->updateAllControls(seconds * static_cast<float>(TAVBattleHistory::instance()->getSpeed()));
    m_effects.update();
}

bool TAVAniControlProcessor::isAllControlEnded() const {
    // An effect step that doesn't wait has ended while its sprite still plays, so both are asked.
    return m_rootGroup->isAllEnded() && !m_effects.hasSprite();
}

void TAVAniControlProcessor::finish() {
    m_rootGroup->finishControls();
    m_effects.removeSprites();
}

void TAVAniControlProcessor::cleanup() {
    m_rootGroup->clearControls();
    m_effects.clearSprite();
}
