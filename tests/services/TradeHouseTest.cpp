/*
 * Follows goods through the trade house, from the offer through search and purchase to the
 * payment, with one player who sells, another who buys, and residents whose goods are there from
 * the start. Replies are read in two ways: as short notes where the outcome counts, and field by
 * field where the goods themselves do. A sold good stays with its seller until he collects the
 * diamonds, so its status decides what he may still do with it. The last two tests use a World
 * without visitors, to look at what is saved and at what the residents offer.
 */
#include "services/TradeHouse.h"

#include <gmock/gmock.h>

#include <set>
#include <stdexcept>

#include "services/Clothes.h"
#include "services/World.h"
#include "tests/PackedWorld.h"
#include "tests/services/VisitorTest.h"

using services::Item;
using services::Player;
using testing::Contains;
using testing::ElementsAre;
using testing::IsEmpty;
using testing::SizeIs;
using testing::StartsWith;

namespace {

constexpr int32_t kApple = 4001, kSword = 100020, kPurse = 50002, kGem = 530011;
constexpr int32_t kFirstSlot = 20;

/// A good as clients hear of it.
struct Good {
    int64_t id = 0;
    std::string seller = {};
    int64_t item = 0;
    int64_t count = 0;
    int64_t price = 0;
    // It is 1 while the good waits for a buyer and 3 once it is sold and the diamonds can be
    // collected.
    int64_t status = 0;
    int64_t minutes = 0;
    int64_t firstGem = 0;
    int64_t improvement = 0;
};

// The fields have no names on the wire, so they must be read in just this order. Those that no
// test needs are read or skipped all the same, as the next ones would otherwise be taken from the
// wrong place.
Good readGood(Wire in) {
    Good good;
    good.id = in.number(4);
    EXPECT_EQ(in.number(1), 1) << "an item";
    in.number(4);
    good.seller = in.text();
    good.item = in.number(4);
    good.count = in.number(4);
    good.price = in.number(4);
    in.number(4);
    good.status = in.number(1);
    good.minutes = in.number(4);
    good.firstGem = in.number(4);
    in.take(12);
    good.improvement = in.number(1);
    return good;
}

/// Two players, and what residents offer.
class TradeHouse : public VisitorTest {
protected:
    // Each line is a count, an item, a price and, if there is one, an improvement. The last line
    // becomes the newest good, so searches list these from the bottom to the top.
    static constexpr const char* kOffers =
        "1 of 100020 for 480 improved 2\n"
        "1 of 200022 for 50\n"
        "9 of 300001 for 20\n"
        "1 of 100052 for 300\n";

    // The offers have to be there before the servers start, so they go to the base class. The
    // other visitor is optional because his player must be settled, with his diamonds, before he
    // comes in.
    TradeHouse() : VisitorTest({{"trade.txt", kOffers}}) {
        m_services.settle("栗子", [](Player& player) { player.diamonds = 1000; });
        m_other.emplace(m_services, "栗子");
    }

    /// With these in the bag, one after the other.
    void enter(std::vector<Item> items) {
        VisitorTest::enter([&](Player& player) {
            std::erase_if(player.items, [](const Item& item) { return item.slot >= kFirstSlot; });
            for (size_t i = 0; i < items.size(); i++) {
                items[i].slot = kFirstSlot + static_cast<int32_t>(i);
                player.items.push_back(items[i]);
            }
            player.diamonds = 100;
        });
    }

    // News may stand in front of the answer. Reading the number of a section moves past it, so the
    // caller goes on with what follows the 42.
    static Wire answerAmongNews(const std::string& reply) {
        Wire in(reply);
        for (int64_t controls = in.number(2); controls > 0; controls--)
            if (Wire control = in.section(); control.number(2) == 42) return control;
        throw std::runtime_error("there is no answer");
    }
    static std::vector<Good> list(Visitor& visitor, const std::string& request) {
        Wire answer = answerAmongNews(visitor.ask(request));
        answer.number(2);
        answer.text();
        answer.number(1);
        std::vector<Good> goods;
        for (int64_t count = answer.number(2); count > 0; count--)
            goods.push_back(readGood(answer.section()));
        return goods;
    }
    static std::vector<int64_t> itemsFound(Visitor& visitor, const std::string& filter) {
        std::vector<int64_t> items;
        for (const Good& good : list(visitor, "44:13:0:" + filter)) items.push_back(good.item);
        return items;
    }
    std::vector<Good> own() { return list(*m_visitor, "44:14"); }
    std::vector<std::string> askOther(const std::string& request) { return notes::of(m_other->ask(request)); }
    static std::string buying(const Good& good) { return "44:10:" + std::to_string(good.id); }

    std::optional<Visitor> m_other;
};

}  // namespace

TEST_F(TradeHouse, FindsGoodsOfOthers) {
    const std::string timber = hex("木");
    // A filter begins with the kind of goods, then comes the word to look for, in hexadecimal. The
    // last number is how many are wanted, and the one before it is the good after which to go on.
    // Zero or nothing leaves a field open. A percent sign must be taken as it is and not stand for
    // any text.
    const std::pair<std::string, std::vector<int64_t>> searches[] = {
        {"0::0:0:0:0:10", {100052, 300001, 200022, 100020}},  // the newest first
        {"0::0:0:0:0:2", {100052, 300001}},
        {"2::0:0:0:0:10", {100052, 100020}},
        {"3::0:0:0:0:10", {200022}},
        {"4::0:0:0:0:10", {300001}},
        {"0::1:20:0:0:10", {100052, 300001, 200022, 100020}},
        {"0::21:40:0:0:10", {}},
        {"0::0:0:2:0:10", {200022, 100020}},
        {"0:" + timber + ":0:0:0:0:10", {300001}},
        {"0:" + hex("%") + ":0:0:0:0:10", {}},
    };
    for (const auto& [filter, items] : searches) EXPECT_EQ(itemsFound(*m_other, filter), items) << filter;

    const std::vector<Good> first = list(*m_other, "44:13:0:0::0:0:0:0:2");
    // The next page begins behind the last good of the first one, which is named by its id and not
    // by a position.
    const std::string next = "0::0:0:0:" + std::to_string(first.back().id) + ":10";
    EXPECT_THAT(itemsFound(*m_other, next), ElementsAre(200022, 100020));
}

TEST_F(TradeHouse, BringsThingsFromOnePlayerToAnother) {
    enter({{.id = kSword, .improvement = 3, .gems = {kGem, 0, 0, 0, 0, kGem}}, {.id = kApple, .count = 5}});
    EXPECT_THAT(ask("44:1:20:100020:1:500:0"),
                ElementsAre("102 less in 20: 1", "131 new", StartsWith("42 yes")));
    const Good sword = own().front();
    EXPECT_EQ(sword.improvement, 3);
    EXPECT_EQ(sword.firstGem, kGem);
    EXPECT_EQ(sword.minutes, 24 * 60);
    EXPECT_THAT(itemsFound(*m_visitor, "2::0:0:0:0:1"), ElementsAre(100052)) << "not the own ones";
    EXPECT_THAT(itemsFound(*m_other, "2::0:0:0:0:1"), ElementsAre(kSword));

    EXPECT_THAT(ask(buying(sword)), ElementsAre("42 no 这是你自己的商品。"));
    // The buyer had 1000 diamonds and pays the price of 500.
    EXPECT_THAT(askOther(buying(sword)), testing::IsSupersetOf<testing::Matcher<std::string>>(
                                             {"101 6=500", StartsWith("102 slot"), StartsWith("42 yes")}));
    EXPECT_THAT(askOther(buying(sword)), ElementsAre("42 no 这件商品已经不在了。"));
    EXPECT_THAT(ask("13:0"), ElementsAre("131 gone", "131 new", "127 op 1: 1", StartsWith("17")))
        << "a letter tells the seller";
    EXPECT_EQ(own().front().status, 3);
    EXPECT_THAT(ask("44:11:" + std::to_string(sword.id)), ElementsAre("42 no 已经卖掉了，去收钻石吧。"));

    // What the buyer has paid is the income and the tax.
    EXPECT_THAT(ask("44:12:" + std::to_string(sword.id)), ElementsAre("101 6=550", StartsWith("42 yes")));
    EXPECT_THAT(ask("44:12:" + std::to_string(sword.id)), ElementsAre("42 no 这件商品已经不在了。"));
    EXPECT_THAT(own(), IsEmpty());
}

TEST_F(TradeHouse, TakesOnlyWhatCanBeSold) {
    enter({{.id = kApple, .count = 60},
           {.id = kApple, .count = 70, .isBound = true},
           {.id = kPurse},
           {.id = kApple, .end = INT64_MAX},
           {.id = kApple, .count = 90},
           {.id = kSword},
           {.id = kSword, .improvement = 1}});
    // An offer is slot, item, count and price. 128 is refused although slots 20 and 24 hold 60 and
    // 90 loose apples, as 127 is the most for one good. The two swords can't be sold together,
    // because one of them is improved.
    const std::pair<const char*, const char*> refused[] = {
        {"20:4001:0:10", "背包里没有这么多。"},
        {"20:4001:-126:10", "背包里没有这么多。"},
        {"20:4001:128:10", "背包里没有这么多。"},
        {"25:100020:2:10", "背包里没有这么多。"},
        {"20:100020:1:10", "背包里已经没有这个了。"},
        {"3:100000:1:10", "背包里已经没有这个了。"},
        {"21:4001:1:10", "这个不能卖给别人。"},
        {"22:50002:1:10", "这个不能卖给别人。"},
        {"23:4001:1:10", "这个不能卖给别人。"},
        {"20:4001:1:9", "价格要在10到1000000钻石之间。"},
        {"20:4001:1:1000001", "价格要在10到1000000钻石之间。"}};
    for (const auto& [offer, reason] : refused)
        EXPECT_THAT(ask("44:1:" + std::string(offer) + ":0"), ElementsAre("42 no " + std::string(reason)))
            << offer;

    // Slot 24 gives its 90 apples and slot 20 the other 37, which leaves 23 there. The bound ones
    // in slot 21 and those with an end in 23 are passed over.
    EXPECT_THAT(ask("44:1:24:4001:127:10:0"),
                ElementsAre("102 less in 20: 37", "102 less in 24: 90", "131 new", StartsWith("42 yes")))
        << "the slot that was named is emptied first";
    // With the offer above, these 19 make 20 goods. Four apples are still in slot 20, so the next
    // refusal comes from the number of goods and not from an empty slot.
    for (int goods = 1; goods < 20; goods++) ask("44:1:20:4001:1:10:0");
    EXPECT_THAT(ask("44:1:20:4001:1:10:0"), ElementsAre("42 no 寄卖的商品已经够多了，先等它们卖掉吧。"));
}

TEST_F(TradeHouse, ChangesNothingWhereSomethingIsMissing) {
    enter({{.id = kApple, .count = 5}});
    const std::vector<Good> goods = list(*m_visitor, "44:13:0:0::0:0:0:0:10");
    EXPECT_THAT(ask(buying(goods[0])), ElementsAre("42 no 钻石不够。"));

    ask("44:1:20:4001:5:10:0");
    const Good apples = own().front();
    // This replaces the things of a player who is in the game, so he comes in again afterwards. He
    // can pay, but has no room: the purchase must fail as a whole and leave the apples on offer.
    m_services.settle("栗子", [](Player& player) {
        player.diamonds = 1000;
        player.items.clear();
        fillBag(player);
    });
    m_other.emplace(m_services, "栗子");
    ask("13:0");  // he has gone and come
    EXPECT_THAT(askOther(buying(apples)), ElementsAre(StartsWith("42 no 背包满了")));
    EXPECT_EQ(own().front().status, 1);
    EXPECT_THAT(ask("44:12:" + std::to_string(apples.id)), ElementsAre("42 no 还没有人买它。"));
    EXPECT_THAT(askOther("44:11:" + std::to_string(apples.id)), ElementsAre("42 no 这件商品已经不在了。"));
    EXPECT_THAT(ask("44:11:" + std::to_string(apples.id)),
                ElementsAre("102 slot 20: 5", StartsWith("42 yes")));
}

TEST_F(TradeHouse, HasNewGoodsOfResidentsWhenTheOldOnesAreSold) {
    const std::vector<Good> before = list(*m_other, "44:13:0:0::0:0:0:0:10");
    ASSERT_THAT(before, SizeIs(4));
    EXPECT_NE(before.front().seller, "");
    // The last in the list is the oldest good, the improved sword. The residents put up the same
    // item again, but as a new good with a higher id, so it moves to the front.
    EXPECT_THAT(askOther(buying(before.back())), Contains(StartsWith("42 yes")));
    const std::vector<Good> after = list(*m_other, "44:13:0:0::0:0:0:0:10");
    ASSERT_THAT(after, SizeIs(4));
    EXPECT_EQ(after.front().item, before.back().item);
    EXPECT_GT(after.front().id, before.front().id);
}

TEST(TradeHouseOfTheServers, KeepsItsGoods) {
    const TemporaryFolder folder;
    // Each call builds a new World from the same file, as if the servers had been started again.
    // What the second call finds has therefore been saved by the first, apart from the residents'
    // goods, which are restocked before the check.
    const auto change = [&](auto&& doIt) {
        services::World world("resources", packedWorld(), folder.path("players.json"));
        settleResidents(world);
        restockTradeHouse(world);
        doIt(world, world.accounts.commons.tradeHouse);
        world.accounts.noteChange();
    };
    int32_t id = 0;
    change([&](services::World&, services::TradeHouse& house) {
        const Item sword{.id = kSword, .improvement = 4, .gems = {0, 0, 0, 0, 0, kGem}};
        id = house.add({.seller = 1, .item = sword, .price = 70}).id;
        house.add({.seller = 2, .item = {.id = kApple}, .price = 10});
        // This end is long past, so the good is over by the time the second World loads it. It
        // must still be kept, or its seller would lose the apple.
        house.goods.back().end = 1;
    });
    change([&](services::World& world, services::TradeHouse& house) {
        ASSERT_TRUE(house.find(id));
        EXPECT_EQ(house.find(id)->item.gems.back(), kGem);
        EXPECT_EQ(house.find(id)->item.improvement, 4);
        EXPECT_TRUE(house.find(id + 1)) << "it waits for its seller";
        EXPECT_THAT(house.goods, SizeIs(world.tradeOffers.size() + 2))
            << "residents have no more than before";
        // The good with the highest id is removed, and the next one still gets a new number. An id
        // that came back could make a client buy something other than what it was shown.
        house.remove(id + 1);
        EXPECT_EQ(house.add({}).id, id + 2);
    });
}

/// One player alone can page and search.
TEST(OffersOfResidents, AreForEverybody) {
    const services::World world("resources", packedWorld(), "");
    std::set<int32_t> qualities, levels, types;
    for (const services::TradeOffer& offer : world.tradeOffers) {
        const services::Tables::Row item = world.tables.row("tbl_item", offer.item);
        qualities.insert(item.number("quality"));
        // Whole division puts levels 0 to 19 into 0, 20 to 39 into 1 and 40 to 59 into 2, and each
        // of these groups must have an offer.
        levels.insert(item.number("reqLevel") / 20);
        // Whatever can be worn counts as 0 here, whatever its type in the table.
        types.insert(placeOf(item) ? 0 : item.number("type"));
        EXPECT_NE(item.number("bindingType"), 1) << item.text("name");
        // A maximum below 1 in the table counts as 1, so a single piece may be offered in any
        // case.
        EXPECT_LE(offer.count, std::max(1, item.number("maxStackCount"))) << item.text("name");
    }
    EXPECT_GE(world.tradeOffers.size(), 30);
    EXPECT_THAT(qualities, ElementsAre(1, 2, 3, 4, 5));
    EXPECT_THAT(levels, ElementsAre(0, 1, 2));
    EXPECT_THAT(types, testing::IsSupersetOf({0, 20, 30}));
}
