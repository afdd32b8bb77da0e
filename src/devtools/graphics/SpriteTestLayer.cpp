/*
 * Puts one animated sprite on a grey ground, with menu items to step through its animations.
 */
#include "devtools/graphics/SpriteTestLayer.h"

#include "engine/sprite/QVSprite.h"
#include "engine/util/QVDrawUtil.h"
#include "engine/util/VisibleRect.h"
#include "game/TAVSetup.h"
#include "game/data/style/CStyle.h"
#include "platform/engine/tree/ColorLayer.h"

SpriteTestLayer* SpriteTestLayer::create() {
    return engine::createWithInit<SpriteTestLayer>();
}

SpriteTestLayer::SpriteTestLayer() {
    // Below the -1 of the world node in SpriteStage, or the grey layer could hide the sprite.
    constexpr int kBehindTheSprite = -2;
    TAVSetup::setupResReader();
    addChild(engine::ColorLayer::create(CStyle::GRAY, 480, 800), kBehindTheSprite);

    QVSprite* sprite = QVSprite::create();
    sprite->initWithFile("ani/sp_19.ani");
    sprite->setCurrentAnimationIndex(0);
    sprite->setState(QVSprite::State::Playing);
    addSprite(sprite, {240, 400});

    const float middle = VisibleRect::center().x;
    addControl("Previous", {middle - 100, 200}, [this] { showPreviousAnimation(); });
    addControl("Next", {middle + 100, 200}, [this] { showNextAnimation(); });
}

void SpriteTestLayer::draw() {
    constexpr float kHalfWorldCross = 320;
    SpriteStage::draw();
    // Marks the world's origin, in the line width and colour that SpriteStage::draw() has set.
    QVDrawUtil::drawCross(0, 0, kHalfWorldCross);
}
