/*
 * Checks grey and highlighted pictures by drawing them and reading back a pixel, and the fraction
 * a gauge gets from a value and its maximum. The fixture writes a picture of a single colour into
 * a temporary package root; colorOf() then puts a sprite on a fresh scene, at the very point it
 * samples.
 */
#include "game/view/widget/Pictures.h"

#include <gmock/gmock.h>

#include "game/view/widget/TAVBar.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/draw/Image.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"
#include "tests/support/TemporaryFolder.h"

using engine::Color4;
using engine::Sprite;
using engine::TestDriver;

namespace {

/// The screen is covered by this sprite, and asked for its colour.
Color4 colorOf(Sprite* sprite) {
    engine::Scene* scene = engine::Scene::create();
    sprite->setPosition(240, 400);
    scene->addChild(sprite);
    engine::Director::instance()->replaceScene(scene);
    TestDriver::frames(2);
    return TestDriver::colorAt(240, 400);
}

class PicturesTest : public testing::Test {
protected:
    PicturesTest() {
        TestDriver::start();
        engine::Files::setPackageRoot(folder.path());
        // colorOf() replaces the running scene, so there has to be one first.
        engine::Director::instance()->runFirstScene(engine::Scene::create());
        TestDriver::frame();

        engine::Image image(8, 8);
        for (int i = 0; i < 8 * 8; ++i) {
            const uint8_t color[] = {200, 100, 50, 255};
            std::copy_n(color, 4, image.pixels() + i * 4);
        }
        image.savePng(folder.path() + "/apple.png");
    }
    // The root is set back in the body, because the folder member is destroyed only after it.
    ~PicturesTest() override { engine::Files::setPackageRoot("."); }

    TemporaryFolder folder;
};

}  // namespace

TEST_F(PicturesTest, TurnGreyAndLeaveTheColouredOneAlone) {
    EXPECT_EQ(colorOf(Pictures::createGraySprite("apple.png")), Color4(90, 90, 90));
    // Loaded between two grey ones, the plain sprite must keep its colours: making a grey picture
    // may not spoil the coloured one for those who load it later.
    EXPECT_EQ(colorOf(Sprite::create("apple.png")), Color4(200, 100, 50));
    EXPECT_EQ(colorOf(Pictures::createGraySprite("apple.png")), Color4(90, 90, 90));
    // A picture that can't be found gives null, not an empty sprite.
    EXPECT_EQ(Pictures::createGraySprite("pear.png"), nullptr);
}

TEST_F(PicturesTest, ChangeWhatASpriteShowsWhereverItStands) {
    const engine::Ref<Sprite> sprite = Sprite::create("apple.png");
    sprite->setPosition(300, 500);
    sprite->setScale(0.5f);
    EXPECT_EQ(colorOf(Pictures::graylightWithSprite(sprite, false)), Color4(95, 95, 95));
    // Lit up, each channel gains 50: 200, 100, 50 become 250, 150, 100.
    EXPECT_EQ(colorOf(Pictures::graylightWithSprite(sprite, true)), Color4(250, 150, 100));
    // colorOf() moves the sprite it is given to (240, 400), so the original still standing here
    // shows that the results were other sprites.
    EXPECT_EQ(sprite->position(), engine::Point(300, 500));
    EXPECT_TRUE(Pictures::graylightWithSprite(Sprite::create(), true)) << "without a picture, an empty one";
}

TEST_F(PicturesTest, FillGaugesUpToTheirMaximum) {
    TAVBar* bar = Pictures::addBar(nullptr, TAVBar::MP, 0.8f, {});
    // A maximum of 0 counts as full, so nothing is divided by it, and 12 of 10 is held at 1.
    const std::tuple<int, int, float> cases[] = {{5, 10, 0.5f}, {50, 0, 1}, {12, 10, 1}, {0, 10, 0}};
    for (const auto& [value, maximum, fraction] : cases) {
        Pictures::setBarValue(bar, value, maximum);
        EXPECT_FLOAT_EQ(bar->getBarPercent(), fraction) << value << " of " << maximum;
    }
}
