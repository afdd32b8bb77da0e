/*
 * Puts a fighter's sprite on the stage and hands it to the fighter's model. play makes the sprite
 * first, then replaces the old ones, places the new one and adds the catch sign. It also runs in a
 * skipped round, because the step can't be skipped.
 */
#include "game/battle/TAVAniControlAddCharacter.h"

#include "engine/util/QVLogger.h"
#include "game/battle/TAVAniControlProcessor.h"
#include "game/battle/TAVBattle.h"
#include "game/world/figure/QVPlayerSprite.h"
#include "platform/engine/draw/Sprite.h"

TAVAniControlAddCharacter* TAVAniControlAddCharacter::create(int8_t position, bool fromOffScreen) {
    return engine::autoreleased(new TAVAniControlAddCharacter(position, fromOffScreen));
}

TAVAniControlAddCharacter::TAVAniControlAddCharacter(int8_t position, bool fromOffScreen)
    : TAVInstantControl(position), m_fromOffScreen(fromOffScreen) {}

void TAVAniControlAddCharacter::play() {
    QVSprite* sprite = createSprite();
    // Also covers a missing fighter, for which createSprite returns null, so m_fighter can be used
    // below.
    if (!sprite) {
        return QVLogger::error(
            "[Error]TAVAniControlAddCharacter::init, Failed to create sprite for position:%i", m_actor);
    }
    // Checked before removeSprites, so that without a stage the fighter keeps the sprites it has.
    engine::Node* stage = TAVAniControlProcessor::instance()->getCharacterNode();
    if (!stage) return;
    m_fighter->removeSprites();
    m_fighter->setBattleSprite(sprite);

    float x = 0, y = 0;
    getScreenPosition(m_actor, x, y);
    // In a skipped round the fighter is put straight at its place, not beyond the edge.
    if (m_fromOffScreen && !TAVBattle::instance()->getIsSkipAnimation()) offsetPositionToOutOfScreen(x, y);
    sprite->setPosition(x, y);
    sprite->setCurrentAnimationIndex(0);
    sprite->setMirrorX(isOnSide1());
    stage->addChild(sprite, m_actor);
    addCatchSign(*sprite);
}

QVSprite* TAVAniControlAddCharacter::createSprite() const {
    if (!m_fighter) return nullptr;
    if (!m_fighter->isPerson()) {
        return QVPlayerSprite::createPlayerSpriteByNPCIconID(m_fighter->getSpriteID());
    }
    constexpr bool kIsInBattle = true;
    const QVIcon* icon = m_fighter->getIcon();
    // A person without an icon gets the look of a default QVIcon.
    return QVPlayerSprite::createPlayerSprite(icon ? *icon : QVIcon(), kIsInBattle);
}

/// The sign is hidden until TAVBattle::showCatchPetSign.
void TAVAniControlAddCharacter::addCatchSign(QVSprite& sprite) const {
    constexpr float kHeight = 40;
    // Only living fighters of the other side get a sign.
    if (TAVBattle::instance()->getMySide() == TAVBattle::getSide(m_actor) || m_fighter->isDead()) return;
    auto* sign =
        engine::Sprite::create(m_fighter->canCatch() ? "game/gui/panelResources/battle/sign_canCatch.png"
                                                     : "game/gui/panelResources/battle/sign_canNotCatch.png");
    if (!sign) return;
    sign->setVisible(false);
    sign->setY(kHeight);
    // As a child of the sprite, the sign moves along with the fighter; its height counts from the
    // sprite.
    sprite.addChild(sign);
    m_fighter->setCatchPetSign(sign);
}
