/*
 * Drives the popup in which a player marks reward cards of a dungeon, claims them and leaves. The
 * first tests run it in a bare scene: asked() tells which requests the touches caused, and
 * setLotteryReward() stands in for the answer of the server. The last one enters the game and lets
 * the world scene open the popup. Throughout, the dungeon ID is set before the popup is opened.
 */
#include "game/view/dungeon/TAVDungeonLotteryPopupView.h"

#include <gmock/gmock.h>

#include "game/data/TAVActionType.h"
#include "game/data/item/TAVBag.h"
#include "game/view/world/TAVWorldScene.h"
#include "tests/support/DungeonViews.h"
#include "tests/support/InTheGame.h"

using engine::TestDriver;
using testing::ElementsAre;
using testing::IsEmpty;
using testing::Pair;

namespace {

using DungeonCards = DungeonViews;
using DungeonCardsInTheGame = InTheGame;

}  // namespace

TEST_F(DungeonCards, AreMarkedAsManyAsTheDungeonAndTheVipLevelGive) {
    const struct {
        int32_t dungeon;
        int8_t vipLevel;
        const char* text;
    } cases[] = {
        {kCave, 0, "请选择2个副本奖励"},
        {kCave, 3, "请选择3个副本奖励"},
        {kRuin, 10, "请选择6个副本奖励"},  // the tables say 7
    };
    for (const auto& each : cases) {
        player->m_vipLevel = each.vipLevel;
        TAVDungeonLotteryPopupView* popup = TAVDungeonLotteryPopupView::create();
        popup->setDungeonID(each.dungeon);
        open(popup);
        EXPECT_TRUE(Screen::shows(each.text)) << Screen::texts();
        // Each popup goes before the next one opens, so a text found belongs to the present case.
        popup->removeFromParent();
    }
}

TEST_F(DungeonCards, TurnOverInTheOrderOfTheirMarks) {
    constexpr int kApple = 50581, kBread = 50030;
    TAVDungeonLotteryPopupView* popup = TAVDungeonLotteryPopupView::create();
    popup->setDungeonID(kCave);
    open(popup);
    const auto* cards = shown<PanelDungeonLottery>(scene).front();
    // One character per card: its place in the order of marking, or a dash for a negative order.
    // "---0-1" means that card 3 was marked first and card 5 second.
    const auto marks = [&] {
        std::string order;
        for (int card = 0; card < PanelDungeonLottery::CARD_COUNT; ++card)
            order += cards->getSelectedOrder(card) < 0 ? "-" : std::to_string(cards->getSelectedOrder(card));
        return order;
    };
    const auto press = [&](size_t card) {
        std::vector<engine::Button*> places;
        // The cards are told from the other buttons by their height alone. A failed assertion
        // leaves only this lambda, and the test goes on.
        for (engine::Button* button : shown<engine::Button>(cards))
            if (button->contentSize().height > 100) places.push_back(button);
        ASSERT_EQ(places.size(), 6u);
        TestDriver::tap(places[card]);
    };
    press(0);
    EXPECT_EQ(marks(), "0-----");
    press(0);
    EXPECT_EQ(marks(), "------");
    press(0);
    // One mark of two is too few: the player gets a message and no request goes out.
    Screen::press("领取奖励");
    Screen::waitFor("还没选满奖励个数");
    EXPECT_THAT(asked(), IsEmpty());
    press(3);
    press(5);
    // Card 0 was marked first, so the third mark drops it, and cards 3 and 5 move up to orders 0
    // and 1.
    EXPECT_EQ(marks(), "---0-1") << "the oldest gives way";
    Screen::press("领取奖励");
    EXPECT_THAT(asked(), ElementsAre(Pair(int{TAVActionType::ClaimDungeonReward}, kCave)));

    // Item IDs and counts alternate: four of the first item, one of the second. Once the cards
    // have turned, a tap changes no mark.
    popup->setLotteryReward({kApple, 4, kBread, 1});
    TestDriver::frames(120);
    press(1);
    EXPECT_EQ(marks(), "---0-1");
    EXPECT_TRUE(Screen::shows("4")) << Screen::texts();
    Screen::press("离开");
    EXPECT_FALSE(isOpen<TAVDungeonLotteryPopupView>());
}

TEST_F(DungeonCards, WaitUntilTheBagHasRoom) {
    TAVBag* bag = player->getBag();
    const int16_t grids = bag->getBagGridCount();
    // With a single grid the button for tidying the bag replaces the one for claiming. The old
    // count was read before, as it has to be put back at the end.
    bag->setBagCount(1);
    TAVDungeonLotteryPopupView* popup = TAVDungeonLotteryPopupView::create();
    popup->setDungeonID(kCave);
    open(popup);
    EXPECT_TRUE(Screen::shows("整理背包"));
    EXPECT_FALSE(Screen::shows("领取奖励"));
    bag->setBagCount(grids);
}

TEST_F(DungeonCards, LeadOutOfTheirOwnDungeonOnly) {
    const auto openCards = [&] {
        TAVDungeonLotteryPopupView* popup = TAVDungeonLotteryPopupView::create();
        popup->setDungeonID(kCave);
        return open(popup);
    };
    const auto left = ElementsAre(Pair(int{TAVActionType::LeaveDungeon}, 0));

    beInDungeon(kMine, 1);  // with a reward of the cave, claimed late
    // The player stands in another dungeon than the one of the reward, so closing neither asks nor
    // sends LeaveDungeon.
    openCards()->onClose();
    EXPECT_FALSE(isOpen<TAVDungeonLotteryPopupView>());
    EXPECT_THAT(asked(), IsEmpty());

    beInDungeon(kCave, 3);
    // In the dungeon of the reward, closing means leaving. Cancel keeps the popup open, and only
    // the confirmation sends the request.
    openCards()->onClose();
    Screen::press("取消");
    EXPECT_TRUE(isOpen<TAVDungeonLotteryPopupView>());
    shown<TAVDungeonLotteryPopupView>(scene).front()->onClose();
    Screen::press("确定");
    EXPECT_FALSE(isOpen<TAVDungeonLotteryPopupView>());
    EXPECT_THAT(asked(), left);

    // Once the reward is there, the button leaves without a question. Exactly one request is
    // expected again, not two.
    openCards()->setLotteryReward({50581, 1, 50030, 1});
    Screen::press("离开");
    EXPECT_THAT(asked(), left);
}

TEST_F(DungeonCardsInTheGame, OpenWithTheRewardAndShowWhatTheServerGives) {
    constexpr int kCave = 1;
    enter();
    CWorld::instance()->setRewardDungeonMsg("经验 120");
    CWorld::instance()->setRewardDungeonID(kCave);
    // No popup is created here: the message and the ID in CWorld are enough for the running scene
    // to open it.
    Screen::waitFor("扫荡奖励");
    EXPECT_TRUE(Screen::shows("经验 120"));
    EXPECT_TRUE(Screen::shows("领取奖励"));
    runningScene<TAVWorldScene>()->refreshDungeonLotteryView({50581, 1, 50030, 1});
    EXPECT_TRUE(Screen::shows("离开"));
}
