/*
 * Sells packages of diamonds. An order builds the paid state in a copy of the player, commits it,
 * and records the order under a new number. The reply says that the payment went through, while
 * the changes that `become` reports go to the session's pushes instead. Refusals come before the
 * commit, so a refused order leaves neither diamonds nor a record.
 */
#include <algorithm>

#include "services/Progress.h"
#include "services/Records.h"
#include "services/requests/Requests.h"

namespace services {

namespace {

enum ReplyId { Packages = 48, Ordered = 49 };

ByteWriter packageRecord(const Package& package) {
    ByteWriter out;
    out.integer(package.id);
    out.byte(package.picture);
    out.byte(package.badge);
    out.integer(package.price);
    out.integer(package.diamonds);
    out.integer(package.gift.id);
    out.byte(package.gift.count);
    return out;
}

/// The VIP level for the money that the player has paid, or the higher one that he has from a gift code.
int32_t vipLevelFor(const Player& player, const Tables& tables) {
    // The search starts at the level he has, so it can't sink, and the order of the rows doesn't
    // matter.
    int32_t level = player.vipLevel;
    for (const Tables::Row& row : tables.rows("tbl_vip"))
        if (row.number("rmb") <= player.paid) level = std::max(level, row.number("level"));
    return level;
}

// Wants the player as he was before the payment: `paid` above 0 means that this isn't his first
// order, and the extra gifts are left out.
std::vector<Goods> giftsFor(const Package& package, const Player& player, const World& world) {
    std::vector<Goods> gifts;
    if (package.gift.id != 0) gifts.push_back(package.gift);
    if (player.paid > 0) return gifts;
    for (const int32_t item : world.constants.numbers("FIRST_PAY_REWARD", {}))
        if (item != 0) gifts.push_back({.id = item, .count = 1});
    return gifts;
}

}  // namespace

void listPackages(const Request&, Player&, World& world, Reply& reply) {
    ByteWriter& out = reply.succeed(Packages);
    out.text("");
    addList(out, world.offers.packages, packageRecord);
}

/// There is no payment platform, so every order counts as paid.
void orderPackage(const Request& request, Player& player, World& world, Reply& reply) {
    const auto package = std::ranges::find(world.offers.packages, request.integer<int32_t>(1), &Package::id);
    if (package == world.offers.packages.end()) return reply.fail(Ordered, "这份钻石已经不卖了。");
    // The sum is made in 64 bits, so a large amount can't wrap round and slip under the limit.
    if (int64_t{player.diamonds} + package->diamonds > world.constants.mostDiamonds())
        return reply.fail(Ordered, "钻石太多了，先用掉一些吧。");

    Player after = player;
    if (!exchange(after, {}, giftsFor(*package, player, world), world))
        return reply.fail(Ordered, kBagIsFull);
    after.diamonds += package->diamonds;
    // The payment must be added before the VIP level is worked out, because `vipLevelFor` reads
    // `paid` from the copy.
    earn(after.paid, package->price);
    after.vipLevel = vipLevelFor(after, world.tables);

    std::vector<Order>& orders = world.accounts.commons.orders;
    // Numbers start at 1 and follow the last order, so 41 is followed by 42. This needs new orders
    // to be appended at the end.
    const int32_t number = orders.empty() ? 1 : orders.back().number + 1;
    ByteWriter answer;
    answer.shortInt(Ordered);
    answer.shortInt(0);
    answer.text("");
    answer.integer(number);
    answer.integer(package->id);

    // The phone first shows the payment. The player gets the diamonds with the next reply.
    Reply news;
    // `become` writes into `news` and not into `reply`, which keeps the new diamonds out of this
    // answer.
    become(player, std::move(after), world, news);
    for (ByteWriter& control : news.takeControls())
        world.session(request)->pushes.push_back({std::move(control)});
    orders.push_back(
        {.number = number, .player = player.id, .package = package->id, .price = package->price});
    reply.add(std::move(answer));
}

}  // namespace services
