#include "platform/engine/draw/Sprite.h"

#include "tests/platform/engine/draw/FrameTest.h"

using namespace engine;

class SpriteTest : public FrameTest {};

TEST_F(SpriteTest, ShowsItsPictureUprightAroundItsPosition) {
    const Ref<Texture> texture = Texture::create(picture({{kRed, kGreen}, {kBlue, kWhite}}));
    texture->setParameters(9728, 9728, 33071, 33071);  // nearest, clamped
    Sprite* sprite = Sprite::create(texture);
    sprite->setPosition(100, 200);
    sprite->visit();

    EXPECT_EQ(at(99, 200), kRed);
    EXPECT_EQ(at(100, 200), kGreen);
    EXPECT_EQ(at(99, 199), kBlue);
    EXPECT_EQ(at(100, 199), kWhite);
    EXPECT_EQ(at(101, 199), kBlack);
    EXPECT_EQ(at(100, 201), kBlack);
}
