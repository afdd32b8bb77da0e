/*
 * Draws a title with an icon inside a button and samples single pixels on both sides of the edges.
 * The button is 100 x 40 and centred on (200, 300), so it covers x 150 to 249 and y 280 to 319.
 * The red icon of 20 x 30 fills x 160 to 179 and y 285 to 314. A title set on the button must
 * reach the label it was built with.
 */
#include "engine/gui/QVIconLabelTTF.h"

#include "platform/engine/control/Button.h"
#include "tests/platform/engine/draw/FrameTest.h"

using namespace engine;

namespace {

class IconLabelTest : public FrameTest {};

}  // namespace

TEST_F(IconLabelTest, StandsInTheMiddleOfItsButton) {
    const Ref<QVIconLabelTTF> title = adopt(new QVIconLabelTTF);
    ASSERT_TRUE(title->initWithString("字", kGameFont, 20, HAlign::Left, plain(kRed, 20, 30), kBlue,
                                      {0.5f, 0.5f}, 50, {100, 40}));
    Button* button = Button::create(title, nullptr);
    EXPECT_EQ(button->contentSize(), Size(100, 40));
    button->setPosition(200, 300);
    button->visit();

    const struct {
        Point place;
        Color4 expected;
    } cases[] = {
        {{149, 300}, kBlack}, {{150, 300}, kBlue}, {{160, 285}, kRed},  {{179, 314}, kRed},
        {{160, 284}, kBlue},  {{180, 300}, kBlue}, {{249, 319}, kBlue}, {{250, 300}, kBlack},
    };
    for (const auto& [place, expected] : cases) {
        EXPECT_EQ(at(place.x, place.y), expected) << place.x << ", " << place.y;
    }

    const Node* text = title->children().at(0);
    EXPECT_EQ(text->boundingBox(), Rect(40, 0, 60, 40)) << "beside the icon";
    button->setTitle("石");
    EXPECT_EQ(title->getString(), "石");
}
