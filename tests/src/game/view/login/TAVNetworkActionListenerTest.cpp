/*
 * Checks that the client recovers when the server has carried out a request but its answer is
 * lost. Each test enters the game, orders the loss for one kind of request, lets that request go
 * out and then presses the button to reconnect. After that the result has to arrive as if nothing
 * had happened, whether it is a purchase, news of another player, a path or a round of a fight.
 * The order of the loss has to stand before the request is sent.
 */
#include "game/view/login/TAVNetworkActionListener.h"

#include "game/data/player/TAVPlayer.h"
#include "game/data/world/TAVMapInfo.h"
#include "game/net/msg/TAVMsgMission.h"
#include "game/net/requests/BagRequests.h"
#include "game/net/requests/BlessingRequests.h"
#include "game/net/requests/MissionRequests.h"
#include "game/net/requests/PetRequests.h"
#include "game/net/requests/RewardRequests.h"
#include "game/net/requests/ShopRequests.h"
#include "game/net/requests/TradeRequests.h"
#include "game/net/requests/TravelRequests.h"
#include "game/view/battle/TAVBattleScene.h"
#include "game/view/scene/TAVSceneManager.h"
#include "game/view/shop/TAVNPCShopScene.h"
#include "game/view/widget/PanelnetLoading.h"
#include "game/world/CNPC.h"
#include "game/world/CWorld.h"
#include "game/world/FindPathMgr.h"
#include "game/world/TAVNotificationMgr.h"
#include "services/Player.h"
#include "services/parts/OnlineGift.h"
#include "tests/services/Visitor.h"
#include "tests/support/InTheGame.h"
#include "tests/support/RetryInterval.h"

namespace {

constexpr int32_t kVillage = 1001;
constexpr int32_t kForest = 1006;
constexpr int32_t kCave = 1;  // a dungeon there

/// The connection breaks when the server has done what it was asked for, and before the player hears of it.
class LostAnswers : public InTheGame {
protected:
    // A round is the row of failed attempts that ends with the prompt to reconnect, so two rounds
    // lose 2 * 5 = 10 answers. With too few losses an answer would get through early, and
    // reconnect() would wait for a prompt that doesn't come.
    static void loseAnswersTo(const std::string& request, int rounds = 1) {
        constexpr int kAttempts = 5;
        servers().order(services::Trouble::hungUp(), request, rounds * kAttempts);
    }
    // The prompt appears only after the attempts have failed, hence the wait before the press.
    static void reconnect() {
        Screen::waitFor("重新连接");
        Screen::press("重新连接");
    }
    static bool isPlayerWaiting() { return Screen::foremost<PanelnetLoading>() != nullptr; }
    /// What the client believes of the character and his gifts.
    static std::string known() {
        // One text for all that the requests below can change lets them share a single comparison.
        // A new case whose effect shows in none of these values would wait in vain for a
        // difference.
        std::string text = player().toString() + player().toStringPetList();
        const std::vector<int32_t> numbers = {player().m_money1, player().m_money3,
                                              TAVMapInfo::getTemplateID(CWorld::instance()->getMapID()),
                                              TAVNotificationMgr::instance()->getRewardID()};
        for (const int32_t number : numbers) text += std::to_string(number) + "\n";
        return text;
    }

private:
    const RetryInterval m_interval{10};
};

}  // namespace

/// Whatever has been asked, the client learns what the servers have done, and they have done it once.
TEST_F(LostAnswers, ComeWhenTheConnectionIsThereAgain) {
    constexpr int32_t kTea = 1, kHerb = 300006, kHerbs = 24, kBakery = 11, kApple = 4001;
    // The text picks out the request whose answers are lost, so it must fit no other. The second
    // number parts the two kinds of travel, 10:0 and 10:1, and the colon in "d=8:" keeps out a
    // longer number such as 80.
    const struct {
        const char* request;
        std::function<void()> ask;
    } cases[] = {
        {"d=8:", [] { BagRequests::sendBuyBag(1); }},
        {"d=10:0:", [] { TravelRequests::sendWorldJump(kVillage, 20, 24); }},
        {"d=10:1:", [] { TravelRequests::sendJumpDungeonIn(kCave); }},
        {"d=15:", [] { ShopRequests::sendBuyShop(kBakery, kApple, 2); }},
        {"d=30:", [] { MissionRequests::sendMission(TAVMsgMission::Accept, kTea); }},
        {"d=32:", [] { TradeRequests::sendSellItem(kHerbs, 2); }},
        {"d=38:", [] { PetRequests::sendAddPetCount(); }},
        {"d=53:", [] { RewardRequests::sendExchangCode("BREAD"); }},
        {"d=59:", [] { BlessingRequests::sendPrayerTen(); }},
        {"d=60", [] { RewardRequests::sendGetOnlienReward(); }},
    };
    for (const auto& [request, ask] : cases) {
        SCOPED_TRACE(request);
        // Each request must be able to succeed, or nothing would change: the cave is entered from
        // the forest, the purchases need money, the gift has no wait left, and two of the three
        // herbs are sold.
        enter([](services::Player& player) {
            player.level = 20;
            player.map = kForest;
            player.diamonds = player.silver = 10000;
            player.part<services::OnlineGift>() = {.id = 2, .wait = 0};
            player.items.push_back({.slot = kHerbs, .id = kHerb, .count = 3});
        });
        const std::string before = known();
        // With two rounds the connection is given up twice for the same request, so that a
        // repetition of the repetition is covered too.
        constexpr int kRounds = 2;
        loseAnswersTo(request, kRounds);
        ask();
        for (int round = 0; round < kRounds; ++round) reconnect();
        // The answer needs some frames after the reconnect, so the change is waited for and not
        // expected at once.
        Screen::waitUntil([&] { return known() != before; }, "what has been done");
        const std::string after = known();
        // Entering again replaces what the client believes with what the servers hold. If they had
        // sold twice while the client heard of one sale, the two texts would differ.
        comeBack();
        EXPECT_EQ(after, known()) << "is what the servers know";
    }
}

TEST_F(LostAnswers, ShowInTheWindowThatHasAskedAndWaits) {
    enter([](services::Player& player) { player.silver = 1000; });
    TAVSceneManager::gotoNPCShop(11);
    Screen::waitFor("烤苹果");
    loseAnswersTo("d=15:");
    // Follows the lost answers: the one after the reconnect does arrive, but half a second late.
    // That leaves time to look at the window while the request is still open.
    servers().order(services::Trouble::slow(std::chrono::milliseconds(500)), "d=15:");
    Screen::press("购买");
    Screen::press("确定");
    reconnect();
    engine::TestDriver::frame();
    EXPECT_TRUE(isPlayerWaiting()) << "or he could buy twice";
    // 1000 silver less 6 for one purchase; a second one would leave 988.
    Screen::waitFor("994");
    Screen::waitUntil([] { return !isPlayerWaiting(); }, "the end of the wait");
    EXPECT_TRUE(runningScene<TAVNPCShopScene>());
}

TEST_F(LostAnswers, BringTheNewsThatCameAlong) {
    enter();
    Visitor friendly(servers(), "栗子");
    const auto isThere = [&] { return CWorld::instance()->getModel(friendly.player) != nullptr; };
    Screen::waitUntil(isThere, "the friend");
    // Ordered before the friend leaves, so that the news of it travels in an answer that is lost
    // and has to be delivered after the reconnect.
    loseAnswersTo("d=13:");
    // The same world jump as "d=10:0:" above, written out by hand. It leads to map 1006, the
    // forest, and so out of the player's sight.
    friendly.ask("10:0:1006:21:44");
    reconnect();
    Screen::waitUntil([&] { return !isThere(); }, "the farewell");
    EXPECT_FALSE(isPlayerWaiting()) << "he hasn't asked for anything";
}

TEST_F(LostAnswers, LetTheSearchForAWayGoOn) {
    enter();
    // The search has to outlast the loss: its notice is expected only after the reconnect.
    loseAnswersTo("d=26:");
    FindPathMgr::instance()->startFindPath(kForest, 20, 20);
    reconnect();
    Screen::waitFor("开始寻路");
}

TEST_F(LostAnswers, LetTheFightGoOn) {
    constexpr int32_t kMushroom = 261, kItsGroup = 61;
    enter([](services::Player& player) {
        player.level = 20;
        player.map = kForest;
    });
    // front() needs at least one such NPC on the map, so the character must stand in the forest
    // before this.
    CWorld::instance()->toMonsterBattle(kItsGroup,
                                        CWorld::instance()->getNPCList(kMushroom).front()->getNPCIndex());
    waitForScene<TAVBattleScene>("the fight");
    Screen::waitFor("确定");
    // Ordered only when the fight is on and waits for commands, so that the way into it isn't
    // disturbed.
    loseAnswersTo("d=18:");
    Screen::press("确定");  // what the player does
    Screen::press("确定");  // and his pet
    reconnect();
    // The second round can be shown only when the outcome of the first has reached the client.
    Screen::waitForPart("第 2 回合");
}
