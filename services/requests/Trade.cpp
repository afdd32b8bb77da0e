/*
 * Runs the trade house, where players put up items for diamonds, buy, take back, collect and
 * browse; trade restocks the house and then picks a handler by the request's first field. Handlers
 * that change a player work on a copy, and give it to become and alter the goods once their checks
 * have passed, so a refusal leaves both as they were. A player's good stays listed after its sale
 * until the seller collects, as the diamonds are paid out only then. Handlers hold pointers into
 * the house's own list of goods, so these must not be used after a good is added or removed.
 */
#include <optional>

#include "services/Clothes.h"
#include "services/Progress.h"
#include "services/Records.h"
#include "services/TradeHouse.h"
#include "services/fights/Totals.h"
#include "services/requests/Requests.h"

namespace services {

namespace {

constexpr int kReply = 42;
enum Operation { PutUp = 1, Buy = 10, TakeBack = 11, Collect = 12, Browse = 13, BrowseOwn = 14 };

constexpr const char* kIsGone = "这件商品已经不在了。";

TradeHouse& houseOf(World& world) {
    return world.accounts.commons.tradeHouse;
}

// ---- What clients hear of a good

int32_t minutesLeft(const TradeGood& good) {
    constexpr int64_t kMinute = 60'000;
    constexpr int32_t kIsOver = -1;
    const int64_t left = good.end - now();
    return left <= 0 ? kIsOver : static_cast<int32_t>((left + kMinute - 1) / kMinute);
}

bool isOnSale(const TradeGood& good) {
    return !good.isSold && minutesLeft(good) > 0;
}

ByteWriter goodRecord(const TradeGood& good, World& world) {
    constexpr int kItem = 1, kOnSale = 1, kSold = 3;
    constexpr size_t kGemsOnWire = 4;
    const Player* seller = world.accounts.player(good.seller);
    ByteWriter out;
    out.integer(good.id);
    out.byte(kItem);
    out.integer(good.seller);
    out.text(seller ? seller->name : "");
    out.integer(good.item.id);
    out.integer(good.item.count);
    out.integer(good.price);
    out.integer(0);  // silver
    out.byte(good.isSold ? kSold : kOnSale);
    out.integer(minutesLeft(good));
    for (size_t socket = 0; socket < kGemsOnWire; socket++) out.integer(good.item.gems.at(socket));
    out.byte(good.item.improvement);
    out.shortInt(0);  // nothing wears out
    return out;
}

enum Change { New = 1, Gone = 2 };

// The record shows the good as it is passed in, so the caller decides whether it reads as sold or
// on sale; buy uses this to replace one with the other.
void tellChange(Change change, const TradeGood& good, World& world, Reply& reply) {
    constexpr int kOwnGood = 131;
    ByteWriter& out = reply.add(kOwnGood);
    out.byte(change);
    out.section(goodRecord(good, world));
}

ByteWriter& answer(Operation operation, Reply& reply) {
    return reply.succeed(kReply, operation);
}

// ---- Selling

/// Takes `count` pieces out of the bag: first from the slot of `pieces`, then others that are just like them.
/// Nothing when there are too few.
std::optional<Item> takeOut(Player& player, Item pieces, int32_t count) {
    int32_t missing = count;
    enum Slots { Named, Others };
    const auto takeFrom = [&](Slots slots) {
        for (Item& item : player.items) {
            if (item.slot < kFirstBagSlot || (item.slot == pieces.slot) != (slots == Named)) continue;
            if (!areAlike(item, pieces)) continue;
            const int32_t taken = std::min(missing, item.count);
            item.count -= taken;
            missing -= taken;
        }
    };
    takeFrom(Named);
    takeFrom(Others);
    std::erase_if(player.items, [](const Item& item) { return item.count == 0; });
    if (missing > 0) return std::nullopt;
    // pieces is a copy of the named item, so the result keeps its other properties, such as gems
    // and improvement, and only the count is set anew.
    pieces.count = count;
    return pieces;
}

/// Why this item can't be sold to other players. Empty when it can.
std::string obstacleToTrade(const Item& item, const Tables& tables) {
    const Tables::Row row = tables.row("tbl_item", item.id);
    const bool expires = item.end != 0 || row.number("expireMinutes") > 0 || !row.text("expireDate").empty();
    if (expires || becomesBound(row, item.isBound)) return "这个不能卖给别人。";
    if (std::ranges::count(item.boundGems, true) > 0) return "上面镶着绑定的宝石，取下来才能卖。";
    return "";
}

std::string limitsOfPrice(int32_t lowest, int32_t highest) {
    return "价格要在" + std::to_string(lowest) + "到" + std::to_string(highest) + "钻石之间。";
}

void putUp(const Request& request, Player& player, World& world, Reply& reply) {
    constexpr int32_t kMostPieces = 127, kLowestPrice = 10;
    const auto slot = request.integer<int32_t>(2), id = request.integer<int32_t>(3);
    const auto count = request.integer<int32_t>(4), price = request.integer<int32_t>(5);
    const int32_t highestPrice = world.constants.mostDiamonds();

    const auto item = std::ranges::find(player.items, slot, &Item::slot);
    // The id must match too, since the slot may hold something else by the time the request
    // arrives.
    if (slot < kFirstBagSlot || item == player.items.end() || item->id != id)
        return reply.fail(kReply, kNotInBag);
    if (const std::string reason = obstacleToTrade(*item, world.tables); !reason.empty())
        return reply.fail(kReply, reason);
    if (price < kLowestPrice || price > highestPrice)
        return reply.fail(kReply, limitsOfPrice(kLowestPrice, highestPrice));
    // Sold goods count as well until they are collected, so a seller frees a place by collecting
    // or by taking something back.
    if (std::ranges::count(houseOf(world).goods, player.id, &TradeGood::seller) >=
        world.constants.number("MAX_TRADE_GOOD_COUNT", 20))
        return reply.fail(kReply, "寄卖的商品已经够多了，先等它们卖掉吧。");

    // item points into player, while takeOut changes only after, so item stays valid until become
    // runs.
    Player after = player;
    const std::optional<Item> pieces =
        count < 1 || count > kMostPieces ? std::nullopt : takeOut(after, *item, count);
    if (!pieces) return reply.fail(kReply, "背包里没有这么多。");
    countCollected(after, world);
    become(player, std::move(after), world, reply);
    tellChange(New, houseOf(world).add({.seller = player.id, .item = *pieces, .price = price}), world, reply);
    answer(PutUp, reply);
}

/// One of the player's own goods, sold or not. When there is none, it returns null, and the reply has the
/// reason.
const TradeGood* findOwn(int32_t id, bool isSold, const Player& player, World& world, Reply& reply) {
    const TradeGood* good = houseOf(world).find(id);
    if (good && good->seller == player.id && good->isSold == isSold) return good;
    reply.fail(kReply, !good || good->seller != player.id ? kIsGone
                       : good->isSold                     ? "已经卖掉了，去收钻石吧。"
                                                          : "还没有人买它。");
    return nullptr;
}

// An unsold good can come back even after its time is over, as findOwn doesn't look at the end.
void takeBack(int32_t id, Player& player, World& world, Reply& reply) {
    const TradeGood* good = findOwn(id, false, player, world, reply);
    if (!good) return;
    Player after = player;
    if (!putInBag(after, good->item, world)) return reply.fail(kReply, kBagIsFull);
    become(player, std::move(after), world, reply);
    houseOf(world).remove(id);
    answer(TakeBack, reply).integer(id);
}

void collect(int32_t id, Player& player, World& world, Reply& reply) {
    constexpr int32_t kLowestTax = 1;
    const TradeGood* good = findOwn(id, true, player, world, reply);
    if (!good) return;
    const int64_t percent = world.constants.number("TRADE_GOOD_SELL_TAX", 10);
    // The division cuts off the fraction, and the tax is at least 1 diamond: at 10 percent, a
    // price of 199 costs 19 and leaves 180, and a price of 10 costs 1. percent has 64 bits so that
    // a high price multiplied by it doesn't overflow 32.
    const auto tax = static_cast<int32_t>(std::max<int64_t>(good->price * percent / 100, kLowestTax));
    Player after = player;
    earn(after.diamonds, good->price - tax);
    become(player, std::move(after), world, reply);
    houseOf(world).remove(id);
    answer(Collect, reply).integer(id);
}

// ---- Buying

void buy(int32_t id, Player& player, World& world, Reply& reply) {
    TradeGood* good = houseOf(world).find(id);
    if (!good || !isOnSale(*good)) return reply.fail(kReply, kIsGone);
    if (good->seller == player.id) return reply.fail(kReply, "这是你自己的商品。");
    Player after = player;
    // Payment and bag space are both tried on the copy, so a full bag costs the buyer nothing.
    if (const std::string reason = pay({.diamonds = good->price}, after, world); !reason.empty())
        return reply.fail(kReply, reason);
    if (!putInBag(after, good->item, world)) return reply.fail(kReply, kBagIsFull);

    // The good is marked as sold on a copy, so that the seller's news can first give the old
    // record as gone and then the sold one as new.
    TradeGood sold = *good;
    sold.isSold = true;
    Reply news;
    tellChange(Gone, *good, world, news);
    tellChange(New, sold, world, news);
    become(player, std::move(after), world, reply);
    *good = sold;
    // A good with an offer leaves the house at once. Others stay for the seller to collect, and he
    // gets the news only if accounts finds him.
    if (sold.offer != 0) {
        houseOf(world).remove(id);  // residents need no reminder
    } else if (Player* seller = world.accounts.player(sold.seller)) {
        world.tell(*seller, news);
        const std::string name = world.tables.row("tbl_item", sold.item.id).text("name");
        writeNews("交易所", "你寄卖的" + name + "有人买走了！有空来收钻石吧。", *seller);
    }
    answer(Buy, reply).integer(id);
}

// ---- Looking around

struct Search {
    enum Type { Any = 0, Worn = 2, Blueprints = 3, Materials = 4 };

    int32_t type = Any;
    std::string name = {};  ///< Any part of it.
    int32_t lowestLevel = 0;
    int32_t highestLevel = 0;
    int32_t quality = 0;  ///< In all of these, 0 is any.

    bool finds(const Tables::Row& item) const {
        // An item without a required level counts as level 1, so a search from level 1 still finds
        // it.
        const int32_t level = std::max(1, item.number("reqLevel"));
        return isOfType(item) && item.text("name").find(name) != std::string::npos && level >= lowestLevel &&
               (highestLevel == 0 || level <= highestLevel) &&
               (quality == 0 || item.number("quality") == quality);
    }

private:
    bool isOfType(const Tables::Row& item) const {
        constexpr int32_t kMaterial = 20, kBlueprint = 30;
        switch (type) {
            case Worn:
                return placeOf(item).has_value();
            case Blueprints:
                return item.number("type") == kBlueprint;
            case Materials:
                return item.number("type") == kMaterial;
            default:
                // A type that isn't listed finds nothing; only Any lets all items through.
                return type == Any;
        }
    }
};

/// The newest first, and no more than a client asks for.
void browse(const Request& request, const Player& player, World& world, Reply& reply) {
    constexpr size_t kLongestPage = 100;
    const Search search{.type = request.integer<int32_t>(3),
                        .name = request.hexText(4),
                        .lowestLevel = request.integer<int32_t>(5),
                        .highestLevel = request.integer<int32_t>(6),
                        .quality = request.integer<int32_t>(7)};
    // Goods with an id below last are listed: of 12, 11 and 9, a last of 11 yields 9, while 0
    // starts at the newest. A negative count is raised to 0 before the cast to size_t, which would
    // otherwise make it huge.
    const auto last = request.integer<int32_t>(8), count = request.integer<int32_t>(9);
    const size_t length = std::min(kLongestPage, static_cast<size_t>(std::max(0, count)));

    std::vector<const TradeGood*> page;
    const std::vector<TradeGood>& goods = houseOf(world).goods;
    for (auto good = goods.rbegin(); good != goods.rend() && page.size() < length; ++good) {
        if ((last == 0 || good->id < last) && good->seller != player.id && isOnSale(*good) &&
            search.finds(world.tables.row("tbl_item", good->item.id)))
            page.push_back(&*good);
    }
    addList(answer(Browse, reply), page, [&](const TradeGood* good) { return goodRecord(*good, world); });
}

void browseOwn(const Player& player, World& world, Reply& reply) {
    // Inserting at the front turns the list's order round, to match browse. Sold and expired goods
    // are included, since the seller can still collect them or take them back.
    std::vector<const TradeGood*> own;
    for (const TradeGood& good : houseOf(world).goods)
        if (good.seller == player.id) own.insert(own.begin(), &good);
    addList(answer(BrowseOwn, reply), own, [&](const TradeGood* good) { return goodRecord(*good, world); });
}

}  // namespace

void trade(const Request& request, Player& player, World& world, Reply& reply) {
    // Restocking comes first, before a handler holds a pointer into the goods.
    restockTradeHouse(world);
    switch (request.integer<int32_t>(1)) {
        case PutUp:
            return putUp(request, player, world, reply);
        case Buy:
            return buy(request.integer<int32_t>(2), player, world, reply);
        case TakeBack:
            return takeBack(request.integer<int32_t>(2), player, world, reply);
        case Collect:
            return collect(request.integer<int32_t>(2), player, world, reply);
        case Browse:
            return browse(request, player, world, reply);
        case BrowseOwn:
            return browseOwn(player, world, reply);
        default:
            throw Malformed("nothing else can be done in the trade house");
    }
}

}  // namespace services
