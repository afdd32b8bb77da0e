/*
 * Plays a motion on a fighter's sprite and, if asked to wait, watches it until it is over. Steps
 * queued in m_checkFrameControls are handed to TAVAniControlProcessor one by one as the sprite
 * reaches check frames, and the rest when the motion ends. They then run beside this step rather
 * than inside it. A front attack also lifts the attacker in front of the others and plays a sound;
 * end gives him back his usual depth.
 */
#include "game/battle/TAVAniControlSetAni.h"

#include "engine/sprite/QVFrame.h"
#include "game/battle/TAVAniControlConfig.h"
#include "game/battle/TAVAniControlProcessor.h"
#include "game/battle/TAVBattleAniMapper.h"
#include "game/data/RecordText.h"
#include "game/world/figure/QVPlayerSprite.h"
#include "game/world/sound/TAVSoundEffectHelper.h"

TAVAniControlSetAni* TAVAniControlSetAni::create(int8_t position, int animationID, Waiting waiting) {
    return engine::autoreleased(new TAVAniControlSetAni(position, animationID, waiting));
}

TAVAniControlSetAni::TAVAniControlSetAni(int8_t position, int animationID, Waiting waiting)
    : TAVFighterControl(position),
      m_aniType(m_fighter ? TAVBattleAniMapper::getAniType(animationID, m_fighter->getType()) : -1),
      m_animationID(animationID),
      m_needCheckFrame(waiting) {}

void TAVAniControlSetAni::init() {
    startAnimation();
    if (!m_needCheckFrame) setEnd();
}

void TAVAniControlSetAni::end() {
    if (isFrontAttack() && getSprite()) getSprite()->setZOrder(m_actor);
    // A fighter must stand still at the end, also when the step was skipped
    if (m_aniType == BattleAni::Stand && !m_hasPlayed) startAnimation();
}

bool TAVAniControlSetAni::isFrontAttack() const {
    return m_aniType == BattleAni::FrontAttack || m_aniType == BattleAni::OtherFrontAttack;
}

void TAVAniControlSetAni::startAnimation() {
    m_hasPlayed = true;
    QVSprite* sprite = getSprite();
    if (!sprite || m_animationID < 0) return;
    if (isFrontAttack()) sprite->setZOrder(TAVAniControlConfig::FrontAttack);
    sprite->setCurrentAnimationID(m_animationID);
    if (m_needCheckFrame) {
        // Loops counted for an earlier motion must not count for this one. Without waiting, count
        // and limit stay as they are.
        sprite->setLoopsDone(0);
        sprite->setLoopLimit(1);
    }
    if (isFrontAttack()) playAttackSound();
}

void TAVAniControlSetAni::playAttackSound() const {
    // m_fighter needs no check, as a front attack is only recognised when there is one. The sound
    // depends on the weapon for a person and on the sprite for others.
    TAVSoundEffectHelper::instance()->playSoundAttack(
        m_fighter->isPerson()
            ? QVPlayerSprite::getWeaponTypeByIconID(m_fighter->getIcon()->get(QVIcon::Weapon1))
            : m_fighter->getSpriteID());
}

void TAVAniControlSetAni::update(float seconds) {
    TAVFighterControl::update(seconds);
    if (isEnded()) return;
    // This test can also restart a blow, so it comes before the motion is watched for its end.
    if (getSprite() && isReplaced(*getSprite())) {
        releaseCheckFrameControl();
        return setEnd();
    }
    if (m_fighter && (m_fighter->isDead() || m_fighter->getDeadSprite())) return setEnd();
    if (getSprite()) return watchAnimation(*getSprite());
    // Without a sprite no check frame can come, so the queued steps begin now instead of being
    // lost.
    releaseAllCheckFrameControls();
    setEnd();
}

bool TAVAniControlSetAni::isReplaced(QVSprite& sprite) const {
    constexpr int kBlow = 9;  // no other motion may replace a blow: the blow begins again
    if (sprite.getCurrentAnimationID() == m_animationID) return false;
    if (m_animationID != kBlow) return true;
    // Suppose the sprite plays 5. A step for 9 sets it back to 9 and goes on; a step for 4 counts
    // as replaced.
    sprite.setCurrentAnimationID(m_animationID);
    sprite.setLoopLimit(1);
    return false;
}

void TAVAniControlSetAni::watchAnimation(const QVSprite& sprite) {
    // One step at most begins here. With three queued and a single update on a check frame, one
    // begins then and two when the motion is over.
    if (sprite.isCheckFrame()) releaseCheckFrameControl();
    if (!TAVEffectProcessor::isOver(&sprite)) return;
    releaseAllCheckFrameControls();
    setEnd();
}

void TAVAniControlSetAni::releaseCheckFrameControl() {
    TAVAniControlProcessor* processor = TAVAniControlProcessor::instance();
    const QVFrame* frame = getSprite() ? getSprite()->getCurrentFrame() : nullptr;
    // The point is stored even when no step is queued. A frame without a weapon position leaves
    // the last point as it was.
    if (const QVDirectedPosition* weapon = frame ? frame->getDirectedPosition(0) : nullptr) {
        processor->setCheckFramePoint({static_cast<float>(weapon->x), static_cast<float>(weapon->y)});
    }
    if (m_checkFrameControls.empty()) return;
    // The processor must take its reference before pop_front drops this one, or the step could be
    // destroyed in between.
    processor->addPendingControl(m_checkFrameControls.front());
    m_checkFrameControls.pop_front();
}

void TAVAniControlSetAni::releaseAllCheckFrameControls() {
    while (!m_checkFrameControls.empty()) releaseCheckFrameControl();
}

void TAVAniControlSetAni::addFields(RecordText& text) const {
    TAVFighterControl::addFields(text);
    text.add("m_animationID", m_animationID)
        .add("m_needCheckFrame", m_needCheckFrame)
        .add("m_aniType", m_aniType);
}

std::string TAVAniControlSetAni::toString(int indent) {
    std::string text = TAVFighterControl::toString(indent);
    // Steps that have been released are no longer listed here.
    for (TAVAniControl* control : m_checkFrameControls) text += "\n" + control->toString(indent + 1);
    return text;
}
