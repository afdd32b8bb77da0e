/*
 * Hides the fighter's sprite and puts a fallen figure in its place, which the fighter then keeps
 * as his dead sprite.
 */
#include "game/battle/TAVAniControlShowDead.h"

#include "engine/sprite/QVSprite.h"
#include "engine/util/QVLogger.h"

void TAVAniControlShowDead::play() {
    if (!m_fighter) {
        return QVLogger::error("[Error]TAVAniControlShowDead::init, failed to get battle model:%i", m_actor);
    }
    // A second call must not lay down another body.
    if (m_fighter->getDeadSprite()) return;
    if (getSprite()) getSprite()->setVisible(false);
    QVSprite* fallen = getPlace() ? addToStage("ani/sp_8.ani", *getPlace(), m_actor) : nullptr;
    if (!fallen) return;
    fallen->setCurrentAnimationIndex(0);
    fallen->setLoopLimit(1);
    m_fighter->setDeadSprite(fallen);
}
