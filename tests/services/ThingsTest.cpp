/*
 * Checks what happens to the things in a player's bag when he wears, uses, sells or opens them.
 * Most tests first settle a player with a prepared bag, then send requests as he would and compare
 * the notes that come back, in which the changes stand before the final yes or no. A refusal must
 * leave the bag as it was, so many tests go on with the same things after one and would notice a
 * loss. Others work on a World directly, or read the players' file to see what has been saved.
 */
#include <gmock/gmock.h>

#include "services/Newcomer.h"
#include "services/Progress.h"
#include "services/parts/DungeonBook.h"
#include "services/requests/Use.h"
#include "tests/PackedWorld.h"
#include "tests/services/VisitorTest.h"
#include "tests/support/TemporaryFolder.h"

using services::DungeonBook;
using services::Item;
using services::Player;
using services::Services;
using testing::Contains;
using testing::ElementsAre;
using testing::Not;
using testing::StartsWith;

namespace {

constexpr int32_t kFirstSlot = 20;
constexpr int32_t kSword = 100000, kCoat = 100002, kNewCoat = 100022, kBow = 100011, kEgg = 70000005;
constexpr int32_t kApple = 4001, kJuice = 50030, kBread = 50013, kMedal = 50060, kPurse = 50002,
                  kMoonCake = 50051;
constexpr int32_t kBlueprint = 200022, kBook = 310001, kLetter = 510001, kNameTag = 60000003;
constexpr int32_t kChest = 540001, kKey = 540011;
constexpr int32_t kSmallCandle = 50102, kGreatCandle = 50202;  // of courage, for one hour or two

/// A warrior, and what the servers answer when he does something with his things.
class Things : public VisitorTest {
protected:
    /// With these in the bag, one after the other, and nothing else but the clothes that newcomers have.
    void enter(
        std::vector<Item> items, const Change& change = [](Player&) {}) {
        // Slots below 20 keep what a newcomer has there, and the given items get 20, 21, 22 and so
        // on, whatever slot they came with. The change runs last, so it finds the items in place:
        // fillBag, for example, then fills what is left.
        VisitorTest::enter([&](Player& player) {
            std::erase_if(player.items, [](const Item& item) { return item.slot >= kFirstSlot; });
            for (size_t i = 0; i < items.size(); i++) {
                items[i].slot = kFirstSlot + static_cast<int32_t>(i);
                player.items.push_back(items[i]);
            }
            change(player);
        });
    }
    std::vector<std::string> use(int32_t item, int32_t slot = kFirstSlot) {
        return ask("8:4:" + std::to_string(slot) + ":" + std::to_string(item) + ":0");
    }
};

}  // namespace

TEST_F(Things, AreWornAndTakenOffWhereOthersSeeIt) {
    Visitor neighbour(m_services, "栗子");
    enter({{.id = kNewCoat}, {.id = kBow}, {.id = kApple}}, [](Player& player) { player.level = 10; });
    neighbour.ask("13:0");
    // The new coat goes from slot 20 to slot 1, and the old one takes its place in 20. With the
    // bow in 21 and the apple in 22, the first free slot is 23, and that is where the new coat
    // lands when it is taken off.
    EXPECT_THAT(ask("8:2:20:100022"),
                ElementsAre("103 5=50003", "102 20 and 1 swapped", StartsWith("7 yes")));
    EXPECT_THAT(notes::of(neighbour.ask("13:0")), Contains("103 5=50003"));
    EXPECT_THAT(ask("8:3:1:100022"), ElementsAre("103 5=50001", "102 23 and 1 swapped", StartsWith("101 14="),
                                                 StartsWith("7 yes")));
    EXPECT_THAT(ask("8:3:1:100022"), ElementsAre(StartsWith("7 no")));
    EXPECT_THAT(ask("8:2:21:100011"), ElementsAre("7 no 这是给猎人用的。"));
    EXPECT_THAT(ask("8:2:22:4001"), ElementsAre("7 no 这个穿不上。"));

    // Entering again starts from a fresh bag, this time without the higher level and with no free
    // slot, so the coat can neither be put on nor the old one taken off.
    enter({{.id = kNewCoat}}, fillBag);
    EXPECT_THAT(ask("8:2:20:100022"), ElementsAre("7 no 到了10级才能用。"));
    EXPECT_THAT(ask("8:3:1:100002"), ElementsAre(StartsWith("7 no 背包满了")));
}

TEST_F(Things, DoWhatTheyPromiseOrStay) {
    const auto wound = [](Player& player) {
        player.hitPoints = 10;
        player.pets.front().wounds = 5;
    };
    // The apple lifts 10 hit points by 100 to 110. The first bread heals the pet's wounds, so the
    // second finds nothing to heal and has to stay in the bag.
    enter({{.id = kApple, .count = 2}, {.id = kBread, .count = 2}, {.id = kJuice}}, wound);
    EXPECT_THAT(use(kApple), ElementsAre("101 14=110", "102 less in 20: 1", "7 yes 恢复了100点生命。"));
    EXPECT_THAT(use(kBread, 21),
                ElementsAre(StartsWith("124 14="), "102 less in 21: 1", StartsWith("7 yes")));
    EXPECT_THAT(use(kBread, 21), ElementsAre("7 no 宠物们都没有受伤。"));
    EXPECT_THAT(use(kJuice, 22), Contains(StartsWith("7 yes 恢复了")));

    // The numbers follow from the start: 60 energy and 20 make 80, and a purse with 200 brings the
    // silver to 300, as 100 were there before. The second blueprint is refused because the first
    // has already taught its formula.
    enter({{.id = kMedal}, {.id = kMoonCake}, {.id = kPurse, .count = 2}, {.id = kBlueprint, .count = 2}},
          [](Player& player) {
              player.level = 10;
              player.energy = 60;
          });
    EXPECT_THAT(use(kMedal), ElementsAre("101 42=20", "102 less in 20: 1", StartsWith("7 yes")));
    EXPECT_THAT(use(kMoonCake, 21), ElementsAre("133 80", "102 less in 21: 1", "7 yes 恢复了20点活力。"));
    EXPECT_THAT(use(kPurse, 22), ElementsAre("101 8=300", "102 less in 22: 1", "7 yes 获得：银币200"));
    EXPECT_THAT(use(kBlueprint, 23), ElementsAre("126", "102 less in 23: 1", "7 yes 学会了锻造溪石上衣。"));
    EXPECT_THAT(use(kBlueprint, 23), ElementsAre("7 no 这张图纸你已经会了。"));
    EXPECT_THAT(use(kMedal), ElementsAre("7 no 背包里已经没有这个了。"));

    enter({{.id = kMoonCake}, {.id = kBook}, {.id = kLetter}, {.id = kMedal}});
    EXPECT_THAT(use(kMoonCake), ElementsAre("7 no 活力已经是满的了。"));
    EXPECT_THAT(use(kBook, 21), ElementsAre("7 no 学技能的时候会用到它。"));
    EXPECT_THAT(use(kLetter, 22), ElementsAre("7 no 它现在派不上用场。"));
    EXPECT_THAT(use(kMedal, 23), ElementsAre("7 no 到了10级才能用。"));
}

TEST_F(Things, HatchWhileTheEggIsStillThere) {
    enter({{.id = kEgg}});
    EXPECT_THAT(use(kEgg),
                ElementsAre("123", StartsWith("124 14="), "102 less in 20: 1", StartsWith("7 yes")));
    // A newcomer has a pet already, so with room for one the egg can't hatch.
    enter({{.id = kEgg}}, [](Player& player) { player.maxPets = 1; });
    EXPECT_THAT(use(kEgg), ElementsAre(StartsWith("7 no 宠物栏满了")));
}

TEST_F(Things, AreInChestsThatHaveAKey) {
    enter({{.id = kChest, .count = 2}, {.id = kKey}});
    EXPECT_THAT(use(kChest).back(), StartsWith("7 yes 获得："));
    EXPECT_THAT(use(kChest), ElementsAre("7 no 没有银钥匙，打不开。"));

    // A player who opens many chests finds books, but only those of his own job.
    constexpr int32_t kMany = 90;
    // There are as many chests and keys as turns in the loop, so no turn fails for want of either.
    // What a chest holds is drawn by chance; that the books of other jobs are missing says
    // something only after this many draws.
    enter({{.id = kChest, .count = kMany}, {.id = kKey, .count = kMany}});
    std::string found;
    for (int32_t i = 0; i < kMany; i++) found += use(kChest).back() + "\n";
    EXPECT_THAT(found, testing::HasSubstr("战士手札×3"));
    for (const char* book : {"侠客手札", "法师手札", "猎人手札"})
        EXPECT_THAT(found, Not(testing::HasSubstr(book)));
}

TEST_F(Things, AreDrawnWhereThereIsRoomForAll) {
    constexpr int32_t kCharm = 60000001, kGoldenKey = 540012;
    // The bag is full, but the stacks of 9 could still take a few more, and a draw of such things
    // would fit. It has to be refused nevertheless, whatever would have come. 50 tries with 9
    // chests also show that a refusal takes nothing: otherwise the chests would be gone after
    // nine.
    enter({{.id = kChest, .count = 9},
           {.id = kKey, .count = 9},
           {.id = kCharm, .count = 9},
           {.id = kJuice},
           {.id = kGoldenKey}},
          [](Player& player) {
              player.part<DungeonBook>().dungeons = {{.dungeon = 1, .level = 3}};
              fillBag(player);
          });
    // Now and then something would come that lies there already, or money.
    constexpr int kTries = 50;
    for (const char* draw : {"8:4:20:540001:0", "34:1:1", "59:1"})
        for (int i = 0; i < kTries; i++)
            ASSERT_THAT(ask(draw), ElementsAre(testing::HasSubstr(" no 先在背包里空出"))) << draw;
}

TEST(ThingsInChests, AreBoundAsTheChestIs) {
    services::World world("resources", packedWorld(), "");
    for (const bool isBound : {true, false}) {
        Player player = services::newcomer(world, "小麦", 1, 0);
        player.items = {{.slot = kFirstSlot, .id = kKey, .count = 99}};
        // The chest is made anew for each turn and isn't in the bag, so just the 99 keys there run
        // down. The loop ends with a book in the bag, so the search below finds one.
        while (countInBag(player, kBook) == 0)
            services::use({.id = kChest, .isBound = isBound}, player, world);
        EXPECT_EQ(std::ranges::find(player.items, kBook, &Item::id)->isBound, isBound);
    }
}

TEST_F(Things, BurnUntilTheirTimeIsOver) {
    enter({{.id = kSmallCandle, .count = 2}, {.id = kGreatCandle, .count = 2}});
    EXPECT_THAT(use(kSmallCandle), Contains("114 begins 150011"));
    EXPECT_THAT(use(kSmallCandle), ElementsAre("7 no 已经有一支这样的蜡烛点着了。"));
    // The greater candle puts out the smaller one and takes its place. The other way round is
    // refused, or a player would lose the better one by mistake.
    const std::vector<std::string> better = use(kGreatCandle, 21);
    EXPECT_THAT(better, testing::IsSupersetOf({"114 ends 150011", "114 begins 150012"}));
    EXPECT_THAT(use(kSmallCandle), ElementsAre("7 no 已经有一支这样的蜡烛点着了。"));
}

TEST(Candles, BurnDownForWhoIsAwayToo) {
    constexpr int32_t kSmall = 150011, kGreat = 150012;
    services::World world("resources", packedWorld(), "");
    const Player& away = settle(world, "小麦", [](Player& player) {
        // The great candle ends at this very moment, while the small one has no end given. The
        // player never enters; one request to the world has to be enough to clear away what is
        // over, even for him.
        player.blessings = {{.buff = kSmall}, {.buff = kGreat, .end = services::now()}};
    });
    services::Reply reply;
    answer(services::Request("p=0&s=0&d=1&t=0&sn=1"), world, reply);
    ASSERT_EQ(away.blessings.size(), 1);
    EXPECT_EQ(away.blessings.front().buff, kSmall) << "it never ends";
}

TEST_F(Things, AreSoldForWhatTheyAreWorth) {
    enter({{.id = kApple, .count = 5}, {.id = kLetter}});
    // An apple brings 2, so two of them lift the silver from 100 to 104. Three are left, which
    // makes 4 too many in the next requests; slot 1 holds clothes and slot 30 nothing. The last
    // sale of 3 shows that the refusals took none.
    EXPECT_THAT(ask("32:20:2"), ElementsAre("102 less in 20: 2", "101 8=104", "30 yes "));
    for (const char* request : {"32:20:4", "32:20:0", "32:20:-1", "32:1:1", "32:30:1"})
        EXPECT_THAT(ask(request), ElementsAre("30 no 背包里没有这么多。")) << request;
    EXPECT_THAT(ask("32:21:1"), ElementsAre("30 no 没有人收这个。"));
    EXPECT_THAT(ask("32:20:3"), ElementsAre("102 less in 20: 3", "101 8=110", "30 yes "));
}

TEST_F(Things, HaveMoreRoomForDiamonds) {
    enter({}, [](Player& player) { player.diamonds = 100; });
    // The first enlargement costs 60 of the 100 diamonds. The 40 that remain don't pay for
    // another.
    EXPECT_THAT(ask("8:6:1"), ElementsAre("101 6=40 83=54", "7 yes 背包变大了！"));
    EXPECT_THAT(ask("8:6:1"), ElementsAre("7 no 钻石不够。"));
    enter({}, [](Player& player) { player.bagSize = 240; });
    EXPECT_THAT(ask("8:6:1"), ElementsAre("7 no 背包已经不能再大了。"));
}

TEST_F(Things, GiveNewNames) {
    constexpr int32_t kPetTag = 60000004;
    Visitor neighbour(m_services, "栗子");
    enter({{.id = kNameTag, .count = 2}, {.id = kPetTag}});
    neighbour.ask("13:0");
    EXPECT_THAT(ask("28:1:0:栗子"), ElementsAre("25 no 已经有人叫这个名字了。"));
    EXPECT_THAT(ask("28:1:0:a b"), ElementsAre(StartsWith("25 no 名字要用")));
    // Two requests were refused before this one, yet the count falls from 2 to 1: a tag is used up
    // just when the name is really given.
    EXPECT_THAT(ask("28:1:0:大麦"), ElementsAre("102 less in 20: 1", "122", "25 yes "));
    EXPECT_THAT(notes::of(neighbour.ask("13:0")), Contains("122"));
    EXPECT_THAT(ask("28:2:1:大麦"), ElementsAre("25 no 只有会长才能给公会改名。"));

    // The neighbour's sheep is the first pet of all, and this one's the second.
    EXPECT_THAT(ask("28:3:2:棉花糖"), testing::IsSupersetOf({"102 less in 21: 1", "123", "25 yes "}));
    EXPECT_THAT(notes::of(neighbour.ask("13:0")), Contains("123")) << "it walks along";
    EXPECT_THAT(ask("28:3:2:棉花"), ElementsAre("25 no 要有一块宠物改名牌才行。"));
}

TEST(ThingsOfPlayers, AreInTheFileBeforeTheirOwnerHearsOfThem) {
    const TemporaryFolder folder;
    Services services({.world = packedWorld(), .players = folder.path("players.json")});
    services.settle("小麦", [](Player& player) { player.items = {{.slot = 20, .id = kApple, .count = 5}}; });
    Visitor visitor(services, "小麦");
    const int32_t sold[] = {1, 2, 3};
    // As soon as the answer is here, the file must already show 4, then 3, then 2 apples. A copy
    // is read, so that the second Accounts never works on the file that the running servers are
    // using.
    for (const int32_t count : sold) {
        visitor.ask("32:20:1");
        std::filesystem::copy_file(folder.path("players.json"), folder.path("copy.json"),
                                   std::filesystem::copy_options::overwrite_existing);
        services::Accounts saved(folder.path("copy.json"));
        EXPECT_EQ(saved.playerNamed("小麦")->items.front().count, 5 - count);
    }
}

TEST(ThingsOfPlayers, OutliveTheServers) {
    const TemporaryFolder folder;
    const std::string file = folder.path("players.json");
    // The first and the last gem are set and the places between are empty, so a list that is cut
    // short or closed up would be noticed.
    const Item sword{
        .slot = 3, .id = kSword, .isBound = true, .improvement = 4, .gems = {530011, 0, 0, 0, 0, 530021}};
    {
        // The servers have to be gone before the file is read, hence the block of their own.
        Services services({.world = packedWorld(), .players = file});
        services.settle("小麦", [&](Player& player) {
            player.items = {sword};
            // INT64_MAX can't pass through a floating-point number unchanged, so the end has to be
            // saved as an integer.
            player.blessings = {{.buff = 150011, .end = INT64_MAX}};
            player.formulas = {kNewCoat};
        });
    }
    {
        services::Accounts accounts(file);
        const Player& player = *accounts.playerNamed("小麦");
        EXPECT_EQ(player.items.front().gems, sword.gems);
        EXPECT_EQ(player.items.front().improvement, 4);
        EXPECT_TRUE(player.items.front().isBound);
        EXPECT_EQ(player.blessings.front().end, INT64_MAX);
        EXPECT_THAT(player.formulas, ElementsAre(kNewCoat));
    }

    // An old file, in which items only have an id and a count, and eggs still have their old ids.
    folder.write("players.json", R"({"accounts": [], "players": [{"id": 10001, "name": "小麦",
                                     "items": [{"slot": 20, "id": 360005, "count": 1},
                                               {"slot": 3, "id": 100000, "gems": [530011, 0]}]}]})");
    services::Accounts accounts(file);
    const std::vector<Item>& items = accounts.playerNamed("小麦")->items;
    EXPECT_EQ(items.front().id, kEgg);
    // What the old file leaves out gets the default of an Item, and the two gems it lists are
    // filled up with zeros to the full number of places.
    EXPECT_EQ(items.back(), (Item{.slot = 3, .id = kSword, .gems = {530011}}))
        << "nobody knows: it isn't bound";
}
