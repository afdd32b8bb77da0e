/*
 * Holds one figure as a child node and exchanges it whenever another character is set. The setters
 * only choose how to build the sprite; `show` removes the old one and applies the stored type to
 * the new one. The position is set only in `show`, so the type has to be chosen before the
 * character.
 */
#include "game/world/figure/QVSpriteImageView.h"

#include <cmath>

#include "game/data/player/QVIcon.h"
#include "game/world/figure/MountSprite.h"
#include "game/world/figure/QVPlayerSprite.h"

namespace {

struct Look {
    QVSprite::IconType iconType;
    float offset;  // in both directions: half the icon's size
};

Look lookOf(QVSpriteImageView::Type type) {
    switch (type) {
        case QVSpriteImageView::SMALL_ICON:
            return {QVSprite::IconType::FirstFrameToo, -16};
        case QVSpriteImageView::SMALL_ICON_TOO:
            return {QVSprite::IconType::FirstFrame, -16};
        case QVSpriteImageView::ICON:
            return {QVSprite::IconType::SecondFrame, -32};
        default:
            return {QVSprite::IconType::None, 0};
    }
}

}  // namespace

QVSpriteImageView* QVSpriteImageView::create() {
    return engine::createWithInit<QVSpriteImageView>();
}

QVSpriteImageView::QVSpriteImageView() {
    m_sprite = QVPlayerSprite::create();
    addChild(m_sprite);
}

void QVSpriteImageView::setSpriteType(Type type) {
    m_type = type;
    if (m_sprite) m_sprite->setIconType(lookOf(type).iconType);
}

void QVSpriteImageView::setWithIcon(const QVIcon& icon) {
    const int mount = icon.get(QVIcon::Mount);
    show(mount > 0 ? MountSprite::createMountSpriteByPlayerIcon(mount, icon)
                   : QVPlayerSprite::createPlayerSprite(icon, false));
}

void QVSpriteImageView::setWithIconID(int iconId) {
    show(QVPlayerSprite::createPlayerSpriteByNPCIconID(iconId));
}

void QVSpriteImageView::setWithNPCID(int npcId) {
    show(QVPlayerSprite::createPlayerSpriteByNPCID(npcId));
}

void QVSpriteImageView::show(QVPlayerSprite* sprite) {
    if (m_sprite) m_sprite->removeFromParent();
    // Stored before the null check, so that after a failed build the view no longer refers to the
    // removed figure.
    m_sprite = sprite;
    if (!sprite) return;
    const auto [iconType, offset] = lookOf(m_type);
    sprite->setIconType(iconType);
    sprite->setPosition(offset, offset);
    addChild(sprite);
}

void QVSpriteImageView::setFlipX(bool flipped) {
    // Taking the absolute value first makes repeated calls harmless and keeps the size: 1.5
    // becomes -1.5 and stays so when flipped again.
    setScaleX(flipped ? -std::abs(scaleX()) : std::abs(scaleX()));
}
