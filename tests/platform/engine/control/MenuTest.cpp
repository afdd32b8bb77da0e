/*
 * Taps menu items on a running scene and checks which of them, or which control behind the menu,
 * gets the touch. Items report their own text when pressed, and heard() hands over what was
 * reported since it was last asked, so each check starts afresh.
 */
#include "platform/engine/control/Menu.h"

#include "platform/engine/control/MenuItemText.h"
#include "tests/platform/engine/input/InputTest.h"

using namespace engine;

namespace {

class MenuTest : public InputTest {
protected:
    MenuItemText* item(const std::string& text) {
        // The text is read from the item that was pressed, not captured, so one handler serves
        // them all.
        return MenuItemText::create(
            text, m_scene, [this](Object* item) { hear(static_cast<MenuItemText*>(item)->getString()); });
    }
    static void tap(Node* item) {
        // Goes through world space, so it finds the item wherever the menu has moved it.
        const Point centre = item->toWorldSpace(Rect({}, item->contentSize()).centre());
        TestDriver::tap(centre.x, centre.y);
    }
};

}  // namespace

TEST_F(MenuTest, StandsInTheMiddleWithItsFirstItemOnTop) {
    Menu* menu = Menu::create();
    m_scene->addChild(menu);
    MenuItemText* items[] = {item("one"), item("two"), item("three")};
    for (MenuItemText* item : items) menu->addChild(item);
    menu->alignVertically();
    EXPECT_EQ(items[1]->toWorldSpace(Rect({}, items[1]->contentSize()).centre()), (Point{240, 400}));
    // Items are 5 apart; as they are equally high, their positions differ by one height plus that
    // gap.
    EXPECT_FLOAT_EQ(items[0]->y() - items[1]->y(), items[0]->contentSize().height + 5);
    for (MenuItemText* item : items) tap(item);
    EXPECT_EQ(heard(), "one two three");
}

TEST_F(MenuTest, PressesOnlyWhatIsOnAndLeavesTheRestToTheControlsBehind) {
    control(m_scene, "behind");
    Menu* menu = Menu::create();
    m_scene->addChild(menu);
    MenuItemText* only = item("item");
    menu->addChild(only);
    TestDriver::tap(240, 400);
    EXPECT_EQ(heard(), "item");
    // The same spot now reaches the control that the item covered.
    menu->setTouchEnabled(false);
    TestDriver::tap(240, 400);
    EXPECT_EQ(heard(), "behind");
    menu->setTouchEnabled(true);
    TestDriver::tap(240, 460);
    EXPECT_EQ(heard(), "") << "beside its items a menu takes nothing";
}
