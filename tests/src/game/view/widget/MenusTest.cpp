/*
 * Checks that menu entries hand the right data to their handler, and that a scroll view can be
 * moved to its top. Entries of both kinds of menu report to one vector, so the order of the taps
 * is the order of the expected strings.
 */
#include "game/view/widget/Menus.h"

#include <gmock/gmock.h>

#include "game/view/widget/Buttons.h"
#include "platform/engine/base/Text.h"
#include "platform/engine/control/Menu.h"
#include "platform/engine/control/ScrollView.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

using engine::TestDriver;
using testing::ElementsAre;

TEST(Menus, TellWhichEntryWasPressed) {
    TestDriver::start(480, 800, engine::Window::Kind::NoGl);
    engine::Scene* scene = engine::Scene::create();
    std::vector<std::string> pressed;
    const auto note = [&pressed](engine::Object* item) {
        pressed.push_back(Buttons::getSenderData(item)->string());
    };

    constexpr int kRowHeight = 50;
    // What follows '~' reaches the handler as data; without a '~' the whole text does. Rows are 50
    // high, so the taps at 375 and 325 hit neighbours, the first entry above the second.
    scene->addChild(Menus::setupMenu({"背包~bag", "商店"}, scene, note, kRowHeight, {200, 0}, {100, 300},
                                     {0, 0, 100, 100}));
    engine::Menu* menu = engine::Menu::create();
    menu->setPosition(240, 600);
    Menus::addLabelTTFMenuItem(menu, {"一", "二"}, scene, note, TAVAlign::Centre);
    scene->addChild(menu);
    engine::Director::instance()->runFirstScene(scene);
    TestDriver::frame();

    TestDriver::tap(200, 375);
    TestDriver::tap(200, 325);
    TestDriver::tap(230, 660);
    EXPECT_THAT(pressed, ElementsAre("bag", "商店", "二"));
}

TEST(Menus, ShowTheTopOfALongText) {
    TestDriver::start(480, 800, engine::Window::Kind::NoGl);
    engine::ScrollView* view = Menus::createScrollView({300, 400});
    view->setContentSize({300, 900.5f});
    // The top shows at 400 - 900.5 = -500.5, which is expected to lose its half and become -500.
    Menus::moveScrollToTop(view);
    EXPECT_EQ(view->contentOffset(), engine::Point(0, -500));
    // A null view must be accepted.
    Menus::moveScrollToTop(nullptr);
}
