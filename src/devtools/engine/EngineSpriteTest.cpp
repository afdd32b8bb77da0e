/*
 * Draws one picture three times at the same place, tinted red, green and blue. An opacity of 200
 * out of 255 lets the lower sprites shine through the upper ones.
 */
#include "devtools/engine/EngineSpriteTest.h"

#include "engine/util/VisibleRect.h"
#include "platform/engine/draw/Sprite.h"

EngineSpriteTest::EngineSpriteTest() {
    constexpr engine::Color3 kTints[] = {{255, 100, 100}, {100, 255, 100}, {100, 100, 255}};
    constexpr engine::Point kUpwards{0, 100};
    constexpr uint8_t kOpacity = 200;
    for (const engine::Color3& tint : kTints) {
        engine::Sprite* sprite = engine::Sprite::create("test/Map-pngtest.png");
        // All three use the same file, so if it is missing there is no point in going on.
        if (!sprite) return;
        sprite->setPosition(VisibleRect::center() + kUpwards);
        sprite->setColor(tint);
        sprite->setOpacity(kOpacity);
        addChild(sprite);
    }
}
