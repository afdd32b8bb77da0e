/*
 * Drives the bag of the player's window by touch and checks both what the screen shows and what
 * the player's data holds afterwards. A test enters with a prepared bag, presses buttons by their
 * text and waits for a text or a count, because using and selling are settled by the servers and
 * not at the press. Cells are addressed by their place in the shown tab, which differs from the
 * slot an item lies in. Some tests change TAVBag directly and call refreshBag, to play a change
 * that comes from the servers while the player is busy.
 */
#include "game/view/player/PanelPlayerBag.h"

#include <gmock/gmock.h>

#include "game/data/pet/TAVPet.h"
#include "game/data/pet/TAVPetModel.h"
#include "game/data/player/TAVPlayer.h"
#include "game/view/pet/PetMenuView.h"
#include "game/view/player/PanelCellItemIconTable.h"
#include "game/view/player/PanelPlayerItemInfo.h"
#include "game/view/player/TAVUseRenamePopupView.h"
#include "game/view/world/TAVWorldScene.h"
#include "game/world/CWorld.h"
#include "platform/engine/control/EditBox.h"
#include "services/Player.h"
#include "tests/support/InThePlayerWindow.h"

using engine::TestDriver;
using testing::ElementsAre;

namespace {

constexpr int32_t kHat = 100021, kCloth = 300003, kGem = 530011, kGoldenChest = 540003, kGoldenKey = 540012,
                  kApple = 4001, kPurse = 50002, kPlayersTag = 60000003, kPetsTag = 60000004, kCandle = 50102,
                  kStrongCandle = 50202;
constexpr const char* kNothing = "点一下物品，看看它是什么。";

class Bag : public InThePlayerWindow {
protected:
    static PanelCellItemIconTable* grid() { return Screen::foremost<PanelCellItemIconTable>(); }

    /// The items of the tab, 0 for each free slot.
    static std::vector<int32_t> listed() {
        std::vector<int32_t> ids;
        // The loop ends at the first index that has no data. A free slot still has data, only
        // without an item, so a bag of 48 slots with five things gives five ids and 43 zeros.
        for (int i = 0; const PanelCellItemIconData* cell = grid()->getDataByIndex(i); ++i)
            ids.push_back(cell->getPlayerItem() ? cell->getPlayerItem()->itemID : 0);
        return ids;
    }
    static std::vector<int32_t> listedOn(const std::string& tab) {
        Screen::press(tab);
        return listed();
    }
    // The cell counts within the tab that is shown. It is looked up after the wait, so that the
    // tap goes to a node of the refilled grid.
    static void select(int cell) {
        TestDriver::frames(20);  // the last answer fills the grid anew
        TestDriver::tap(grid()->getDataByIndex(cell)->getCellNode());
    }

    /// As soon as the buttons listen again.
    static void pressAgain(const std::string& text) {
        TestDriver::frames(40);
        Screen::press(text);
    }
    static void close() {
        TestDriver::tap(460, 775);
        waitForScene<TAVWorldScene>("the map");
    }
    static void waitUntilLeft(int32_t item, int count) {
        // The extra frame lets the view catch up with the count, so that a test can check the
        // screen right after this call.
        Screen::waitUntil([=] { return inBag(item) == count; }, std::to_string(count) + " left");
        TestDriver::frame();
    }
};

}  // namespace

TEST_F(Bag, SortsItsThingsIntoTabs) {
    // The slots are in another order than the one expected below: the apples have the lowest slot
    // and come last, the chest has the highest and comes first.
    enterWith({{.slot = 20, .id = kApple, .count = 3},
               {.slot = 22, .id = kHat},
               {.slot = 23, .id = kGem},
               {.slot = 25, .id = kCloth},
               {.slot = 30, .id = kGoldenChest}});
    std::vector<int32_t> all = listed();
    ASSERT_EQ(all.size(), 48u);
    // Five things and the first free slot are enough to see the order. The tabs for one kind,
    // further down, list no free slots at all.
    all.resize(6);
    EXPECT_THAT(all, ElementsAre(kGoldenChest, kGem, kCloth, kHat, kApple, 0));
    EXPECT_TRUE(Screen::shows("背包容量：5／48"));
    EXPECT_THAT(listedOn("装备"), ElementsAre(kHat));
    EXPECT_THAT(listedOn("材料"), ElementsAre(kCloth));
    EXPECT_THAT(listedOn("宝石"), ElementsAre(kGem));
    EXPECT_THAT(listedOn("箱子"), ElementsAre(kGoldenChest));
    EXPECT_THAT(listedOn("其他"), ElementsAre(kApple));
    EXPECT_TRUE(Screen::shows(nameOf(kApple))) << "the first of a tab is selected";

    Screen::press("全部");
    // With five things in the bag, cell 10 is well past the last of them.
    select(10);
    EXPECT_TRUE(Screen::shows(kNothing)) << "a free slot";
}

TEST_F(Bag, ShowsNewSlotsToWhoHasScrolledToTheLastOne) {
    enterWith({}, [](services::Player& player) { player.diamonds = 100; });
    // Offset zero is the end of the table with the last slots. Six new ones make 54 out of 48, and
    // the table has to stand at that end again to show them.
    grid()->setTableContentOffset({});
    Screen::press("增加背包栏");
    Screen::press("确定");
    Screen::waitFor("背包容量：0／54");
    EXPECT_EQ(grid()->getOffset(), 0);
}

TEST_F(Bag, SellsOnlyWhatThePlayerHasChosen) {
    enterWith({{.slot = 20, .id = kCloth, .count = 9}});
    Screen::press("全部出售");
    // The hat takes slot 20, the very slot of the cloth, while the question about the cloth is
    // still open. A sale that went by the slot alone would now take the hat.
    const engine::Ref<TAVPlayerItem> hat =
        engine::adopt(new TAVPlayerItem(CGameData::instance()->getItem(kHat), 1, 20));
    TAVBag::instance()->setItem(hat);  // the server has put it there meanwhile
    runningScene<TAVPlayerScene>()->refreshBag();
    const int32_t silver = player().getMoney3();
    Screen::press("确定");
    // Nothing is supposed to happen, so there is no event to wait for. The frames give a wrong
    // sale the time to show itself.
    TestDriver::frames(60);
    EXPECT_EQ(inBag(kHat), 1);
    EXPECT_EQ(player().getMoney3(), silver);
}

TEST_F(Bag, UsesTenPursesAtOnce) {
    enterWith({{.slot = 20, .id = kPurse, .count = 12}, {.slot = 21, .id = kApple}});
    const int32_t silver = player().getMoney3();
    // The button needs ten of a kind: 12 purses become 2, and then only the one for a single use
    // remains.
    Screen::press("使用十个");
    waitUntilLeft(kPurse, 2);
    EXPECT_GT(player().getMoney3(), silver);
    EXPECT_FALSE(Screen::shows("使用十个")) << "there aren't ten left";
    pressAgain("使用");
    waitUntilLeft(kPurse, 1);
    pressAgain("使用");
    waitUntilLeft(kPurse, 0);
    // The choice ends with the last purse and doesn't pass on to the apple. A change of tab
    // doesn't choose the apple either, unlike in the first test, where the first thing of a tab is
    // selected.
    EXPECT_TRUE(Screen::shows(kNothing));
    Screen::press("其他");
    EXPECT_TRUE(Screen::shows(kNothing)) << "until the player chooses something";
    select(0);
    EXPECT_TRUE(Screen::shows(nameOf(kApple)));
}

/// The servers put a chest before them, which would take a key.
TEST_F(Bag, GoesOnUsingWhatThePlayerHasChosen) {
    enterWith({{.slot = 20, .id = kPurse, .count = 3}});
    TAVBag::instance()->setItem(
        engine::adopt(new TAVPlayerItem(CGameData::instance()->getItem(kGoldenChest), 1, 21)));
    runningScene<TAVPlayerScene>()->refreshBag();
    TestDriver::frame();
    // The chest sorts before the purses, so the first cell no longer holds what was chosen. The
    // use has to follow the purse and not its place: 3 become 2, and no chest is opened.
    EXPECT_EQ(listed().front(), kGoldenChest);
    Screen::press("使用");
    waitUntilLeft(kPurse, 2);
}

TEST_F(Bag, IsWhereThoseGoWhoHaveNoRoomForTheirReward) {
    constexpr int32_t kCave = 1;
    std::vector<services::Item> hats;
    // Slots 20 to 67 are all 48 of the bag, so not a single reward fits.
    for (int32_t slot = 20; slot < 68; ++slot) hats.push_back({.slot = slot, .id = kHat});
    enterWith(hats);
    close();
    // The map asks about the full bag once a dungeon's reward is waiting, so this has to be set
    // after the window is closed.
    CWorld::instance()->setRewardDungeonID(kCave);
    Screen::waitFor("整理背包");
    Screen::press("整理背包");
    waitForScene<TAVPlayerScene>("the bag");
    TestDriver::frames(2);
    close();
    // The player came back without making room, so the reward still waits and the question
    // returns.
    Screen::waitFor("整理背包");
}

TEST_F(Bag, OpensAChestOnlyWithItsKey) {
    enterWith({{.slot = 20, .id = kGoldenChest, .count = 2}, {.slot = 21, .id = kGoldenKey}});
    Screen::press("箱子");  // whatever comes out of them lies elsewhere
    Screen::press("使用");
    // The first press only asks. Cancelling must leave both chests and the key where they are.
    Screen::waitForPart("需要指定的钥匙");
    Screen::press("取消");
    EXPECT_EQ(inBag(kGoldenChest), 2);
    Screen::press("使用");
    Screen::press("确定");
    waitUntilLeft(kGoldenChest, 1);
    EXPECT_EQ(inBag(kGoldenKey), 0);
    Screen::press("确定");  // what was inside
    select(0);
    // The key went with the first chest. The question comes all the same, and the refusal follows
    // only after it is confirmed, with the second chest still there.
    pressAgain("使用");
    Screen::press("确定");
    Screen::waitForPart("打不开");
    EXPECT_EQ(inBag(kGoldenChest), 1);
}

TEST_F(Bag, LightsTheStrongerCandle) {
    enterWith({{.slot = 20, .id = kCandle, .count = 2}, {.slot = 21, .id = kStrongCandle, .count = 2}});
    const auto light = [](int32_t candle) {
        // The stronger candle is shown first, although it has the higher slot. Two of each are
        // there and one of each gets lit, so neither cell disappears and these places hold to the
        // end.
        select(candle == kCandle ? 1 : 0);
        pressAgain("使用");
    };
    light(kCandle);
    waitUntilLeft(kCandle, 1);
    // Three rules follow one after the other: the same candle is refused, a stronger one asks
    // before it replaces the light, and a weaker one is refused. A refusal costs no candle, so one
    // weak candle is left at the end.
    light(kCandle);
    Screen::waitFor("已拥有相同的增益效果。");
    light(kStrongCandle);
    Screen::waitForPart("将会覆盖当前勇气烛光增益效果");
    Screen::press("确定");
    waitUntilLeft(kStrongCandle, 1);
    light(kCandle);
    Screen::waitFor("已拥有更高级的增益效果");
    EXPECT_EQ(inBag(kCandle), 1);
}

TEST_F(Bag, GivesNewNames) {
    enterWith({{.slot = 20, .id = kPlayersTag}, {.slot = 21, .id = kPetsTag}});
    const auto enterName = [](const std::string& name) {
        Screen::foremost<engine::EditBox>()->setText(name);
        Screen::press("确定");
    };
    // The player's tag lies in the second cell, behind the pet's, though its slot comes first.
    select(1);
    Screen::press("使用");
    // A refused name leaves the popup open, so the next name is entered without pressing use
    // again.
    enterName("");
    Screen::waitFor("名称不能为空哦!");
    enterName("小:麦");
    Screen::waitForPart("名称里不能有");
    EXPECT_TRUE(Screen::foremost<TAVUseRenamePopupView>());
    enterName("大麦");
    Screen::waitFor("大麦");
    waitUntilLeft(kPlayersTag, 0);
    EXPECT_EQ(player().m_name, "大麦");

    select(0);
    pressAgain("使用");
    ASSERT_TRUE(Screen::foremost<PetMenuView>());
    std::vector<engine::Ref<TAVPet>> pets;
    player().getPetList(pets);
    // The menu lists the pet under the name of its model, so the test takes the text to press from
    // there.
    Screen::press(CGameData::instance()->getPetModel(pets.front()->m_modelId)->name);
    enterName("棉花糖");
    waitUntilLeft(kPetsTag, 0);
    EXPECT_EQ(player().getPet(pets.front()->m_id)->m_name, "棉花糖");
}

TEST_F(Bag, KnowsTheNextMakeOfAPiece) {
    constexpr int32_t kFirstHat = 100001, kThirdHat = 100041, kCoat = 100022;
    enterWith({{.slot = 20, .id = kFirstHat}});
    const TAVPlayerItem* hat = TAVBag::instance()->getPlayerItemByItemID(kFirstHat);
    // Gives the id and the formula of the next make, or a pair of zeros when none is found. The
    // player's formulas are replaced on each call, so the calls don't depend on one another.
    const auto next = [&](std::vector<int32_t> formulas) {
        player().m_formulaList = std::move(formulas);
        const engine::Ref<TAVPlayerItem> item = PanelPlayerItemInfo::getNextLevelPlayerItem(hat);
        return item ? std::pair(item->itemID, item->formulaID) : std::pair(0, 0);
    };
    EXPECT_EQ(next({kCoat}), std::pair(0, 0));
    // The nearest make wins, whatever the order of the list: 100021 is taken before 100041, though
    // it is named last. The next check shows that a make may be skipped when only the third one is
    // known.
    EXPECT_EQ(next({kCoat, kThirdHat, kHat}), std::pair(kHat, kHat));
    EXPECT_EQ(next({kThirdHat}), std::pair(kThirdHat, kThirdHat));
}
