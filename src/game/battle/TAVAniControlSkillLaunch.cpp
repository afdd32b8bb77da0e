/*
 * Lets the effect of a skill fly from one fighter to another and lasts as long as the flight.
 * init() puts the projectile on the stage and starts its move, and update() watches that move,
 * takes the sprite away and ends the step. If a place or the sprite is missing, init() ends the
 * step at once, so update() never touches a null projectile.
 */
#include "game/battle/TAVAniControlSkillLaunch.h"

#include "engine/sprite/QVSprite.h"
#include "game/battle/TAVAniControlConfig.h"
#include "game/battle/TAVAniControlProcessor.h"
#include "game/battle/TAVBattle.h"
#include "game/battle/TAVBattleLayout.h"
#include "game/data/RecordText.h"
#include "game/world/sound/TAVSoundEffectHelper.h"
#include "platform/engine/action/MoveActions.h"

using engine::Point;

TAVAniControlSkillLaunch* TAVAniControlSkillLaunch::create(int8_t position, int8_t target, int32_t fileID) {
    return engine::autoreleased(new TAVAniControlSkillLaunch(position, target, fileID));
}

TAVAniControlSkillLaunch::TAVAniControlSkillLaunch(int8_t position, int8_t target, int32_t fileID)
    : TAVFighterControl(position), m_target(target), m_skillID(fileID) {}

void TAVAniControlSkillLaunch::addFields(RecordText& text) const {
    TAVFighterControl::addFields(text);
    text.add("m_target", m_target).add("m_skillID", m_skillID);
}

void TAVAniControlSkillLaunch::init() {
    constexpr float kSeconds = 0.25f;
    constexpr Point kBreast{0, 50};
    const Point* place = getPlace();
    const Point* target = TAVBattleLayout::instance()->getRenderPosition(m_target);
    if (!place || !target) return setEnd();
    // Without a check frame point the flight starts at the breast, 50 above the place.
    const Point weapon = TAVAniControlProcessor::instance()->getCheckFramePoint().value_or(Point{});
    m_projectile =
        addToStage(getSkillFile(m_skillID), *place + weapon + kBreast, TAVAniControlConfig::SkillEffect);
    if (!m_projectile) return setEnd();
    m_projectile->setCurrentAnimationIndex(0);
    m_projectile->setMirrorX(TAVBattle::getSide(m_target) == 1);
    m_projectile->runAction(engine::MoveTo::create(kSeconds, *target + kBreast));
    TAVSoundEffectHelper::instance()->playSoundEffect(m_skillID);
}

void TAVAniControlSkillLaunch::update(float seconds) {
    TAVFighterControl::update(seconds);
    if (isEnded()) return;
    // A projectile that has left the stage counts as landed, so the step can't hang.
    const bool isFlying = m_projectile->isOnStage() && m_projectile->runningActions() > 0;
    if (isFlying) return;
    m_projectile->removeFromParent();
    setEnd();
}
