/*
 * Handles donations, their rewards and the prayers that draw random gifts; a request for blessings
 * on offer just gets a refusal. Donating, taking a reward and praying follow one path: check the
 * request, change a copy of the player, hand it to become, then write the answer. A refusal or an
 * exception on the way drops the copy, so nothing is paid or given by halves. The Donations part
 * links the first two: donating raises `made`, and takeReward compares it with the thresholds in
 * the table.
 */
#include <algorithm>

#include "services/Progress.h"
#include "services/Random.h"
#include "services/parts/Donations.h"
#include "services/requests/Requests.h"

namespace services {

namespace {

enum ReplyId { BlessingsOffered = 24, Donated = 35, Prayed = 57 };
enum Donation { Donate = 1, TakeReward = 2 };

constexpr int32_t kMany = 10;  // donations or prayers at once

// ---- Donations

/// In diamonds. The first two donations of a day cost nothing, the next two 10 each, and so on up to 100.
int32_t priceOfDonations(int32_t before, int32_t count) {
    // `before` is the number already made. Ten more after 3 cost 10 + 2 * 20 + 2 * 30 + 2 * 40 + 2
    // * 50 + 60 = 350. The division comes first and drops the remainder, which makes the pairs.
    // The cap is reached after 20 donations.
    int32_t price = 0;
    for (int32_t donation = before; donation < before + count; donation++)
        price += std::min(donation / 2 * 10, 100);
    return price;
}

int32_t silverForDonation(const Player& player, const Constants& constants) {
    const std::vector<int32_t> silver =
        constants.numbers("DONATE_EXCHANGE_MONEY3",
                          {129375, 160313, 191250, 222188, 253125, 284063, 315000, 345938, 376875, 407813});
    // One entry for every ten levels: level 57 takes index 5, which is 284063 in the list above. A
    // level beyond the end of the list brings no silver.
    const auto tens = static_cast<size_t>(player.level / 10);
    return tens < silver.size() ? silver[tens] : 0;
}

std::string obstacleToDonate(int32_t count, const Player& player, const World& world) {
    const int32_t most =
        world.constants.number("DEFAULT_DONATE_COUNT", 20) + granted("donateCount", player, world.tables);
    if (count != 1 && granted("batchDonate", player, world.tables) == 0) return "该功能vip5开放";
    const int32_t made = player.part<Donations>().made;
    // Ten donations go through together or not at all: with a limit of 20 and 12 made, they are
    // refused although 8 are left.
    if (made + count > most) return "今天的捐献次数不够了。";
    if (player.diamonds < priceOfDonations(made, count)) return kTooFewDiamonds;
    return "";
}

void donate(int32_t count, Player& player, World& world, Reply& reply) {
    constexpr int kOneInSo = 10, kTwice = 2;
    if (count != 1 && count != kMany) throw Malformed("nobody donates so many times");
    if (const std::string obstacle = obstacleToDonate(count, player, world); !obstacle.empty())
        return reply.fail(Donated, obstacle);

    Player after = player;
    int32_t& made = after.part<Donations>().made;
    // The price depends on the donations made before, so it must be taken before `made` grows.
    // `made` is a reference into the copy.
    after.diamonds -= priceOfDonations(made, count);
    made += count;
    ByteWriter thanks;
    for (int32_t i = 0; i < count; i++) {
        // Each donation has its own chance of one in ten to bring double silver, also within a
        // batch.
        const int32_t times = roll(kOneInSo) == 0 ? kTwice : 1;
        const int32_t silver = times * silverForDonation(player, world.constants);
        earn(after.silver, silver);
        thanks.integer(times);
        thanks.integer(silver);
    }
    become(player, std::move(after), world, reply);
    ByteWriter& out = reply.succeed(Donated, Donate);
    out.byte(count);
    out.raw(thanks.bytes());
}

void takeReward(Player& player, World& world, Reply& reply) {
    std::vector<Tables::Row> rewards = world.tables.rows("tbl_donate_reward");
    const auto countOf = [](const Tables::Row& row) { return row.number("donateCount"); };
    const auto [made, rewarded] = player.part<Donations>();
    const Tables::Row* next = nullptr;
    // Finds the lowest threshold above the last one rewarded, whatever the order of the rows. With
    // thresholds 5, 10 and 20 and `rewarded` at 5, it is 10. `next` points into `rewards`, which
    // therefore has to outlive it.
    for (const Tables::Row& row : rewards)
        if (countOf(row) > rewarded && (!next || countOf(row) < countOf(*next))) next = &row;
    if (!next) return reply.fail(Donated, "今天的奖励都领完了。");
    if (made < countOf(*next))
        return reply.fail(Donated, "捐献满" + std::to_string(countOf(*next)) + "次才能领。");

    Player after = player;
    const std::vector<Goods> goods = goodsIn(*next, "rewardItemID", "rewardItemCount");
    if (!exchange(after, {}, goods, world)) return reply.fail(Donated, kBagIsFull);
    // Keeps the threshold, not how many rewards were taken. Each request gives one reward, so a
    // player who is far ahead asks several times.
    after.part<Donations>().rewarded = countOf(*next);
    become(player, std::move(after), world, reply);
    ByteWriter& out = reply.succeed(Donated, TakeReward);
    out.byte(static_cast<int>(goods.size()));
    for (const Goods& each : goods) {
        out.integer(each.id);
        out.integer(each.count);
    }
}

// ---- Prayers

Goods drawGift(const std::vector<Prize>& prizes) {
    // A prize is drawn as often as its part of all shares. With shares of 5, 3 and 2, a roll of 6
    // leaves 1 after the first prize and -2 after the second, which wins. There must be a prize
    // with shares, or nothing is found to return.
    int32_t shares = 0;
    for (const Prize& prize : prizes) shares += prize.shares;
    int32_t drawn = roll(shares);
    const auto found = std::ranges::find_if(prizes, [&](const Prize& prize) {
        drawn -= prize.shares;
        return drawn < 0;
    });
    return found->goods;
}

}  // namespace

void offerBlessings(const Request&, Player&, World&, Reply& reply) {
    reply.fail(BlessingsOffered, "没有人卖祝福。");
}

void donateOrTakeReward(const Request& request, Player& player, World& world, Reply& reply) {
    switch (request.integer<int32_t>(1)) {
        case Donate:
            return donate(request.integer<int32_t>(2), player, world, reply);
        case TakeReward:
            return takeReward(player, world, reply);
        default:
            throw Malformed("nothing else can be done there");
    }
}

void pray(const Request& request, Player& player, World& world, Reply& reply) {
    enum Operation { Once = 1, TenTimes = 2 };
    const auto operation = request.integer<int32_t>(1);
    if (operation != Once && operation != TenTimes) throw Malformed("nobody prays so many times");
    // drawGift relies on this check, as it can't draw from an empty list.
    if (world.offers.prizes.empty()) throw Malformed("there is nothing in the well");
    const int32_t charm = world.constants.number("ITEM_GOOD_LUCK_CHARM", 60000001);
    Price price;
    // Ten prayers are paid in diamonds even if the player has charms. A single one takes a charm
    // first and costs diamonds only without one.
    if (operation == TenTimes)
        price.diamonds = world.constants.number("COST_PRAYER_TEN_MONEY1", 2250);
    else if (countInBag(player, charm) > 0)
        price.things = {{.id = charm, .count = 1}};
    else
        price.diamonds = world.constants.number("COST_PRAYER_ONE_MONEY1", 250);

    Player after = player;
    if (const std::string reason = pay(price, after, world); !reason.empty())
        return reply.fail(Prayed, reason);
    const size_t count = operation == Once ? 1 : kMany;
    // Asked of the copy that has already paid, so a slot that the last charm leaves empty is taken
    // into account.
    if (const std::string reason = obstacleToDraw(count, after); !reason.empty())
        return reply.fail(Prayed, reason);
    std::vector<Goods> gifts;
    while (gifts.size() < count) gifts.push_back(drawGift(world.offers.prizes));
    // The check above has to make sure that the gifts fit, counting on at most one slot for each.
    // The exception comes before become, so the player then keeps what he would have paid.
    if (!exchange(after, {}, gifts, world)) throw std::logic_error("what is drawn needs more than a slot");
    become(player, std::move(after), world, reply);
    ByteWriter& out = reply.succeed(Prayed, operation);
    addGoods(out, gifts);
}

}  // namespace services
