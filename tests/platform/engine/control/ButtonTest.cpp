/*
 * Checks how a button picks its title and background for each state, how it gets its size, and
 * which touches and children belong to it. A state without a value of its own borrows the normal
 * one, and only the parts of the current state are children of the button. Touches come from the
 * test driver, and hear() and heard() note what the handlers did.
 */
#include "platform/engine/control/Button.h"

#include "platform/engine/draw/Image.h"
#include "platform/engine/draw/NineSliceSprite.h"
#include "platform/engine/draw/Texture.h"
#include "platform/engine/text/Label.h"
#include "tests/platform/engine/input/InputTest.h"

using namespace engine;

namespace {

class ButtonTest : public InputTest {
protected:
    static NineSliceSprite* frame(int width, int height) {
        return NineSliceSprite::create(Texture::create(adopt(new Image(width, height))));
    }
    // Gives null if the title of that state isn't a Label.
    static Label* label(const Button* button, ControlState state) {
        return dynamic_cast<Label*>(button->titleNode(state));
    }
};

}  // namespace

TEST_F(ButtonTest, AStateWithoutItsOwnValueShowsTheNormalOne) {
    Button* button = Button::create("确定", "Arial", 20);
    Label* const normal = label(button, ControlState::Normal);
    NineSliceSprite* const background = frame(30, 30);
    button->setBackground(background);
    EXPECT_EQ(button->titleNode(ControlState::Disabled), normal);
    EXPECT_EQ(button->background(ControlState::Disabled), background);

    normal->setOutline({1, 2, 3}, 1);
    // Gives the disabled state a label of its own, which takes over the outline set on the normal
    // one just before.
    button->setTitleColor({50, 50, 50}, ControlState::Disabled);
    EXPECT_EQ(button->titleColor(), Color3()) << "the grey is the disabled state's own";
    EXPECT_EQ(label(button, ControlState::Disabled)->outlineColor(), (Color3{1, 2, 3}));

    // The disabled state has its own label by now but no text of its own, so it must follow this
    // change.
    button->setTitle("取消");
    button->setTitle("等待", ControlState::Selected);
    EXPECT_EQ(button->titleNode(), normal) << "its text changes, the label stays";
    EXPECT_EQ(button->title(ControlState::Disabled), "取消") << "only its colour is its own";
    EXPECT_EQ(button->title(ControlState::Selected), "等待");
    EXPECT_EQ(button->title(ControlState::Highlighted), "取消");

    // Swaps the title nodes: the disabled label becomes a child and the normal one leaves. The
    // background serves both states and stays.
    button->setEnabled(false);
    EXPECT_EQ(label(button, ControlState::Disabled)->parent(), button);
    EXPECT_EQ(normal->parent(), nullptr);
    EXPECT_EQ(background->parent(), button);
}

TEST_F(ButtonTest, IsAsLargeAsItsPartsUntilToldOtherwise) {
    Button* button = Button::create("link", "Arial", 20);
    const Size title = button->titleNode()->contentSize();
    EXPECT_GT(title.width, 10);
    EXPECT_EQ(button->preferredSize(), title) << "no margin: texts are laid out in lines of such buttons";

    button->setTitle("a longer link");
    EXPECT_GT(button->preferredSize().width, title.width);
    button->setBackground(frame(300, 2));
    // Width and height each come from the largest part: 300 from the background, which is only 2
    // high, and the height from the title.
    EXPECT_EQ(button->preferredSize(), (Size{300, title.height}));
    button->setTitle("link");
    EXPECT_EQ(button->preferredSize(), (Size{300, title.height}));

    button->setPreferredSize({94, 40});
    EXPECT_EQ(button->contentSize(), (Size{94, 40}));
    EXPECT_EQ(button->background()->contentSize(), (Size{94, 40}));
    // The title sits in the middle, at half of 94 and half of 40.
    EXPECT_EQ(button->titleNode()->position(), (Point{47, 20}));
}

TEST_F(ButtonTest, TouchesGoByItsSizeWithoutTheZoom) {
    Button* button = Button::create(nullptr, frame(10, 10));
    button->setPreferredSize({100, 40});
    button->setPosition(240, 400);
    button->addHandler(
        m_scene, [this](Object*, ControlEvent) { hear("pressed"); }, ControlEvent::TouchUpInside);
    m_scene->addChild(button);
    // The button is 100 wide around 240 and so ends at 290: 289 lies inside and 291 outside, even
    // if a pressed button is drawn larger. In height it reaches from 380 to 420, so the tap at 419
    // counts.
    TestDriver::touchDown(289, 400);
    TestDriver::frame();
    TestDriver::touchUp(291, 400);
    TestDriver::frame();
    EXPECT_EQ(heard(), "");
    TestDriver::tap(289, 419);
    EXPECT_EQ(heard(), "pressed");
}

TEST_F(ButtonTest, OwnsItsTitleAndBackgroundUnlikeOtherChildren) {
    Button* button = Button::create("title", "Arial", 20);
    button->setBackground(frame(10, 10));
    Node* icon = Node::create();
    button->addChild(icon);
    button->setOpacity(100);
    // Added after the opacity was set, this background has to take it over too.
    button->setBackground(frame(10, 10), ControlState::Highlighted);
    EXPECT_EQ(button->titleNode()->opacity(), 100);
    EXPECT_EQ(button->background()->opacity(), 100);
    EXPECT_EQ(button->background(ControlState::Highlighted)->opacity(), 100);
    EXPECT_EQ(icon->opacity(), 255);
    button->removeAllChildren();
    EXPECT_EQ(icon->parent(), nullptr);
    EXPECT_EQ(button->children().count(), 2) << "title and background aren't somebody's children";
}
