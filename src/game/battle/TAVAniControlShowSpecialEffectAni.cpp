/*
 * Plays an effect animation once, at a fighter's position or at a free point, with its sound. init
 * puts the sprite on the stage and registers it with the effect processor, which keeps track of it
 * even when the step doesn't wait. A waiting step ends in update, once the sprite is over.
 */
#include "game/battle/TAVAniControlShowSpecialEffectAni.h"

#include "engine/sprite/QVSprite.h"
#include "game/battle/TAVAniControlConfig.h"
#include "game/battle/TAVAniControlProcessor.h"
#include "game/battle/TAVBattleLayout.h"
#include "game/data/RecordText.h"
#include "game/world/sound/TAVSoundEffectHelper.h"

using Effect = TAVAniControlShowSpecialEffectAni;

Effect* Effect::create(int8_t position, int32_t fileID, int animationID, Waiting waiting) {
    return engine::autoreleased(new Effect(position, fileID, animationID, waiting));
}

Effect* Effect::createAtPoint(const engine::Point& point, int32_t fileID, int animationID, Waiting waiting) {
    constexpr int8_t kNobody = -1;
    return engine::autoreleased(new Effect(kNobody, &point, fileID, animationID, waiting));
}

Effect::TAVAniControlShowSpecialEffectAni(int8_t position, int32_t fileID, int animationID, Waiting waiting)
    : Effect(position, TAVBattleLayout::instance()->getRenderPosition(position), fileID, animationID,
             waiting) {}

Effect::TAVAniControlShowSpecialEffectAni(int8_t position, const engine::Point* place, int32_t fileID,
                                          int animationID, Waiting waiting)
    : TAVFighterControl(position),
      m_point(place ? std::optional(*place) : std::nullopt),
      m_fileID(fileID),
      m_animationID(animationID),
      m_waiting(waiting) {}

void Effect::addFields(RecordText& text) const {
    TAVFighterControl::addFields(text);
    text.add("m_fileID", m_fileID).add("m_animationID", m_animationID).add("m_waiting", m_waiting);
}

void Effect::init() {
    if (!m_point) return setEnd();
    // File 12 is read from ani/sp_12.ani.
    m_effect = addToStage("ani/sp_" + std::to_string(m_fileID) + ".ani", *m_point,
                          TAVAniControlConfig::SpecialEffect);
    if (!m_effect) return setEnd();
    m_effect->setCurrentAnimationID(m_animationID);
    m_effect->setLoopLimit(1);
    TAVAniControlProcessor::instance()->getEffects().addSprite(m_effect);
    TAVSoundEffectHelper::instance()->playSpecialSoundEffect(m_fileID, m_animationID);
    if (m_waiting == GoesOn) setEnd();
}

void Effect::update(float seconds) {
    TAVFighterControl::update(seconds);
    // A step that found no place or no sprite has ended in init, so m_effect isn't asked about
    // then.
    if (!isEnded() && TAVEffectProcessor::isOver(m_effect)) setEnd();
}
