/*
 * Brings a warrior to the blacksmith and checks the answers to requests 39, 40 and 41, which forge
 * a thing, improve one, and set or take out gems. enter() gives him a bag, silver and two formulas
 * before he connects; what succeeds changes his things, so later requests of a test build on
 * earlier ones. The verdict comes last in an answer, after the notes about what changed.
 */
#include <gmock/gmock.h>

#include "services/fights/Totals.h"
#include "tests/services/VisitorTest.h"

using services::Item;
using services::Player;
using testing::AllOf;
using testing::Contains;
using testing::ElementsAre;
using testing::HasSubstr;
using testing::StartsWith;

namespace {

constexpr int32_t kCoat = 100022, kSword = 100000, kCloth = 300003, kDust = 300008;
// An index into player.items; the requests name the same sword by its slot, 3.
constexpr size_t kSwordsPlace = 2;  // among the things of a newcomer
constexpr int32_t kGem = 530011, kNextGem = 530012, kGreatGem = 530014, kApple = 4001;

/// A warrior of level 10 at the blacksmith's, in an old coat, and what the servers answer.
class Forge : public VisitorTest {
protected:
    void enter(
        const std::vector<Item>& bag, const Change& change = [](Player&) {}) {
        VisitorTest::enter([&](Player& player) {
            // What is worn stays and the new bag goes behind it, so kSwordsPlace remains valid.
            std::erase_if(player.items,
                          [](const Item& item) { return item.slot >= services::kFirstBagSlot; });
            player.items.insert(player.items.end(), bag.begin(), bag.end());
            player.level = 10;
            player.silver = 5000;
            player.formulas = {kCoat, kNextGem};
            change(player);
        });
    }
};

}  // namespace

TEST_F(Forge, MakesWhatIsWornIntoSomethingBetter) {
    const std::vector<Item> materials = {{.slot = 20, .id = kCloth, .count = 8},
                                         {.slot = 21, .id = kDust, .count = 4}};
    enter(materials);
    // The worn coat in slot 1 is a material too: it goes, the new one takes its slot, and 5000
    // silver less 240 leave 4760. Hence the second try lacks a coat.
    EXPECT_THAT(ask("39:100022:false"),
                ElementsAre("102 less in 20: 8", "102 less in 21: 4", "102 slot 1: 1", "101 8=4760",
                            "103 5=50003", "39 yes 锻造出了溪石上衣！"));
    EXPECT_THAT(ask("39:100022:false"), ElementsAre("39 no 材料不够，还差1个枫叶上衣。"));
    EXPECT_THAT(ask("39:100042:false"), ElementsAre("39 no 你还没有学会锻造它。"));

    enter(materials, [](Player& player) { player.level = 9; });
    EXPECT_THAT(ask("39:100022:false"), ElementsAre("39 no 材料不够，还差1个枫叶上衣。"))
        << "it couldn't be worn";
}

TEST_F(Forge, SellsMissingMaterialsToImportantPlayers) {
    // One cloth short of the 8 needed; the true in the requests asks to buy what is missing.
    const std::vector<Item> materials = {{.slot = 20, .id = kCloth, .count = 7},
                                         {.slot = 21, .id = kDust, .count = 4}};
    enter(materials, [](Player& player) { player.vipLevel = 6; });
    EXPECT_THAT(ask("39:100022:true"), ElementsAre("39 no 开通7级VIP才能使用这个功能"));
    enter(materials, [](Player& player) {
        player.vipLevel = 7;
        player.diamonds = 0;
    });
    EXPECT_THAT(ask("39:100022:true"), ElementsAre("39 no 钻石不够。"));
    enter(materials, [](Player& player) {
        player.vipLevel = 7;
        player.diamonds = 1000;
    });
    EXPECT_THAT(ask("39:100022:true").back(), "39 yes 锻造出了溪石上衣！");
    EXPECT_THAT(ask("39:530012:true").back(), StartsWith("39 no"))
        << "no gem of the level below can be bought";
}

TEST_F(Forge, ImprovesUntilTheBestLevel) {
    enter({{.slot = 20, .id = kApple}}, [](Player& player) {
        player.silver = 1'000'000;
        player.items.at(kSwordsPlace).improvement = 8;
    });
    const std::string sword = "40:3:" + std::to_string(kSword);
    int improved = 0;
    // Success is a matter of luck, so up to 100 tries are allowed, and the million of silver is
    // there to pay for them. From 8 the sword can rise twice, to 9 and 10, and then the best level
    // is reached.
    for (int tries = 0; tries < 100 && improved < 2; tries++) {
        const std::vector<std::string> answer = ask(sword);
        const bool works = answer.back().starts_with("37 yes");
        ASSERT_EQ(answer.size(), works ? 3u : 2u) << "silver is gone either way";
        if (!works) continue;
        EXPECT_EQ(answer.at(1), "125 slot 3: 2=" + std::to_string(9 + improved));
        improved++;
    }
    EXPECT_THAT(ask(sword), ElementsAre("37 no 已经强化到最高级了。"));
    EXPECT_THAT(ask("40:20:4001"), ElementsAre(StartsWith("37 no")));

    enter({}, [](Player& player) { player.silver = 10; });
    EXPECT_THAT(ask(sword), ElementsAre("37 no 银币不够。"));
}

TEST_F(Forge, ChangesGems) {
    enter({{.slot = 20, .id = kGem, .count = 2}, {.slot = 21, .id = kGreatGem}, {.slot = 22, .id = kApple}});
    EXPECT_THAT(ask("41:1:5:3:20"),
                ElementsAre("102 less in 20: 1", "125 slot 3: 8=530011", "38 yes 宝石镶好了！"));
    EXPECT_THAT(ask("41:2:5:3"), ElementsAre("102 slot 20: 2", "125 slot 3: 8=0", "38 yes 宝石取下来了。"));
    // In order: a place that is empty again, a gem the sword doesn't take, an apple, an empty
    // slot, and a gem set into a gem.
    for (const char* refused : {"41:2:5:3", "41:1:0:3:21", "41:1:0:3:22", "41:1:0:3:40", "41:1:0:20:20"})
        EXPECT_THAT(ask(refused), ElementsAre(StartsWith("38 no"))) << refused;

    enter({}, [](Player& player) {
        player.items.at(kSwordsPlace).gems.front() = kGem;
        fillBag(player);
    });
    EXPECT_THAT(ask("41:2:0:3"), ElementsAre(StartsWith("38 no 背包满了")));

    enter({}, [](Player& player) {
        constexpr int32_t kGemOfLife = 530031;
        player.items.at(kSwordsPlace).gems.front() = kGemOfLife;
        player.hitPoints = 10000;
    });
    // The space before 14= keeps a longer number such as 114 from matching.
    EXPECT_THAT(ask("41:2:0:3"), Contains(AllOf(StartsWith("101 "), HasSubstr(" 14="))))
        << "what it gave is gone";
}

TEST_F(Forge, LeavesBoundWhatWasBound) {
    const auto offer = [&](int32_t slot, int32_t item) {
        return ask("44:1:" + std::to_string(slot) + ":" + std::to_string(item) + ":1:10:0").back();
    };
    constexpr const char* kIsBound = "42 no 这个不能卖给别人。";
    enter({{.slot = 20, .id = kSword}, {.slot = 21, .id = kGem, .isBound = true}, {.slot = 22, .id = kGem}});
    // The bound gem goes to place 0 and the free one to place 1; the first alone stops the sale.
    // Taken out, they return to slots 21 and 22, since bound and free things don't share a pile,
    // and the sword itself was never bound.
    ask("41:1:0:20:21");
    ask("41:1:1:20:22");
    EXPECT_EQ(offer(20, kSword), "42 no 上面镶着绑定的宝石，取下来才能卖。");
    ask("41:2:0:20");
    EXPECT_EQ(offer(21, kGem), kIsBound);
    ask("41:2:1:20");
    EXPECT_THAT(offer(22, kGem), StartsWith("42 yes"));
    EXPECT_THAT(offer(20, kSword), StartsWith("42 yes"));

    // Two bound gems and a free one become a bound gem; three free ones don't.
    enter({{.slot = 20, .id = kGem, .count = 4}, {.slot = 21, .id = kGem, .count = 2, .isBound = true}});
    // Three gems make one, bound ones first: the 2 of slot 21 and 1 of slot 20. The result is
    // bound and takes the emptied slot 21. The 3 left in slot 20 then make a free gem, which stays
    // apart from the bound one.
    EXPECT_THAT(ask("39:530012:false"), Contains("102 slot 21: 1"));
    EXPECT_EQ(offer(21, kNextGem), kIsBound);
    EXPECT_THAT(ask("39:530012:false"), Contains("102 slot 20: 1"));
    EXPECT_THAT(offer(20, kNextGem), StartsWith("42 yes"));
}
