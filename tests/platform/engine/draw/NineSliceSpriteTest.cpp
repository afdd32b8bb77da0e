/*
 * Stretches a 3 x 3 picture and samples the pixels on both sides of each seam. Each texel has a
 * known colour, so a corner that grew or an edge that shifted by one pixel shows at once. The size
 * comes from the picture until it is set, and drawing happens on visit.
 */
#include "platform/engine/draw/NineSliceSprite.h"

#include <GLES2/gl2.h>

#include "platform/engine/draw/SpriteFrame.h"
#include "tests/platform/engine/draw/FrameTest.h"

using namespace engine;

namespace {

class NineSliceSpriteTest : public FrameTest {
protected:
    /// 3 x 3 pixels: red corners, green edges, a blue middle, a white top left.
    static Ref<Texture> frame() {
        const Ref<Texture> texture =
            Texture::create(picture({{kWhite, kGreen, kRed}, {kGreen, kBlue, kGreen}, {kRed, kGreen, kRed}}));
        glBindTexture(GL_TEXTURE_2D, texture->glName());
        for (const unsigned filter : {GL_TEXTURE_MIN_FILTER, GL_TEXTURE_MAG_FILTER})
            glTexParameteri(GL_TEXTURE_2D, filter, GL_NEAREST);  // no mixtures at the seams
        return texture;
    }
};

}  // namespace

TEST_F(NineSliceSpriteTest, StretchesEdgesAndMiddleButNoCorner) {
    NineSliceSprite* sprite = NineSliceSprite::create(frame());
    EXPECT_EQ(sprite->preferredSize(), Size(3, 3));
    sprite->setPreferredSize({40, 20});
    sprite->setPosition(100, 100);
    sprite->visit();
    // 40 x 20 around (100, 100) covers columns 80 to 119 and rows 90 to 109. White may fill only
    // the corner pixel (80, 109); one step right or down the stretched edge begins.
    EXPECT_EQ(at(80, 109), kWhite);
    EXPECT_EQ(at(81, 109), kGreen);
    EXPECT_EQ(at(118, 90), kGreen);
    EXPECT_EQ(at(119, 90), kRed);
    EXPECT_EQ(at(80, 108), kGreen);
    EXPECT_EQ(at(81, 108), kBlue);
    EXPECT_EQ(at(118, 91), kBlue);
}

TEST_F(NineSliceSpriteTest, TakesInsetsAndAnotherFrame) {
    NineSliceSprite* sprite = NineSliceSprite::create(plain(kRed, 50, 50));
    // The part counts from the top left, so it holds the two upper rows: white, green, red over
    // green, blue, green.
    sprite->setFrame(SpriteFrame::create(frame(), {0, 0, 3, 2}));
    // Null leaves the frame in place, as the size of 3 x 2 below shows.
    sprite->setFrame(nullptr);
    EXPECT_EQ(sprite->preferredSize(), Size(3, 2)) << "follows the picture until set";
    sprite->setInsets(1, 1, 0, 0);
    sprite->setAnchor({0, 0});
    sprite->setContentSize({21, 11});
    sprite->visit();
    // Of 21 x 11 the insets keep one column at the left and one row at the top, leaving 20 x 10 to
    // stretch.
    EXPECT_EQ(at(0, 10), kWhite);
    EXPECT_EQ(at(0, 9), kGreen);
    EXPECT_EQ(at(1, 0), kBlue);
    EXPECT_EQ(at(20, 0), kGreen);
    EXPECT_EQ(at(20, 10), kRed);
}
