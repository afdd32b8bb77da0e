#include "game/battle/TAVAniControlResurrect.h"

#include "engine/sprite/QVSprite.h"
#include "game/battle/TAVAniControlAddCharacter.h"

void TAVAniControlResurrect::play() {
    if (!m_fighter) return;
    m_fighter->removeDeadSprite();
    if (QVSprite* sprite = getSprite()) return sprite->setVisible(true);
    // The fighter was dead when the battle began, so he has no sprite yet
    TAVAniControlAddCharacter::create(m_actor)->init();
}
