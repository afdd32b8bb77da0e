/*
 * Checks what shops show, what buying takes and gives, and when it is refused, then whether the
 * real lists of shops make sense. The first tests replace the shops by the two in kShops, so
 * prices and stocks are known, and follow a visitor's requests through the notes of the replies.
 * The last two read the lists in the resources and compare them with the game's tables.
 */
#include <gmock/gmock.h>

#include <map>
#include <set>

#include "services/Player.h"
#include "services/World.h"
#include "tests/PackedWorld.h"
#include "tests/services/VisitorTest.h"
#include "tools/pack/Shops.h"

using services::Item;
using services::Player;
using testing::Contains;
using testing::ElementsAre;
using testing::StartsWith;

namespace {

// The bag begins at this slot, so the first item given to enter lies in 20 and the second in 21,
// as the notes name them.
constexpr int32_t kFirstSlot = 20;
constexpr int32_t kOre = 300002, kLog = 300001, kKey = 540011;

constexpr const char* kShops = R"(
shop 1 集市
  sells 540011 for 20 diamonds as hot
  sells 4001 for 6 silver up to 5 a day
  sells 100000 for 2000000000 diamonds
shop 2 兑换
  sells 540002 for 3 of 300002 and 1 of 300001 and 10 points
)";

class Shops : public VisitorTest {
protected:
    Shops() : VisitorTest({{"shops.txt", kShops}}) {}

    /// With these in the bag, and nothing else.
    void enter(std::vector<Item> items, const Change& change) {
        // The items take their slots before the change runs, so fillBag in a change fills only
        // what they leave free.
        VisitorTest::enter([&](Player& player) {
            player.items.clear();
            for (size_t i = 0; i < items.size(); i++) {
                items[i].slot = kFirstSlot + static_cast<int32_t>(i);
                player.items.push_back(items[i]);
            }
            change(player);
        });
    }
};

}  // namespace

TEST_F(Shops, ShowWhatTheySell) {
    enter({}, [](Player&) {});
    // Read by hand, as the notes for control 10 stop after the yes or no and its text. Each read
    // moves on, so the order of these lines is the order in the reply.
    Wire answer(m_visitor->ask("15:1:2"));
    EXPECT_EQ(answer.number(2), 1);
    answer = answer.section();
    EXPECT_EQ(answer.number(2), 10);
    EXPECT_EQ(answer.number(2), 0);
    EXPECT_EQ(answer.text(), "");
    EXPECT_EQ(answer.number(1), 1);
    EXPECT_EQ(answer.number(4), 2);
    EXPECT_EQ(answer.text(), "兑换");
    EXPECT_EQ(answer.number(2), 1);
    //                                   kind and badge, item, none left to count
    EXPECT_EQ(hex(answer.text(4)),
              "0200"
              "00083D62"
              "00000000"
              // three of one thing, one of the other, no fame
              "000493E2"
              "0003"
              "000493E1"
              "0001"
              "00000000"
              // diamonds, gold, silver, points of the guild
              "00000000"
              "00000000"
              "00000000"
              "0000000A");

    EXPECT_EQ(ask("15:2"), ask("15:1:2")) << "to name a shop is enough";

    // Otherwise the offers of the last shop would stay under the name of this one.
    Wire refusal(m_visitor->ask("15:1:77"));
    EXPECT_EQ(refusal.number(2), 1);
    refusal = refusal.section();
    EXPECT_EQ(refusal.number(2), 10);
    // Anything but 0 is a refusal, and its reason follows as text. After that a single byte is
    // left, without a shop or offers.
    EXPECT_EQ(refusal.number(2), -1);
    EXPECT_NE(refusal.text(), "");
    EXPECT_EQ(hex(refusal.take(refusal.left())), "01");
}

TEST_F(Shops, TakeThePriceAndBindWhatTheySell) {
    // Three at 20 diamonds leave 40 of the 100. They go to a slot of their own beside the 98,
    // while the two bought next join them and make 5.
    enter({{.id = kKey, .count = 98}}, [](Player& player) { player.diamonds = 100; });
    EXPECT_THAT(ask("15:2:1:540011:3"), ElementsAre("102 slot 21: 3", "101 6=40", "10 yes 获得：银钥匙×3"))
        << "bound ones don't mix with others";
    EXPECT_THAT(ask("15:2:1:540011:2"), Contains("102 slot 21: 5"));

    // Two boxes take 2 × 3 ore, leaving one, and 2 × 1 logs, leaving none. So slot 21 is free
    // again and takes the boxes. Of the 25 points, 2 × 10 are spent.
    enter({{.id = kOre, .count = 7}, {.id = kLog, .count = 2}},
          [](Player& player) { player.guildPoints = 25; });
    EXPECT_THAT(ask("15:3:2:540002:2"),
                ElementsAre("102 less in 20: 6", "102 slot 21: 2", "101 43=5", "10 yes 获得：银边箱子×2"));
}

TEST_F(Shops, RefuseWithoutTakingAnything) {
    // Each request fails for a reason of its own: six keys would cost 120 of 100 diamonds, six of
    // 4001 exceed the day's 5, and one ore of three leaves two missing.
    const struct {
        const char* request;
        const char* reason;
    } cases[] = {
        {"15:2:1:540011:6", "钻石不够。"},
        {"15:2:1:540011:0", "购买数量必须大于0！"},
        {"15:2:1:540011:-126", "购买数量必须大于0！"},
        {"15:2:1:540011:100", "超过可购买的上限！"},
        {"15:2:1:4001:6", "今天只剩5件了。"},
        {"15:2:1:50013:1", "这里已经不卖它了。"},
        {"15:2:77:4001:1", "这家店今天没有开门。"},
        {"15:3:2:540002:1", "材料不够，还差2个溪谷矿石。"},
    };
    enter({{.id = kOre}, {.id = kLog}}, [](Player& player) {
        player.diamonds = 100;
        player.guildPoints = 10;
    });
    for (const auto& [request, reason] : cases)
        EXPECT_THAT(ask(request), ElementsAre(std::string("10 no ") + reason)) << request;
    // Five keys cost exactly the 100 diamonds, so this works only if none of the refusals took
    // any.
    EXPECT_THAT(ask("15:2:1:540011:5"), Contains("101 6=0")) << "all of it is still there";

    enter({}, [](Player& player) {
        player.diamonds = 100;
        fillBag(player);
    });
    EXPECT_THAT(ask("15:2:1:540011:1"), ElementsAre(StartsWith("10 no 背包满了")));

    // What is paid makes room for what is bought.
    enter({{.id = kOre, .count = 3}, {.id = kLog}}, [](Player& player) {
        // The price uses up all the ore and the log, so their slots are free for the box although
        // the bag was full.
        player.guildPoints = 10;
        fillBag(player);
    });
    EXPECT_THAT(ask("15:3:2:540002:1"), Contains(StartsWith("10 yes")));
}

TEST_F(Shops, TellEverybodyWhatIsLeftOfTheDaysStock) {
    Visitor neighbour(m_services, "栗子");
    enter({}, [](Player& player) { player.silver = 100; });
    // Fetches what was already waiting for the neighbour, so that what he hears next is news.
    neighbour.ask("13:0");
    // Four at 6 silver leave 76 of 100, and one of the day's 5 is left. The neighbour hears of it
    // with his own next request.
    EXPECT_THAT(ask("15:2:1:4001:4"),
                ElementsAre("102 slot 20: 4", "101 8=76", "140 1 4001: 1", StartsWith("10 yes")));
    EXPECT_THAT(notes::of(neighbour.ask("13:0")), Contains("140 1 4001: 1"));
    EXPECT_THAT(ask("15:2:1:4001:1"), Contains("140 1 4001: 0"));
    EXPECT_THAT(ask("15:2:1:4001:1"), ElementsAre("10 no 今天的已经卖完了，明天再来吧。"));
}

TEST(ShopsOfTheValley, MakeNobodyRichAndKeepTheirStocksApart) {
    pack::References references;
    const services::Tables tables(std::filesystem::path(packedWorld()) / "res/table.db");
    constexpr int kLastOfTheMall = 3;
    std::map<int, int> inTheMall, stocked;  // how often, by item
    for (const auto& [id, shop] : pack::readShops("resources/shops.txt", references)) {
        for (const pack::Shop::Offer& offer : shop.offers) {
            const services::Tables::Row item = tables.row("tbl_item", offer.item);
            if (offer.silver > 0) {
                // The price has to be higher than what the item sells for; the same is not enough.
                EXPECT_GT(offer.silver, item.number("sellMoney3"))
                    << "shop " << id << ", item " << offer.item;
            }
            // Adds 1 for a page of the mall and 0 for other shops, while the stocks below are
            // counted in all shops. An item on two pages of the mall may thus have no daily stock
            // anywhere.
            inTheMall[offer.item] += id <= kLastOfTheMall;
            stocked[offer.item] += offer.daysStock > 0;
        }
    }
    for (const auto& [item, times] : inTheMall)
        EXPECT_FALSE(times > 1 && stocked[item] > 0) << "item " << item << " has a daily stock on one page";
}

/// Materials that somebody wants, and fruits that the pages of pets have a place for.
TEST(ThingsForSale, AreGoodForSomething) {
    enum Type { Fruit = 17, Material = 20 };
    constexpr int32_t kFirstOfThePages = 64640201, kStone = 35000000, kWood = 35000001;
    const services::World world("resources", packedWorld(), "");
    // Stone and wood count as wanted from the start, whether or not a formula or a price names
    // them.
    std::set<int32_t> wanted = {kStone, kWood}, sold;
    for (const services::Tables::Row& formula : world.tables.rows("tbl_item_formula"))
        for (const std::string number : {"1", "2", "3", "4"})
            wanted.insert(formula.number("reqItemId" + number));
    for (const auto& [id, shop] : world.shops)
        for (const pack::Shop::Offer& offer : shop.offers) {
            // What is sold and what is asked as a price are both gathered here, and compared only
            // after the last shop, as one shop may want what an earlier one sells.
            sold.insert(offer.item);
            for (const pack::Mission::Item& thing : offer.things) wanted.insert(thing.id);
        }
    for (const services::TradeOffer& offer : world.tradeOffers) sold.insert(offer.item);
    for (const int32_t id : sold) {
        const services::Tables::Row item = world.tables.row("tbl_item", id);
        const int32_t type = item.number("type");
        // Both checks pass items of other types: only materials must be wanted, and only fruits
        // need an id from the first of the pages on.
        EXPECT_TRUE(type != Material || wanted.contains(id)) << item.text("name");
        EXPECT_TRUE(type != Fruit || id >= kFirstOfThePages) << item.text("name");
    }
}
