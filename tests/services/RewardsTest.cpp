/*
 * Checks the gifts for signing in, for staying online, for the day's targets and for codes: they
 * come once, they are refused when the bag is full without being lost, and those of a day begin
 * anew with the next. Most tests write a state into the player with enter, send requests and
 * compare the notes of the replies. Two do without the fixture: one reads the players' file after
 * the services have ended, the other looks up the goods on offer in the game's table.
 */
#include <gmock/gmock.h>

#include <thread>

#include "services/Progress.h"
#include "services/World.h"
#include "services/parts/DaysWork.h"
#include "services/parts/Donations.h"
#include "services/parts/DungeonBook.h"
#include "services/parts/GiftsTaken.h"
#include "services/parts/OnlineGift.h"
#include "tests/PackedWorld.h"
#include "tests/services/VisitorTest.h"
#include "tests/support/LocalDays.h"
#include "tests/support/TemporaryFolder.h"

using services::DaysWork;
using services::Donations;
using services::DungeonBook;
using services::GiftsTaken;
using services::OnlineGift;
using services::Player;
using services::Services;
using testing::Contains;
using testing::ElementsAre;
using testing::StartsWith;

namespace {

class Rewards : public VisitorTest {
protected:
    /// With nothing in the bag.
    void enter(const Change& change) {
        // The bag is emptied first, so that a change can fill it again, and so that the first gift
        // lands in slot 20.
        VisitorTest::enter([&](Player& player) {
            player.items.clear();
            change(player);
        });
    }

    static constexpr const char* kSignIn = "54";
    static constexpr const char* kTakeGift = "60";
    const int32_t m_today = services::today();
};

}  // namespace

TEST_F(Rewards, BringTheNextGiftOfTheMonthOnceADay) {
    // Days are written as year, month and day in one number. Cutting off the day and adding 40
    // gives one that no calendar has: 20200101 would become 20200140. So neither of the two can be
    // today, which would refuse the gift.
    const int32_t otherDays = m_today / 100 * 100 + 40;  // of this month, whatever today is
    // Two days of this month and one of another: only the two count towards which gift is next.
    enter([&](Player& player) { player.part<GiftsTaken>().signIns = {20200101, otherDays, otherDays + 1}; });
    EXPECT_THAT(ask(kSignIn), ElementsAre("102 slot 20: 5", "52 yes "));
    EXPECT_THAT(ask(kSignIn), ElementsAre("52 no 今天已经签到过了。"));

    enter(fillBag);
    EXPECT_THAT(ask(kSignIn), ElementsAre(StartsWith("52 no 背包满了")));
    EXPECT_THAT(ask(kSignIn), ElementsAre(StartsWith("52 no 背包满了"))) << "it can still be had";
}

TEST_F(Rewards, ForStayingComeOneAfterTheOther) {
    enter([](Player& player) { player.part<OnlineGift>() = {.id = 2, .wait = 0}; });
    // With no time left to wait, the gift comes at once. Control 137 then announces the next one,
    // whose time has only begun, so asking again is too early.
    EXPECT_THAT(ask(kTakeGift), ElementsAre("102 slot 20: 3", "58 yes ", "137 8"));
    EXPECT_THAT(ask(kTakeGift), ElementsAre(StartsWith("58 no 时间还没到")));

    // Gift 6 is the day's last, and after it the id is 7, which stands for all taken.
    enter([](Player& player) { player.part<OnlineGift>() = {.id = 6, .wait = 0}; });
    EXPECT_THAT(ask(kTakeGift), Contains("58 yes "));
    EXPECT_THAT(ask(kTakeGift), ElementsAre(StartsWith("58 no 今天的礼物都领完了")));

    enter([](Player& player) {
        player.part<OnlineGift>() = {.id = 2, .wait = 0};
        fillBag(player);
    });
    EXPECT_THAT(ask(kTakeGift), ElementsAre(StartsWith("58 no 背包满了")));
    EXPECT_THAT(ask(kTakeGift), ElementsAre(StartsWith("58 no 背包满了"))) << "it still waits";

    enter([](Player& player) {
        player.part<OnlineGift>() = {.id = 2, .wait = 0};
        // The gift was ready, but on a day long past. The request first begins a new day, which
        // puts the first gift and its full wait in place of it.
        player.part<DaysWork>().day = 20200101;
    });
    EXPECT_THAT(ask(kTakeGift), ElementsAre(StartsWith("58 no 时间还没到"))) << "another day, the first gift";
}

TEST_F(Rewards, AndAllElseOfTheDayBeginAnewAtMidnight) {
    const LocalDays days;
    // Asked for only now that `days` exists, as m_today was already set with the fixture.
    const int32_t today = services::today();
    enter([&](Player& player) {
        player.level = 10;
        player.part<GiftsTaken>().signIns = {today};
        player.part<OnlineGift>() = {.id = 7};  // all are taken
        player.part<DaysWork>().fightsWon = 3;
        player.energyBought = player.part<Donations>().made = player.part<Donations>().rewarded = 1;
        player.part<DungeonBook>().dungeons = {{.dungeon = 1, .tries = 2, .bought = 1}};
    });
    EXPECT_THAT(ask(kSignIn), ElementsAre("52 no 今天已经签到过了。"));
    days.passMidnight();
    // Whatever request comes first after midnight brings the news of the reset. The three
    // attributes are those set to 1 above, and the dungeon's note leaves out what was bought
    // because that is 0 again.
    EXPECT_THAT(ask("13:0"),
                ElementsAre("101 35=0 56=0 57=0", "121 1: level 0, tries 0", "137 8", "144", "17"));
    EXPECT_THAT(ask("13:0"), ElementsAre("17"));
    EXPECT_THAT(ask(kSignIn), Contains("52 yes "));
    EXPECT_THAT(ask(kTakeGift), ElementsAre(StartsWith("58 no 时间还没到")));
    // The three fights won were enough before midnight, but they no longer count.
    EXPECT_THAT(ask("36:2:1"), ElementsAre("34 no 目标还没有完成呢。"));
}

TEST(RewardsOfServersThatEnd, KeepTheTimeThatAPlayerHasWaited) {
    constexpr int64_t kMinute = 60'000;
    const TemporaryFolder folder;
    // The block below ends the visitor and then the services before the file is read again, so
    // what is read is what they left behind.
    const std::string file = folder.path("players.json");
    {
        Services services({.world = packedWorld(), .players = file});
        services.settle("小麦",
                        [](Player& player) { player.part<OnlineGift>() = {.id = 1, .wait = kMinute}; });
        Visitor visitor(services, "小麦");
        // The wait counts in milliseconds, so some must pass for it to fall below 60'000.
        std::this_thread::sleep_for(std::chrono::milliseconds(5));
        visitor.ask("13:0");
    }
    EXPECT_LT(services::Accounts(file).playerNamed("小麦")->part<OnlineGift>().wait, kMinute);
}

TEST_F(Rewards, ForTheDaysTargetsComeOnceADay) {
    constexpr const char* kRewardForThreeFights = "36:2:1";
    // One fight short of the target.
    enter([&](Player& player) { player.part<DaysWork>() = {.day = m_today, .fightsWon = 2}; });
    EXPECT_THAT(ask(kRewardForThreeFights), ElementsAre("34 no 目标还没有完成呢。"));

    enter([&](Player& player) {
        player.level = 10;  // far from the next one
        player.part<DaysWork>() = {.day = m_today, .fightsWon = 3};
    });
    EXPECT_THAT(ask(kRewardForThreeFights), ElementsAre("102 slot 20: 5", "101 2=200", "34 yes "));
    EXPECT_THAT(ask(kRewardForThreeFights), ElementsAre("34 no 今天的奖励已经领过了。"));

    // Enough fights, but the record is of another day, so they count as none.
    enter([](Player& player) { player.part<DaysWork>() = {.day = 20200101, .fightsWon = 3}; });
    EXPECT_THAT(ask(kRewardForThreeFights), ElementsAre("34 no 目标还没有完成呢。")) << "another day";

    enter([&](Player& player) {
        player.part<DaysWork>() = {.day = m_today, .fightsWon = 3};
        fillBag(player);
    });
    EXPECT_THAT(ask(kRewardForThreeFights), ElementsAre(StartsWith("34 no 背包满了")));
    EXPECT_THAT(ask(kRewardForThreeFights), ElementsAre(StartsWith("34 no 背包满了"))) << "it still waits";
}

TEST_F(Rewards, ForCodesComeOnce) {
    // The code raises the VIP level, attribute 47, from 1 to 3.
    enter([](Player& player) { player.vipLevel = 1; });
    EXPECT_THAT(ask("53:WINDMILL"), ElementsAre("102 slot 20: 1", "101 47=3", StartsWith("51 yes 从今天起")));
    EXPECT_THAT(ask("53:WINDMILL"), ElementsAre("51 no 这个兑换码你已经用过了。"));
    // Small letters and a blank at the end make no difference, so this is the same code and
    // already used.
    EXPECT_THAT(ask("53:WindMill "), ElementsAre("51 no 这个兑换码你已经用过了。")) << "typed on a phone";
    EXPECT_THAT(ask("53:WINDMILLS"), ElementsAre(StartsWith("51 no 没有这个兑换码")));

    // A level above that of the code stays as it is, so no attributes are sent at all.
    enter([](Player& player) { player.vipLevel = 5; });
    EXPECT_THAT(ask("53:WINDMILL"), testing::Not(Contains(StartsWith("101"))));
}

TEST_F(Rewards, AreThingsThatExist) {
    const services::Tables tables(packedWorld() / "res/table.db");
    const services::Offers offers = services::readOffers("resources/offers.txt");
    std::vector<services::Goods> goods;
    for (const services::Target& target : offers.targets) {
        goods.push_back(target.reward);
        EXPECT_TRUE(std::filesystem::exists(packedWorld() / "package/game/gui/panelResources/dailyTarget" /
                                            ("daily_target_" + std::to_string(target.icon) + ".png")));
    }
    for (const auto& [word, code] : offers.codes)
        goods.insert(goods.end(), code.gifts.begin(), code.gifts.end());
    for (const services::Package& package : offers.packages)
        if (package.gift.id != 0) goods.push_back(package.gift);
    for (const services::Prize& prize : offers.prizes) goods.push_back(prize.goods);
    // Relies on row throwing for an id that the table doesn't have.
    for (const services::Goods& each : goods) EXPECT_NO_THROW(tables.row("tbl_item", each.id)) << each.id;
}
