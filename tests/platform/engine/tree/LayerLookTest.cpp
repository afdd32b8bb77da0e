/*
 * Draws single layers without a running scene and reads back pixels to check colour, opacity,
 * scale and gradient. A test calls visit() on the layer and then looks at points with at(), where
 * y runs upwards. Later visits paint over earlier ones within a test, so a change shows only where
 * the new picture covers the old.
 */
#include "platform/engine/draw/Draw.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/tree/ColorLayer.h"
#include "platform/engine/tree/GradientLayer.h"
#include "tests/platform/engine/draw/FrameTest.h"

using namespace engine;

namespace {

class LayerLookTest : public FrameTest {
protected:
    static ColorLayer* box(const Color4& color, float x, float y, float width, float height) {
        ColorLayer* layer = ColorLayer::create(color, width, height);
        layer->setPosition(x, y);
        return layer;
    }
};

}  // namespace

TEST_F(LayerLookTest, AClearLayerStillShowsItsChildren) {
    ColorLayer* parent = box(kRed, 0, 0, 100, 100);
    // The child covers 10 to 19 both ways, so (15, 15) lies in it and (50, 50) in the parent
    // alone. Neither the opacity nor the colour of the parent may pass down to it.
    parent->addChild(box(kGreen, 10, 10, 10, 10));
    parent->setOpacity(0);
    parent->setColor({0, 0, 0});
    parent->visit();
    EXPECT_EQ(at(15, 15), kGreen);
    EXPECT_EQ(at(50, 50), kBlack);
}

TEST_F(LayerLookTest, ALayerIsClearUntilItHasAColor) {
    const Ref<ColorLayer> layer = adopt(new ColorLayer);
    layer->visit();
    EXPECT_EQ(at(50, 50), kBlack);
    layer->setFill(kGreen);
    layer->visit();
    EXPECT_EQ(at(50, 50), kGreen);
}

TEST_F(LayerLookTest, APopupGrowsFromItsCentre) {
    ColorLayer* popup = box(kRed, 100, 200, 80, 40);
    // The anchor moves the fixed point of scaling to the centre (140, 220), while the position
    // remains the lower left corner. At scale 0.5 the box of 80 by 40 shrinks to 40 by 20 and
    // fills x 120 to 159 and y 210 to 229.
    popup->setAnchor({0.5f, 0.5f});
    popup->setScale(0);
    popup->visit();
    EXPECT_EQ(at(140, 220), kBlack);
    popup->setScale(0.5f);
    popup->visit();
    EXPECT_EQ(at(120, 210), kRed);
    EXPECT_EQ(at(159, 229), kRed);
    EXPECT_EQ(at(119, 220), kBlack);
    EXPECT_EQ(at(160, 220), kBlack);
    popup->setScale(1);
    popup->visit();
    EXPECT_EQ(at(100, 200), kRed);
    EXPECT_EQ(at(179, 239), kRed);
    EXPECT_EQ(popup->boundingBox(), Rect(100, 200, 80, 40));
}

TEST_F(LayerLookTest, AGradientRunsFromTopToBottomOrAsTold) {
    GradientLayer* layer = GradientLayer::create(kRed, kBlue);
    EXPECT_EQ(layer->contentSize(), Size(480, 800));
    layer->setContentSize({100, 100});
    layer->visit();
    EXPECT_GT(at(50, 99).r, 250);
    EXPECT_GT(at(50, 0).b, 250);
    EXPECT_NEAR(at(50, 50).r, 127, 3);

    // The direction points from the first colour to the second: red at the lower left, blue at the
    // upper right. The other two corners lie halfway, hence about 127.
    layer->setDirection({1, 1});
    layer->visit();
    EXPECT_GT(at(0, 0).r, 250);
    EXPECT_GT(at(99, 99).b, 250);
    EXPECT_NEAR(at(99, 0).r, 127, 3);
    EXPECT_NEAR(at(0, 99).b, 127, 3);

    // Clears the gradient drawn above; otherwise its blue would still be at (99, 99) after a visit
    // that draws nothing visible.
    Renderer::instance()->beginFrame();
    layer->setOpacity(0);
    layer->visit();
    EXPECT_EQ(at(99, 99), kBlack) << "both colours fade";
}
