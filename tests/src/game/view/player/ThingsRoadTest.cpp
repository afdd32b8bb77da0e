/*
 * Walks longer roads through the player's window against the servers: using, selling and wearing
 * things from the bag, and the tutorials that lead to them. Things are chosen by the id of their
 * icon and buttons by their text, so the order of the bag doesn't matter here. After each press
 * that the servers must answer, the test waits for the result before it goes on. Pictures are
 * taken at some of the stations, and the first road ends with a new login that shows what the
 * servers have kept.
 */
#include <gmock/gmock.h>

#include "game/data/battle/TAVSkill.h"
#include "game/data/item/TAVBag.h"
#include "game/data/player/TAVPlayer.h"
#include "game/view/item/PanelItemIcon.h"
#include "game/view/world/TAVWorldScene.h"
#include "game/world/CWorld.h"
#include "platform/engine/control/EditBox.h"
#include "services/Player.h"
#include "tests/services/Notes.h"
#include "tests/services/Visitor.h"
#include "tests/support/FollowFinger.h"
#include "tests/support/InThePlayerWindow.h"

using services::Item;
using services::Player;

namespace {

constexpr int32_t kFirstSlot = 20;
constexpr int32_t kEgg = 70000005, kPurse = 50002, kChest = 540001, kKey = 540011, kCandle = 50102;
constexpr int32_t kCoat = 100022, kApple = 4001, kNameTag = 60000003;

/// Everything that lies in the bag, by touch, against the servers.
class ThingsRoad : public InThePlayerWindow {
protected:
    /// With these in the bag, one after the other.
    static void enterWith(std::vector<Item> items) {
        // Slots are handed out in the order of the list: the first item gets 20, the next 21. A
        // slot given by the caller is overwritten.
        for (size_t i = 0; i < items.size(); i++) items[i].slot = kFirstSlot + static_cast<int32_t>(i);
        InThePlayerWindow::enterWith(items, [](Player& player) {
            player.level = 12;
            player.nextMission = 304;
        });
        Screen::press("背包");
    }
    static void openBag() {
        openWindow();
        Screen::press("背包");
    }
    static void choose(int32_t item) {
        constexpr int kPauseOfButtons = 40;
        // Buttons pause after a press, and a tap that comes sooner would be lost.
        engine::TestDriver::frames(kPauseOfButtons);
        for (PanelItemIcon* icon : Screen::all<PanelItemIcon>())
            if (icon->getItemID() == item) return engine::TestDriver::tap(icon);
        // FAIL leaves only this helper. The test itself goes on, so later failures may follow from
        // this one.
        FAIL() << "the bag doesn't show " << item;
    }
    /// A tab has the same title, and lies in front.
    static void pressEquip() {
        for (engine::Button* button : Screen::all<engine::Button>())
            if (button->title() == "装备") return engine::TestDriver::tap(button);
    }
};

}  // namespace

TEST_F(ThingsRoad, LeadsThroughTheBag) {
    enterWith({{.id = kEgg},
               {.id = kPurse, .count = 2},
               {.id = kChest, .count = 2},
               {.id = kKey},
               {.id = kCandle},
               {.id = kApple, .count = 5}});
    Screen::picture("thingsBag");
    choose(kEgg);
    Screen::press("使用");
    Screen::waitForPart("获得:");
    Screen::picture("thingsEgg");
    // What the egg gives is shown on top for a while. The next press has to wait until it is gone.
    Screen::waitUntil([] { return !Screen::showsPart("获得:"); }, "the end of the egg");

    Screen::press("增加背包栏");
    Screen::press("确定");
    Screen::waitForPart("／54");
    Screen::waitFor("背包变大了！");
    Screen::press("全部");  // back to the first row

    choose(kPurse);
    Screen::press("使用");
    Screen::waitFor("获得：银币200");
    // The second purse has the same answer as the first, so the wait is for the count in the bag
    // this time.
    choose(kPurse);
    Screen::press("使用");
    Screen::waitUntil([] { return inBag(kPurse) == 0; }, "the last purse's end");

    choose(kChest);
    Screen::press("使用");
    Screen::waitUntil([] { return inBag(kChest) == 1; }, "what is in the chest");
    Screen::picture("thingsChest");
    if (Screen::shows("确定")) Screen::press("确定");
    // There are two chests and one key. The first chest has used it up, so the second stays closed
    // and is still there after the new login.
    choose(kChest);
    Screen::press("使用");
    Screen::waitFor("没有银钥匙，打不开。");

    choose(kApple);
    // One apple is sold by the first button, which makes 5 into 4, and the other four by the
    // second.
    Screen::press("出售");
    Screen::press("确定");
    Screen::waitUntil([] { return inBag(kApple) == 4; }, "the price of one");
    choose(kApple);
    Screen::press("全部出售");
    Screen::press("确定");
    Screen::waitUntil([] { return inBag(kApple) == 0; }, "the price of all");

    choose(kCandle);
    Screen::press("使用");
    Screen::waitUntil([] { return inBag(kCandle) == 0; }, "the light");
    // A lit candle shows on the page of the player's values, not in the bag.
    Screen::press("属性");
    Screen::waitFor("勇气烛光+5%");
    Screen::picture("thingsStats");

    // From here on everything comes from the servers: the larger bag, the closed chest, the second
    // pet from the egg and the light that still burns.
    comeBack();
    openBag();
    EXPECT_TRUE(Screen::showsPart("／54"));
    EXPECT_EQ(inBag(kChest), 1);
    EXPECT_EQ(CWorld::instance()->getMyPlayerData()->getPetCount(), 2);
    Screen::press("属性");
    Screen::waitFor("勇气烛光+5%");
}

TEST_F(ThingsRoad, FollowsTheFingerToTheEgg) {
    constexpr int32_t kAfterTheEgg = 112;
    enter([](Player& player) {
        player.nextMission = kAfterTheEgg;
        player.items.push_back({.slot = 24, .id = kEgg});
    });
    openBag();
    followFinger(TutorialData::UsePetEgg2, [](const TutorialStep& step) {
        // Only the step that uses the egg has something to wait for. The finger's next step would
        // otherwise meet the texts about the new pet.
        if (!step.text.starts_with("点击使用")) return;
        Screen::waitForPart("获得:");
        Screen::waitUntil([] { return !Screen::showsPart("获得:"); }, "the end of the egg");
    });
    EXPECT_EQ(CWorld::instance()->getMyPlayerData()->getPetCount(), 2);
    waitForScene<TAVWorldScene>("the map");
}

TEST_F(ThingsRoad, FollowsTheFingerToASkill) {
    constexpr int32_t kAfterTheBooks = 652, kBook = 310001, kFirstSkill = 1;
    enter([](Player& player) {
        player.nextMission = kAfterTheBooks;
        player.level = 9;
        // These 800 silver coins are just what the second level of this skill costs.
        player.silver = 800;
        player.items.push_back({.slot = 24, .id = kBook, .count = 5});
    });
    openBag();
    const auto level = [] { return CWorld::instance()->getMyPlayerData()->getSkill(kFirstSkill)->level; };
    followFinger(TutorialData::LearnSkill2, [&](const TutorialStep& step) {
        // The level rises only with the servers' answer, so the road waits for it before the
        // finger goes on.
        if (step.text.ends_with("学习技能"))
            Screen::waitUntil([&] { return level() == 2; }, "the next level");
        Screen::picture("thingsSkill" + std::to_string(step.index));
    });
    waitForScene<TAVWorldScene>("the map");
}

TEST_F(ThingsRoad, FollowsTheFingerToANewCoat) {
    constexpr int32_t kAfterTheGear = 203, kNewCoat = kCoat;
    enter([](Player& player) {
        player.nextMission = kAfterTheGear;
        player.level = 10;
        player.silver = 1200;
        player.formulas = {kNewCoat};
        player.items.push_back({.slot = 24, .id = 300003, .count = 8});
        player.items.push_back({.slot = 25, .id = 300008, .count = 4});
    });
    openBag();
    // Slot 1 is empty until something is worn there, hence the check for null before the id.
    const auto wearsIt = [] {
        const TAVPlayerItem* coat = TAVBag::instance()->getPlayerItemBySlotPos(1);
        return coat && coat->itemID == kNewCoat;
    };
    followFinger(TutorialData::MakeItem2, [&](const TutorialStep& step) {
        // At this step the coat has to be on. Waiting for it also makes sure that the picture
        // shows it.
        if (step.index == 3) Screen::waitUntil(wearsIt, "the coat");
        Screen::picture("thingsCoat" + std::to_string(step.index));
    });
    waitForScene<TAVWorldScene>("the map");
}

TEST_F(ThingsRoad, LeadsToAnotherCoatAndAnotherName) {
    Visitor neighbour(servers(), "栗子");
    enterWith({{.id = kCoat}, {.id = kNameTag}});
    // The neighbour asks the same thing before and after the change. Only the second answer is
    // looked at, and it must hold the note about the coat.
    neighbour.ask("13:0");
    choose(kCoat);
    pressEquip();
    // A worn coat no longer counts as lying in the bag.
    Screen::waitUntil([] { return inBag(kCoat) == 0; }, "the coat on the figure");
    EXPECT_THAT(notes::of(neighbour.ask("13:0")), testing::Contains("103 5=50003"));

    choose(kNameTag);
    Screen::press("使用");
    engine::TestDriver::frames(20);
    ASSERT_TRUE(Screen::foremost<engine::EditBox>());
    // The name is typed as a player would do it, not set on the box.
    engine::TestDriver::typeInto(Screen::foremost<engine::EditBox>(), "大麦");
    Screen::press("确定");
    Screen::waitFor("更改角色名成功!");
    Screen::press("属性");
    Screen::picture("thingsNewCoat");
    EXPECT_TRUE(Screen::shows("大麦"));
}
