/*
 * Each press of the menu item dresses an icon in default clothes, makes a mount sprite from it and
 * plays its animation at a fixed place, the same for each sprite.
 */
#include "devtools/graphics/MountSpriteTest.h"

#include "game/data/player/QVIcon.h"
#include "game/world/figure/MountSprite.h"

MountSpriteTest::MountSpriteTest() {
    createDisplayLayer();
    createTestMenu({{"createMountSprite", [this] { createMountSprite(); }}});
}

void MountSpriteTest::createMountSprite() {
    constexpr int kMount = 1, kMale = 0, kWaits = 0;
    QVIcon clothes;
    QVPlayerSprite::setIconToDefault(clothes, kMale);
    MountSprite* sprite = MountSprite::createMountSpriteByPlayerIcon(kMount, clothes);
    if (!sprite) return;
    sprite->setCurrentAnimationID(kWaits);
    sprite->setState(QVSprite::State::Playing);
    sprite->setPosition({240, 400});
    addChild(sprite);
}
