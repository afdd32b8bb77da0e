/*
 * Shows the animation of a skill at the fighter's place, for a single pass, and plays the sound
 * that goes by the same number. play() doesn't wait for the end: it hands the sprite to the
 * effects of the processor.
 */
#include "game/battle/TAVAniControlSkillEffect.h"

#include "engine/sprite/QVSprite.h"
#include "game/battle/TAVAniControlConfig.h"
#include "game/battle/TAVAniControlProcessor.h"
#include "game/data/RecordText.h"
#include "game/world/sound/TAVSoundEffectHelper.h"

TAVAniControlSkillEffect* TAVAniControlSkillEffect::create(int8_t position, int32_t fileID) {
    return engine::autoreleased(new TAVAniControlSkillEffect(position, fileID));
}

void TAVAniControlSkillEffect::addFields(RecordText& text) const {
    TAVInstantControl::addFields(text);
    text.add("m_skillID", m_skillID);
}

void TAVAniControlSkillEffect::play() {
    // Without a fighter or a place there is neither effect nor sound.
    if (!m_fighter || !getPlace()) return;
    QVSprite* effect = addToStage(getSkillFile(m_skillID), *getPlace(), TAVAniControlConfig::SkillEffect);
    if (!effect) return;
    effect->setCurrentAnimationIndex(0);
    effect->setLoopLimit(1);
    effect->setMirrorX(isOnSide1());
    TAVAniControlProcessor::instance()->getEffects().addSprite(effect);
    TAVSoundEffectHelper::instance()->playSoundEffect(m_skillID);
}
