/*
 * Holds up the steps behind it until the sprite of a fighter shows the wanted animation.
 */
#include "game/battle/TAVAniControlWaitUntilAnimation.h"

#include "engine/sprite/QVSprite.h"

TAVAniControlWaitUntilAnimation* TAVAniControlWaitUntilAnimation::create(int8_t position, int animationID) {
    return engine::autoreleased(new TAVAniControlWaitUntilAnimation(position, animationID));
}

void TAVAniControlWaitUntilAnimation::update(float seconds) {
    TAVFighterControl::update(seconds);
    if (isEnded()) return;
    m_secondsLeft -= seconds;
    const QVSprite* sprite = getSprite();
    const bool isPlayed = sprite && sprite->getCurrentAnimationID() == m_animationID;
    // A missing sprite or a negative animation ends the wait at the first update, as neither could
    // ever match.
    if (!sprite || m_animationID < 0 || isPlayed || m_secondsLeft <= 0) setEnd();
}
