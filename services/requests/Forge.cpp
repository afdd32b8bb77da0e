/*
 * Makes equipment from formulas, improves it, and changes the gems in its sockets. All three work
 * on a copy of the player and hand it to become() at the end, so silver, diamonds and materials
 * taken before a refusal are never really lost. makeItem() lets gather() sort the materials into a
 * base piece, goods from the bag and what is missing, and pays before it exchanges them.
 */
#include <algorithm>
#include <utility>

#include "services/Clothes.h"
#include "services/Progress.h"
#include "services/Random.h"
#include "services/fights/Totals.h"
#include "services/requests/Requests.h"

namespace services {

namespace {

enum ReplyId { Improved = 37, GemsChanged = 38, Made = 39 };

/// A piece of equipment that the player asks about, worn or in the bag. Null when it isn't there.
Item* findEquipment(int32_t slot, Player& player, const Tables& tables) {
    // Slots cover both worn things and the bag, and placeOf() tells equipment from the rest. The
    // pointer leads into player.items and is void once items are added or removed.
    const auto item = std::ranges::find(player.items, slot, &Item::slot);
    if (item == player.items.end() || !placeOf(tables.row("tbl_item", item->id))) return nullptr;
    return &*item;
}

// ---- Making

/// The player's piece of equipment with this id, from which the product is made. It takes a worn one first,
/// if the player can wear the product, too.
Item* findBase(int32_t id, const Tables::Row& product, Player& player) {
    const bool canWear = player.level >= product.number("reqLevel");
    Item* base = nullptr;
    for (Item& item : player.items) {
        const bool isWorn = item.slot < kFirstBagSlot;
        if (item.id != id || (isWorn && !canWear)) continue;
        // A worn piece ends the search at once, while one in the bag is only kept in case no worn
        // one follows.
        if (isWorn) return &item;
        if (!base) base = &item;
    }
    return base;
}

// The base points into the items of the player given to gather(), so it must be used before they
// change.
struct Materials {
    std::vector<Goods> taken = {};  ///< Out of the bag.
    Item* base = nullptr;           ///< Becomes the product, and keeps its place, gems and improvement.
    std::vector<Goods> missing = {};
};

Materials gather(const Tables::Row& formula, const Tables::Row& product, Player& player,
                 const Tables& tables) {
    Materials materials;
    for (const std::string number : {"1", "2", "3", "4"}) {
        Goods goods = {formula.number("reqItemId" + number), formula.number("reqItemCount" + number)};
        if (goods.id <= 0 || goods.count <= 0) continue;
        if (!materials.base && placeOf(tables.row("tbl_item", goods.id))) {
            materials.base = findBase(goods.id, product, player);
            // The base covers one piece of what is needed. If two swords are asked for and one is
            // worn, that one becomes the product and the other has to come from the bag.
            if (materials.base && --goods.count == 0) continue;
        }
        // Splits the need: of 5 asked for with 3 in the bag, 3 are taken and 2 are missing.
        const int32_t there = std::min(goods.count, countInBag(player, goods.id));
        if (there > 0) materials.taken.push_back({goods.id, there});
        if (there < goods.count) materials.missing.push_back({goods.id, goods.count - there});
    }
    return materials;
}

/// Buys the missing materials for diamonds. Returns why that can't be, or nothing.
std::string buy(const std::vector<Goods>& missing, Player& player, const World& world) {
    if (granted("equipMake", player, world.tables) == 0) return "开通7级VIP才能使用这个功能";
    // The sum is kept in 64 bits because prices are multiplied by counts. One material without a
    // price refuses the whole purchase, and nothing is paid until all have been looked at.
    int64_t price = 0;
    for (const Goods& goods : missing) {
        const Tables::Row row = world.tables.row("tbl_item", goods.id);
        const int32_t diamonds = row.number("reqMaterialMoney1");
        if (diamonds <= 0) return row.text("name") + "用钻石买不到。";
        price += int64_t{diamonds} * goods.count;
    }
    return pay({.diamonds = price}, player, world);
}

}  // namespace

void makeItem(const Request& request, Player& player, World& world, Reply& reply) {
    const auto id = request.integer<int32_t>(1);
    const bool buysMaterials = request.text(2) == "true";
    if (std::ranges::count(player.formulas, id) == 0) return reply.fail(Made, "你还没有学会锻造它。");
    const Tables::Row formula = world.tables.row("tbl_item_formula", id);
    const Tables::Row product = world.tables.row("tbl_item", formula.number("itemId"));

    Player after = player;
    const Materials materials = gather(formula, product, after, world.tables);
    if (!buysMaterials && !materials.missing.empty())
        return reply.fail(Made, whatIsMissing(materials.missing.front(), world.tables));
    std::string reason = buysMaterials ? buy(materials.missing, after, world) : "";
    if (reason.empty()) reason = pay({.silver = formula.number("reqMoney3")}, after, world);
    if (!reason.empty()) return reply.fail(Made, reason);

    // Asked before the exchange, while the materials are still in the bag to be looked at.
    const Item made = {.id = product.number("id"), .isBound = takesBound(materials.taken, after)};
    // A bag slot stands for "not worn". Only a base that is worn gives showClothes() a place on
    // the body.
    int32_t place = kFirstBagSlot;
    if (materials.base) {
        place = materials.base->slot;
        // Only the id and the binding change. This has to come before exchange(), which may move
        // the items; after that the pointer is merely tested for null.
        materials.base->id = made.id;
        materials.base->isBound = becomesBound(product, materials.base->isBound || made.isBound);
    }
    const bool hasRoom =
        exchange(after, materials.taken, {}, world) && (materials.base || putInBag(after, made, world));
    if (!hasRoom) return reply.fail(Made, kBagIsFull);
    become(player, std::move(after), world, reply);
    showClothes(place, player, world, reply);
    reply.succeed(Made).text("锻造出了" + product.text("name") + "！");
}

void improveItem(const Request& request, Player& player, World& world, Reply& reply) {
    constexpr int kCertain = 1000;
    Player after = player;
    Item* item = findEquipment(request.integer<int32_t>(1), after, world.tables);
    // Slot and id must both fit, so a client with an old view of the bag can't improve another
    // piece by mistake.
    if (!item || item->id != request.integer<int32_t>(2)) return reply.fail(Improved, "找不到这件装备了。");
    const Tables::Row row = world.tables.row("tbl_item", item->id);
    if (row.number("improveID") <= 0) return reply.fail(Improved, "这件装备不能强化。");
    const Tables::Row improvement = world.tables.row("tbl_item_improve", row.number("improveID"));
    const int32_t level = item->improvement + 1;
    // The price grows with the level to be reached: going from 4 to 5 at a ratio of 100 costs 500.
    const int32_t price = level * improvement.number("priceRatio");
    if (level > improvement.number("maxImproveLevel")) return reply.fail(Improved, "已经强化到最高级了。");
    if (player.silver < price) return reply.fail(Improved, kTooLittleSilver);

    after.silver -= price;
    // The roll runs from 0 to 999, so a rate of 250 works one time in four. The silver is gone
    // either way, but a failure keeps the level.
    const bool works = roll(kCertain) < improvement.number("successRate");
    if (works) item->improvement = level;
    become(player, std::move(after), world, reply);
    if (!works) return reply.fail(Improved, "差一点点！这次没有成功。");
    reply.succeed(Improved).text(row.text("name") + "强化到了" + std::to_string(level) + "级！");
}

// ---- Gems

namespace {

enum Operation { PutIn = 1, TakeOut = 2 };

/// Takes a gem out of the bag. Returns why that can't be, or nothing.
std::string takeGem(int32_t slot, Item& gem, Player& player, const World& world) {
    constexpr int32_t kGem = 53;
    const auto found = std::ranges::find(player.items, slot, &Item::slot);
    if (slot < kFirstBagSlot || found == player.items.end()) return kNotInBag;
    const Tables::Row row = world.tables.row("tbl_item", found->id);
    if (row.number("type") != kGem) return "这不是宝石。";
    if (const std::string reason = obstacleToUse(row, player); !reason.empty()) return reason;
    // Copied before useUp(), which may remove the item that `found` points to.
    gem = {.id = found->id, .isBound = found->isBound};
    useUp(player, slot, gem.id, world);
    return "";
}

/// Puts a gem into a socket, or nothing, and returns what was there.
Item changeGem(size_t socket, const Item& gem, Item& equipment) {
    // Id and binding are swapped together, so a gem that comes out is bound just as it was when it
    // went in.
    return {.id = std::exchange(equipment.gems.at(socket), gem.id),
            .isBound = std::exchange(equipment.boundGems.at(socket), gem.isBound)};
}

void answer(int32_t operation, int result, const std::string& text, Reply& reply) {
    ByteWriter& out = reply.add(GemsChanged);
    out.byte(operation);
    out.shortInt(result);
    out.text(text);
}

}  // namespace

void changeGems(const Request& request, Player& player, World& world, Reply& reply) {
    constexpr int kRefused = -1;
    const auto operation = request.integer<int32_t>(1);
    if (operation != PutIn && operation != TakeOut) throw Malformed("gems are put in or taken out");
    const auto socket = request.integer<size_t>(2);
    // Checked here so that the later at() calls stay within range.
    if (socket >= Item::kGems) throw Malformed("there is no such socket");
    const auto refuse = [&](const std::string& reason) { answer(operation, kRefused, reason, reply); };

    Player after = player;
    Item* item = findEquipment(request.integer<int32_t>(3), after, world.tables);
    if (!item) return refuse("找不到这件装备了。");
    const int32_t slot = item->slot;
    // Stays blank when a gem is taken out, so that changeGem() empties the socket.
    Item gem;
    if (operation == PutIn) {
        if (const std::string reason = takeGem(request.integer<int32_t>(4), gem, after, world);
            !reason.empty())
            return refuse(reason);
        item = &*std::ranges::find(after.items, slot, &Item::slot);  // it may have moved
    } else if (item->gems.at(socket) <= 0) {
        return refuse("这里没有宝石。");
    }
    const Item former = changeGem(socket, gem, *item);
    // A gem replaced by another returns to the bag. If it doesn't fit, the copy is dropped, and
    // both gems stay where they were.
    if (former.id > 0 && !putInBag(after, former, world)) return refuse(kBagIsFull);
    // The equipment may now give fewer hit points than before, so the current ones are brought
    // within the new limit.
    limitHitPoints(after, world.tables);
    become(player, std::move(after), world, reply);
    answer(operation, 0, operation == PutIn ? "宝石镶好了！" : "宝石取下来了。", reply);
}

}  // namespace services
