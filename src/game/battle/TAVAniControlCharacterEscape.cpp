/*
 * Moves a fighter off the nearer side of the screen and ends on arrival.
 */
#include "game/battle/TAVAniControlCharacterEscape.h"

#include "engine/sprite/QVSprite.h"
#include "game/battle/TAVAniControlConfig.h"

TAVAniControlCharacterEscape* TAVAniControlCharacterEscape::create(int8_t position, Turning turning) {
    return engine::autoreleased(new TAVAniControlCharacterEscape(position, turning));
}

TAVAniControlCharacterEscape* TAVAniControlCharacterEscape::create(CBattleModel* fighter) {
    return engine::autoreleased(new TAVAniControlCharacterEscape(fighter));
}

void TAVAniControlCharacterEscape::init() {
    if (!getPlace()) return setEnd();
    // A copy, because the offset is written into it and the shared place must stay as it is.
    engine::Point target = *getPlace();
    offsetPositionToOutOfScreen(target.x, target.y);
    if (!moveTo(target, TAVAniControlConfig::sEscapeDuration)) return setEnd();
    // Only after moveTo has succeeded.
    if (m_turning == TurnsRound) getSprite()->setMirrorX(!getSprite()->isMirroredX());
}

void TAVAniControlCharacterEscape::update(float seconds) {
    TAVFighterControl::update(seconds);
    // The base update may have ended the step through init; a second setEnd would run end() again.
    if (!isEnded() && hasArrived()) setEnd();
}
