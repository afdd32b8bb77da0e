#include "game/battle/TAVAniControlResurrect.h"

#include "engine/sprite/QVSprite.h"
#include "game/battle/TAVAniControlAddCharacter.h"

void TAVAniControlResurrect::play() {
    if (!m_fighter) return;
    m_fighter->removeDeadSprite();
    if (QVSprite* sprite = getSprite()) return sprite->setVisible(true);
    TAVAniControlAddCharacter::create(m_actor)->init();  // it was down when the battle began
}
