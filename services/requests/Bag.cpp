/*
 * Changes what a player wears and carries: clothes go on and off, items are used up, slots are
 * bought and things are sold. changeBag reads the operation and hands its fields to a helper,
 * while sell answers a request of its own. Using, buying and selling work on a copy of the player
 * that goes to become only after the last check, so a refusal leaves him as he was. Changing
 * clothes swaps slots in the player himself, after wear or takeOff has made the checks.
 */
#include <algorithm>

#include "services/Clothes.h"
#include "services/Progress.h"
#include "services/fights/Totals.h"
#include "services/requests/Use.h"

namespace services {

namespace {

enum ControlId { Changed = 7, Sold = 30, Bag = 102 };
// These numbers arrive in the first field of the request and go back to the client in the answer.
enum Operation { Wear = 2, TakeOff = 3, Use = 4, BuySlots = 6 };

void answer(Operation operation, int32_t item, const std::string& text, Reply& reply) {
    ByteWriter& out = reply.succeed(Changed);
    out.text(text);
    out.byte(operation);
    out.integer(item);
}

// Null also when the slot holds another item than the client named, so a request based on an
// outdated bag can't touch the wrong thing. The pointer leads into the player's own items.
const Item* findItem(int32_t slot, int32_t id, const Player& player) {
    const auto item = std::ranges::find(player.items, slot, &Item::slot);
    return item == player.items.end() || item->id != id ? nullptr : &*item;
}

/// Puts an item from the bag on, or takes it off. The items in both slots change places.
void changeClothes(int32_t place, int32_t slot, Player& player, World& world, Reply& reply) {
    // The sum of both slots minus the present one gives the other: with place 3 and slot 40, an
    // item in 3 goes to 40 and one in 40 goes to 3. If one of them is empty, the single item just
    // moves.
    for (Item& item : player.items)
        if (item.slot == place || item.slot == slot) item.slot = place + slot - item.slot;
    showClothes(place, player, world, reply);
    ByteWriter& out = reply.add(Bag);
    constexpr int kSwap = 2;
    out.byte(kSwap);
    out.shortInt(slot);
    out.shortInt(place);

    // Copied only after the swap, so that the count and the limit of the hit points go by the new
    // clothes.
    Player after = player;
    countCollected(after, world);
    limitHitPoints(after, world.tables);
    become(player, std::move(after), world, reply);
}

void wear(int32_t slot, int32_t id, Player& player, World& world, Reply& reply) {
    // Slots below kFirstBagSlot are those of worn things, so what is already on can't be put on
    // again.
    if (slot < kFirstBagSlot || !findItem(slot, id, player)) return reply.fail(Changed, kNotInBag);
    const Tables::Row row = world.tables.row("tbl_item", id);
    const std::optional<int32_t> place = placeOf(row);
    if (!place) return reply.fail(Changed, "这个穿不上。");
    if (const std::string reason = obstacleToUse(row, player); !reason.empty())
        return reply.fail(Changed, reason);
    changeClothes(*place, slot, player, world, reply);
    answer(Wear, id, "换上了" + row.text("name") + "。", reply);
}

void takeOff(int32_t place, int32_t id, Player& player, World& world, Reply& reply) {
    if (place >= kFirstBagSlot || !findItem(place, id, player))
        return reply.fail(Changed, "身上已经没有这个了。");
    const std::optional<int32_t> slot = freeSlot(player);
    if (!slot) return reply.fail(Changed, kBagIsFull);
    changeClothes(place, *slot, player, world, reply);
    answer(TakeOff, id, "取下了" + world.tables.row("tbl_item", id).text("name") + "。", reply);
}

void useItem(int32_t slot, int32_t id, int32_t pet, Player& player, World& world, Reply& reply) {
    const Item* item = findItem(slot, id, player);
    Player after = player;
    // The item is taken from the copy only. `item` still points into the untouched items of the
    // player and can be read below.
    if (!item || !useUp(after, slot, id, world)) return reply.fail(Changed, kNotInBag);
    const Tables::Row row = world.tables.row("tbl_item", id);
    // The limits on job and level concern the player himself, so they aren't checked when a pet
    // gets the item.
    const std::string reason = pet == 0 ? obstacleToUse(row, player) : "";
    if (!reason.empty()) return reply.fail(Changed, reason);
    const Outcome outcome = pet == 0 ? use(*item, after, world) : feed(petOf(after, pet), row, world);
    if (!outcome.isUsed) return reply.fail(Changed, outcome.text);

    // Compared before become, as the player's own pet has the new level afterwards.
    const bool hasNewLevel = pet != 0 && petOf(after, pet).level > petOf(player, pet).level;
    // The client hears of the effect first, as it shows how an egg hatches that is still in the bag.
    Player changed = after;
    // The first call brings every change but that of the items, the second one the items too.
    changed.items = player.items;
    become(player, std::move(changed), world, reply);
    become(player, std::move(after), world, reply);
    if (hasNewLevel) reply.add(newLevelBanner(petOf(player, pet)));
    answer(Use, id, outcome.text, reply);
}

void buySlots(Player& player, World& world, Reply& reply) {
    constexpr int32_t kSlots = 6, kMostSlots = 240;
    Player after = player;
    after.bagSize = std::min(player.bagSize + kSlots, kMostSlots);
    // The price goes by the size after the purchase: 60 slots above the first size cost 120
    // diamonds. Up to 30 above it the price stays at 60, and from 125 on at 250.
    const int32_t price = std::clamp((after.bagSize - world.constants.firstBagSize()) * 2, 60, 250);
    if (player.bagSize >= kMostSlots) return reply.fail(Changed, "背包已经不能再大了。");
    if (player.diamonds < price) return reply.fail(Changed, kTooFewDiamonds);
    after.diamonds -= price;
    become(player, std::move(after), world, reply);
    answer(BuySlots, 0, "背包变大了！", reply);
}

}  // namespace

std::string obstacleToUse(const Tables::Row& item, const Player& player) {
    constexpr const char* kJobs[] = {"战士", "侠客", "法师", "猎人"};
    const int32_t job = item.number("reqJob");
    // Jobs count from 1, and 0 means that everybody may use the item. So a reqJob of 3 names the
    // third entry, at index 2.
    if (job != 0 && job != player.job) return "这是给" + std::string(kJobs[job - 1]) + "用的。";
    if (player.level < item.number("reqLevel")) return "到了" + item.text("reqLevel") + "级才能用。";
    return "";
}

void changeBag(const Request& request, Player& player, World& world, Reply& reply) {
    const auto number = [&](size_t field) { return request.integer<int32_t>(field); };
    switch (number(1)) {
        case Wear:
            return wear(number(2), number(3), player, world, reply);
        case TakeOff:
            return takeOff(number(2), number(3), player, world, reply);
        case Use:
            return useItem(number(2), number(3), number(4), player, world, reply);
        case BuySlots:
            return buySlots(player, world, reply);
        default:
            throw Malformed("nothing else can be done with the bag");
    }
}

void sell(const Request& request, Player& player, World& world, Reply& reply) {
    const auto slot = request.integer<int32_t>(1), count = request.integer<int32_t>(2);
    Player after = player;
    const auto item = std::ranges::find(after.items, slot, &Item::slot);
    // Worn things can't be sold. A count below 1 is refused too, as a negative one would add to
    // the pile and take money away.
    if (slot < kFirstBagSlot || item == after.items.end() || count < 1 || item->count < count)
        return reply.fail(Sold, "背包里没有这么多。");
    const Tables::Row row = world.tables.row("tbl_item", item->id);
    const int32_t gold = row.number("sellMoney2"), silver = row.number("sellMoney3");
    if (gold == 0 && silver == 0) return reply.fail(Sold, "没有人收这个。");

    item->count -= count;
    // An empty pile must not stay in the bag. Erasing makes `item` invalid, so its row has been
    // read before.
    if (item->count == 0) after.items.erase(item);
    countCollected(after, world);
    earn(after.gold, count * gold);
    earn(after.silver, count * silver);
    become(player, std::move(after), world, reply);
    reply.succeed(Sold).text("");
}

}  // namespace services
