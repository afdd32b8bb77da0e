/*
 * Shows one picture four times near the corners, each copy with one change at most, in front of a
 * large nine-slice sprite. The large sprite is added first and the labelled copies after it, so
 * they are drawn on top.
 */
#include "devtools/graphics/ImageTest.h"

#include "engine/util/VisibleRect.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/draw/NineSliceSprite.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/draw/SpriteFrame.h"
#include "platform/engine/draw/TextureCache.h"
#include "platform/engine/text/Label.h"

using engine::log;

namespace {

constexpr const char* kPicture = "test/boa15_s.png";

}  // namespace

ImageTest::ImageTest() {
    const engine::Texture* picture = engine::TextureCache::instance()->load(kPicture);
    addStretchedSprite();
    // The places below are worked out from the picture's size, so without it only the stretched
    // sprite is left.
    if (!picture) return;
    // On a screen 480 wide, a picture 100 wide puts the copies at 100 and 380.
    const float left = picture->size().width, right = VisibleRect::width() - left;
    const float bottom = picture->size().height, top = VisibleRect::height() - bottom;
    addSprite("Normal", {left, bottom});
    addSprite("Scaled 50%", {right, bottom})->setScale(0.5F);
    addSprite("Color", {right, top})->setColor({50, 255, 160});
    addSprite("Rotate", {left, top})->setRotation(88);
}

engine::Sprite* ImageTest::addSprite(const std::string& name, const engine::Point& position) {
    engine::Sprite* sprite = engine::Sprite::create(kPicture);
    sprite->setPosition(position);
    addChild(sprite);
    engine::Label* label = createMenuLabel(name);
    label->setPosition(position);
    // A child of the scene, not of the sprite, so scale, tint and rotation don't touch the text.
    addChild(label);
    return sprite;
}

/// Behind the others, since it fills most of the screen.
void ImageTest::addStretchedSprite() {
    constexpr float kInset = 30;
    log("Create sprite");
    auto* sprite = engine::autoreleased(new engine::NineSliceSprite);
    log("Create spriteFrame");
    engine::Texture* texture = engine::TextureCache::instance()->load("test/testUI/button1.png");
    if (!texture) return log("spriteFrame is NULL");
    log("Setting the sprite");
    sprite->setPosition(VisibleRect::center());
    log("Setting the sprite scale");
    sprite->setScaleY(4);
    log("Setting the spriteFrame");
    sprite->setFrame(engine::SpriteFrame::create(texture, {0, 0, 388, 157}));
    log("Setting the spritInset");
    // With 30 off each edge of the 388 by 157 frame, the middle part is 328 by 97.
    sprite->setInsets(kInset, kInset, kInset, kInset);
    log("Try to addChild to layer");
    addChild(sprite);
}
