/*
 * Checks the popup that lists the levels of the present dungeon and offers to leave it.
 * beInDungeon() has to come first, because openForThisDungeon() takes no dungeon and shows the one
 * the player is in. The last test uses a single row without the popup around it.
 */
#include "game/view/dungeon/TAVDungeonProgressPopupView.h"

#include <gmock/gmock.h>

#include <algorithm>

#include "game/data/TAVActionType.h"
#include "game/data/world/TAVDungeonLevel.h"
#include "game/view/dungeon/PanelDungeonProgressMenu.h"
#include "platform/engine/draw/Sprite.h"
#include "tests/support/DungeonViews.h"
#include "tests/support/Screen.h"

using engine::TestDriver;
using testing::ElementsAre;
using testing::IsEmpty;
using testing::Pair;

namespace {

using DungeonLevels = DungeonViews;

}  // namespace

TEST_F(DungeonLevels, TellWhatIsPassed) {
    beInDungeon(kMine, 2);
    TAVDungeonProgressPopupView::openForThisDungeon();
    TestDriver::frame();
    // The texts found are collected, so one check covers all five.
    std::vector<std::string> texts;
    for (const char* text : {"旧矿道", "第1关 ", "推车的鼹鼠", "第2关 ", "第3关 "})
        if (Screen::shows(text)) texts.emplace_back(text);
    EXPECT_EQ(texts.size(), 5u) << Screen::texts();

    // Signs are recognised only by a height of 26. At level 2 there are two, for levels 1 and 2,
    // and level 3 has none yet.
    const auto isSign = [](const engine::Sprite* sprite) { return sprite->contentSize().height == 26; };
    EXPECT_EQ(std::ranges::count_if(shown<engine::Sprite>(scene), isSign), 2)
        << "passed, and the one to fight now";
}

TEST_F(DungeonLevels, AreLeftOnlyAfterAQuestion) {
    beInDungeon(kMine, 1);
    TAVDungeonProgressPopupView::openForThisDungeon();
    Screen::press("离开副本");
    Screen::press("取消");
    EXPECT_TRUE(isOpen<TAVDungeonProgressPopupView>());
    EXPECT_THAT(asked(), IsEmpty());
    // The cancelled question must leave the button usable, so the same way is taken again and this
    // time confirmed.
    Screen::press("离开副本");
    Screen::press("确定");
    EXPECT_FALSE(isOpen<TAVDungeonProgressPopupView>());
    EXPECT_THAT(asked(), ElementsAre(Pair(int{TAVActionType::LeaveDungeon}, 0)));
}

TEST_F(DungeonLevels, StandAloneToo) {
    PanelDungeonProgressMenu* row = open(PanelDungeonProgressMenu::createView());
    row->setData(TAVGameDB::instance()->getDungeonLevel(kMine, 3));
    EXPECT_TRUE(Screen::shows("第3关 "));
    // A row without data hides itself instead of keeping the text of level 3.
    row->setData(nullptr);
    EXPECT_FALSE(row->isVisible());
}
