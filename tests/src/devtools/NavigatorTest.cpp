/*
 * Checks the tree of developer tests with its search and its way back, and the helpers that lay
 * out lists, menus and rows of nodes. The manager is shared by the whole program, so the fixture
 * adds three entries for each test and clears them all afterwards. Layout is tested by tapping at
 * fixed heights or by comparing positions, so these numbers change with the spacing of the
 * helpers.
 */
#include "devtools/navigator/QVTestManager.h"

#include "devtools/TestHelper.h"
#include "devtools/navigator/BaseTest.h"
#include "platform/engine/base/Text.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/control/MenuItemText.h"
#include "platform/engine/control/ScrollView.h"
#include "platform/engine/tree/ColorLayer.h"
#include "tests/support/Screen.h"
#include "tests/support/ViewTest.h"

namespace {

class Navigator : public ViewTest {
protected:
    Navigator() {
        // A dot in a name makes a group, so the first two entries share the parent "Group".
        for (const char* name : {"Group.First", "Group.Second", "Single"})
            m_manager->addTest(name, [] { return new BaseTest; });
    }
    ~Navigator() override { m_manager->clearAllTest(); }

    engine::Node* entry(const std::string& name) const {
        // The search matches parts of names, and the first match is taken. There has to be at
        // least one, as front() of an empty list is undefined.
        return m_manager->getNodesByName(m_manager->getRootNode(), name).front();
    }

    QVTestManager* const m_manager = QVTestManager::instance();
};

}  // namespace

TEST_F(Navigator, KeepsATreeOfNames) {
    // The name exists already, and adding it again must not give a second entry.
    m_manager->addTest("Group.First", [] { return new BaseTest; });
    EXPECT_EQ(m_manager->getNodeDebugString(), "Group\n\tFirst**\n\tSecond**\nSingle**\n");
    // The letter occurs in First, Second and Single but not in Group.
    EXPECT_EQ(m_manager->getNodesByName(m_manager->getRootNode(), "S").size(), 3) << "whatever the case";
}

TEST_F(Navigator, LeadsBackToWhereItWas) {
    m_manager->moveToTestNode(entry("Group"));
    m_manager->search("single");
    m_manager->moveToTestNode(entry("Single"));
    // The new scene is running only after a frame has passed.
    engine::TestDriver::frame();
    EXPECT_TRUE(dynamic_cast<BaseTest*>(engine::Director::instance()->runningScene()));
    // One step back skips both the opened test and the search, and ends at the group from which
    // the search was made.
    m_manager->back();
    EXPECT_EQ(m_manager->getCurrentHeadNode(), entry("Group")) << "the search began there";
    m_manager->back();
    EXPECT_EQ(m_manager->getCurrentHeadNode(), m_manager->getRootNode());
}

TEST_F(Navigator, CutsLongLinesBetweenCharacters) {
    // In UTF-8 each of the two characters takes three bytes. A cut at 33 bytes would fall inside
    // the first one, after 31 letters and two of its bytes, so the line has to end after the
    // letters.
    const std::string line = std::string(31, 'a') + "麦田";
    engine::ScrollView* list = BaseTest::createScrollStringList({line}, 20, 33);
    EXPECT_EQ(shownTexts(list), (std::vector<std::string>{std::string(31, 'a'), "麦田"}));
}

TEST_F(Navigator, KeepsTheSizeOfOtherMenusWhenItListsLines) {
    const auto heightOfItem = [] {
        // A fresh item is made at each call, so its height shows whether the list has changed the
        // settings that new items share.
        return engine::MenuItemText::create("Config", nullptr, {})->contentSize().height;
    };
    const float before = heightOfItem();
    BaseTest::createScrollStringList({"line"}, 20, 33);
    EXPECT_EQ(heightOfItem(), before);
}

TEST_F(Navigator, ShowsLongMenusThatLeaveWindowsToBePressed) {
    constexpr int kTests = 16;
    std::vector<std::string> entries;
    for (int i = 1; i <= kTests; i++) entries.push_back("test " + std::to_string(i));
    std::string pressed;
    // A button as large as the screen lies below the menu and catches the touches that the menu
    // doesn't take.
    engine::Button* window = engine::Button::create("", engine::kGameFont, 20);
    window->setPreferredSize({480, 800});
    window->setPosition(240, 400);
    window->addHandler(
        scene, [&](auto...) { pressed = "window"; }, engine::ControlEvent::TouchUpInside);
    scene->addChild(window);
    scene->addChild(TestHelper::setupTestMenu(
        entries, scene, [&](engine::Object* item) { pressed = TestHelper::getSenderData(item)->string(); }));
    engine::TestDriver::frame();

    // The last result is not reset between taps. Each expected answer differs from the one before,
    // so a tap that hits nothing is noticed as well.
    const auto pressAt = [&](float y) {
        engine::TestDriver::tap(350, y);
        return pressed;
    };
    EXPECT_EQ(pressAt(375), "test 1");
    EXPECT_EQ(pressAt(425), "window") << "above the menu";
    // The entries are 50 apart, so 350 lies halfway between the first at 375 and the second at
    // 325.
    EXPECT_EQ(pressAt(325), "test 2");
    EXPECT_EQ(pressAt(350), "window") << "between its entries";

    engine::TestDriver::touchDown(350, 60);
    // Drags the list upward in steps of 50 with a frame after each, as far as it will go.
    for (float y = 60; y < 800; y += 50) {
        engine::TestDriver::touchMove(350, y);
        engine::TestDriver::frame();
    }
    engine::TestDriver::touchUp(350, 800);
    // Gives the list time to come to rest, so that the last entry stands at its final height when
    // it is tapped.
    engine::TestDriver::frames(60);
    EXPECT_EQ(pressAt(75), "test 16");
}

TEST_F(Navigator, ShowsNodesInRows) {
    std::vector<engine::Node*> nodes;
    for (int i = 0; i < 3; i++) {
        nodes.push_back(engine::ColorLayer::create({}, 200, 150));
        // With the anchor in the corner, the position is that of the lower left corner, which
        // makes the sums below simple.
        nodes.back()->setAnchor({0, 0});
    }
    engine::Node* parent = engine::Node::create();
    TestHelper::showNodeArray(parent, nodes);
    // A margin of 10, a width of 200 and a gap of 10 put the second node at 220. A third beside it
    // would reach beyond 480, so it begins the next row at 10 + 150 + 10 = 170.
    EXPECT_EQ(nodes[1]->position(), engine::Point(220, 10));
    EXPECT_EQ(nodes[2]->position(), engine::Point(10, 170));
}
