/*
 * Checks how buttons are made, which states they accept, and how a touch finds them. The tests
 * build a small tree in the scene, draw a frame and then tap or ask Touches directly. The state
 * set through Buttons decides whether a tap reaches the handler, and the kinds of the nodes above
 * a button decide whether the search gets to it.
 */
#include "game/view/widget/Buttons.h"

#include <gmock/gmock.h>

#include "game/view/widget/Texts.h"
#include "game/view/widget/Touches.h"
#include "platform/engine/draw/NineSliceSprite.h"
#include "platform/engine/input/Touch.h"
#include "platform/engine/tree/Layer.h"
#include "tests/support/ViewTest.h"

using engine::Button;
using engine::ControlState;
using engine::TestDriver;

namespace {

class ButtonsTest : public ViewTest {
protected:
    ButtonsTest() : ViewTest(engine::Window::Kind::NoGl) {}
};

}  // namespace

TEST_F(ButtonsTest, HaveThePicturesOfTheirType) {
    // The types are given as numbers, so that 9 can be tried as well; it gets the same picture as
    // 2.
    const std::pair<int, const char*> cases[] = {{0, "but_conversations1.png"},
                                                 {1, "but_conversations_invalid1.png"},
                                                 {2, "but_1_1.png"},
                                                 {3, "but_4_1.png"},
                                                 {4, "but_2_1.png"},
                                                 {5, "but_list6_a_1.png"},
                                                 {9, "but_1_1.png"}};
    for (const auto& [type, picture] : cases) {
        std::string normal, pressed;
        Buttons::getButtonImages(static_cast<TAVButtonType>(type), normal, pressed);
        EXPECT_THAT(normal, testing::EndsWith(picture));
        EXPECT_TRUE(engine::Files::exists(normal) && engine::Files::exists(pressed)) << normal;
    }
    EXPECT_EQ(Texts::getFontSize(static_cast<TAVTextSize>(7)), 25);
}

TEST_F(ButtonsTest, AnswerInTheStatesThatAllowIt) {
    int pressed = 0;
    Button* button =
        Buttons::createButton("使用", TAVTextSize::Large, {140, 50}, scene, [&](auto*, auto) { ++pressed; });
    button->setPosition(240, 400);
    scene->addChild(button);
    TestDriver::frame();
    TestDriver::tap(button);
    EXPECT_EQ(pressed, 1);

    Buttons::setButtonState(button, ControlState::Disabled);
    // Highlighting must not wake a disabled button: the state stays, and the tap below leaves the
    // count at 1.
    Buttons::setButtonState(button, ControlState::Highlighted);
    EXPECT_EQ(button->state(), ControlState::Disabled);
    TestDriver::tap(button);
    EXPECT_EQ(pressed, 1);

    // Selecting, unlike highlighting, does bring a disabled button back to life.
    Buttons::setButtonState(button, ControlState::Selected);
    EXPECT_EQ(button->state(), ControlState::Selected);
    EXPECT_TRUE(button->isEnabled());
    Buttons::setButtonState(button, ControlState::Normal);
    EXPECT_EQ(button->state(), ControlState::Normal);

    Buttons::setButtonToGray(button);
    EXPECT_EQ(button->background()->color(), engine::Color3(50, 50, 50));
    // Gray covers the title in the selected state too, and setButtonToNormal() has to undo that as
    // well as the rest.
    EXPECT_EQ(button->titleColor(ControlState::Selected), engine::Color3(50, 50, 50));
    Buttons::setButtonToNormal(button);
    EXPECT_EQ(button->titleColor(ControlState::Selected), engine::Color3());
}

TEST_F(ButtonsTest, AreFoundUnderAFingerOnlyThroughLayers) {
    // The close button hangs below two layers, hud and corner, while plain is a simple node beside
    // corner.
    engine::Layer *hud = engine::Layer::create(), *corner = engine::Layer::create();
    engine::Node* plain = engine::Node::create();
    Button* close = Buttons::createCloseButton(scene, [](auto*, auto) {});
    EXPECT_EQ(close->preferredSize(), engine::Size(60, 60)) << "as large as its picture";
    close->setPosition(100, 100);
    scene->addChild(hud);
    hud->addChild(corner);
    hud->addChild(plain);
    corner->addChild(close);
    TestDriver::frame();

    // The button is 60 wide and stands at 100, 100. The first touch is 10 away in both directions
    // and hits it; the second is 100 away in x and misses.
    engine::Touch onButton(0, {90, 110}), beside(0, {200, 110});
    EXPECT_TRUE(Touches::isTouchedButton(hud, &onButton));
    EXPECT_FALSE(Touches::isTouchedButton(hud, &beside));
    close->setEnabled(false);
    EXPECT_FALSE(Touches::isTouchedButton(hud, &onButton));
    close->setEnabled(true);
    // The button itself stays visible and enabled here, but a hidden layer above it is enough to
    // keep it from being found.
    corner->setVisible(false);
    EXPECT_FALSE(Touches::isTouchedButton(hud, &onButton));

    // The reference keeps the button alive between its two parents, when no node holds it.
    const engine::Ref<Button> moved = close;
    close->removeFromParent(false);
    plain->addChild(close);
    // The search doesn't find the button below a node that is no layer, although the touch lies
    // inside it, as the plain test of its area shows next.
    EXPECT_FALSE(Touches::isTouchedButton(plain, &onButton));
    EXPECT_TRUE(Touches::isTouchInside(&onButton, close));
}
