/*
 * Shows tiny pictures through Sprite and reads single pixels to check place, orientation, part,
 * size and tint. Properties are set first and take effect on the next visit. Several tests visit a
 * sprite again without clearing the frame, which works because the opaque picture covers its
 * former self.
 */
#include "platform/engine/draw/Sprite.h"

#include "tests/platform/engine/draw/FrameTest.h"

using namespace engine;

namespace {

class SpriteTest : public FrameTest {
protected:
    static Ref<Texture> fourColors() { return Texture::create(picture({{kRed, kGreen}, {kBlue, kWhite}})); }

    /// Around (100, 100): top left, top right, bottom left, bottom right.
    static std::vector<Color4> corners() { return {at(99, 100), at(100, 100), at(99, 99), at(100, 99)}; }
};

}  // namespace

TEST_F(SpriteTest, ShowsItsPictureUprightAroundItsPosition) {
    Sprite* sprite = Sprite::create(fourColors());
    sprite->setPosition(100, 100);
    sprite->visit();
    // The anchor is the middle, so 2 x 2 pixels cover 99 and 100 in both directions.
    EXPECT_EQ(corners(), (std::vector{kRed, kGreen, kBlue, kWhite}));
    EXPECT_EQ(at(101, 99), kBlack);
    EXPECT_EQ(at(100, 101), kBlack);
}

TEST_F(SpriteTest, MirrorsThePictureInItsPlace) {
    Sprite* sprite = Sprite::create(fourColors());
    sprite->setPosition(100, 100);
    sprite->setFlipX(true);
    sprite->visit();
    EXPECT_EQ(corners(), (std::vector{kGreen, kRed, kWhite, kBlue}));
    sprite->setFlipY(true);
    sprite->visit();
    EXPECT_EQ(corners(), (std::vector{kWhite, kBlue, kGreen, kRed}));
    // Half a turn undoes both flips together, which brings back the first order.
    sprite->setRotation(180);
    sprite->visit();
    EXPECT_EQ(corners(), (std::vector{kRed, kGreen, kBlue, kWhite}));
}

TEST_F(SpriteTest, ShowsAPartCountedFromTheTopLeft) {
    // Column 1, row 0, one wide and two high: green above white.
    Sprite* sprite = Sprite::create(fourColors(), {1, 0, 1, 2});
    sprite->setAnchor({0, 0});
    sprite->setPosition(100, 100);
    sprite->visit();
    EXPECT_EQ(at(100, 101), kGreen);
    EXPECT_EQ(at(100, 100), kWhite);
    EXPECT_EQ(at(101, 100), kBlack);
}

TEST_F(SpriteTest, DrawsThePictureInItsOwnSizeWhateverTheContentSizeSays) {
    Sprite* sprite = Sprite::create(plain(kRed));
    sprite->setAnchor({0, 0});
    sprite->setContentSize({30, 30});
    sprite->setScale(2);
    sprite->visit();
    // Ten pixels at scale 2 end at column 19. The content size of 30 would have reached 59.
    EXPECT_EQ(at(19, 19), kRed);
    EXPECT_EQ(at(20, 19), kBlack);
    sprite->setTexture(plain(kBlue, 5, 5));
    // A new texture brings its own size and replaces the 30 x 30 set by hand.
    EXPECT_EQ(sprite->contentSize(), Size(5, 5));
}

TEST_F(SpriteTest, TintsAndFadesWithoutTouchingItsChildren) {
    Sprite* sprite = Sprite::create(plain(kWhite));
    sprite->setAnchor({0, 0});
    sprite->setColor({255, 0, 0});
    sprite->setOpacity(128);
    Sprite* child = Sprite::create(plain(kWhite, 2, 2));
    child->setPosition(5, 5);
    sprite->addChild(child);
    sprite->visit();
    // White tinted red at opacity 128 over black gives 255 * 128 / 255 = 128.
    EXPECT_EQ(at(0, 0), Color4(128, 0, 0)) << "the frame itself stays opaque";
    // The child covers columns and rows 4 and 5; had it inherited the tint, it would be dark red
    // here.
    EXPECT_EQ(at(5, 5), kWhite);
}

TEST_F(SpriteTest, IsEmptyUntilItGetsAPicture) {
    Sprite* sprite = Sprite::create();
    EXPECT_EQ(sprite->contentSize(), Size());
    sprite->visit();
    // Without a picture a visit issues no command at all, rather than an invisible one.
    EXPECT_EQ(Renderer::instance()->commandsDrawn(), 0);
    sprite->setTexture(plain(kRed));
    sprite->visit();
    EXPECT_EQ(at(0, 0), kRed);
}
