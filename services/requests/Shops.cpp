/*
 * Shows what shops offer and sells it, for money, points or other things. `visitShop` reads the
 * request and finds shop and offer, then `sell` tests the stock, takes the price and fills the bag
 * on a copy of the player, so a refusal at any step costs nothing. Stock isn't kept as a number:
 * it is the day's stock minus today's entries in the list of sales that all players share. Each
 * sale of a limited offer adds an entry and tells everybody what is left.
 */
#include <algorithm>

#include "services/Progress.h"
#include "services/Records.h"
#include "services/requests/Requests.h"

namespace services {

namespace {

using pack::Shop;

enum ControlId { ShopAnswer = 10, StockChanged = 140 };
enum Operation { Browse = 1, Buy = 2, Exchange = 3 };

/// How many pieces the shop still has today. 0 when they are sold out, but also when there is no limit.
int32_t leftOf(const Shop& shop, const Shop::Offer& offer, const World& world) {
    // A stock of 20 with sales of 5 and 3 today leaves 12. Entries of earlier days may still be in
    // the list, since only the next limited sale removes them.
    int32_t left = offer.daysStock;
    for (const Sale& sale : world.accounts.commons.sales)
        if (sale.day == today() && sale.shop == shop.id && sale.item == offer.item) left -= sale.count;
    return std::max(0, left);
}

ByteWriter offerRecord(const Shop::Offer& offer, int32_t left) {
    constexpr int kSale = 1, kExchange = 2;
    ByteWriter out;
    out.byte(offer.isSale() ? kSale : kExchange);
    out.byte(offer.badge);
    out.integer(offer.item);
    out.integer(left);
    // The record's length depends on its first byte: only exchanges have the things and the fame.
    if (!offer.isSale()) {
        for (size_t i = 0; i < 2; i++) {
            // Two places are always written, and a missing thing fills its place with an empty
            // `Goods`.
            const Goods taken = i < offer.things.size() ? offer.things[i] : Goods{};
            out.integer(taken.id);
            out.shortInt(taken.count);
        }
        out.integer(offer.fame);
    }
    out.integer(offer.diamonds);
    out.integer(0);  // gold: the game doesn't show such a price
    out.integer(offer.silver);
    out.integer(offer.guildPoints);
    return out;
}

Price priceOf(const Shop::Offer& offer) {
    return {.diamonds = offer.diamonds,
            .silver = offer.silver,
            .fame = offer.fame,
            .guildPoints = offer.guildPoints,
            .things = offer.things};
}

void refuse(int32_t operation, const std::string& reason, Reply& reply) {
    reply.fail(ShopAnswer, reason, operation);
}

void showOffers(const Shop& shop, const World& world, Reply& reply) {
    ByteWriter& out = reply.succeed(ShopAnswer, Browse);
    out.integer(shop.id);
    out.text(shop.name);
    addList(out, shop.offers,
            [&](const Shop::Offer& offer) { return offerRecord(offer, leftOf(shop, offer, world)); });
}

/// Why nobody can buy so many pieces now, for any price. Empty when it's possible.
std::string obstacle(const Shop& shop, const Shop::Offer& offer, int32_t count, const World& world) {
    const int32_t left = leftOf(shop, offer, world);
    // The price is multiplied by this count later, so zero or less must be refused first.
    if (count < 1) return "购买数量必须大于0！";
    if (count > world.tables.row("tbl_item", offer.item).number("maxStackCount")) return "超过可购买的上限！";
    // An offer without a limit also has 0 left, so the limit is tested before the count. With 12
    // left, 12 pieces pass and 13 don't.
    if (offer.daysStock == 0 || count <= left) return "";
    return left == 0 ? "今天的已经卖完了，明天再来吧。" : "今天只剩" + std::to_string(left) + "件了。";
}

void countSale(const Shop& shop, const Shop::Offer& offer, int32_t count, World& world) {
    std::vector<Sale>& sales = world.accounts.commons.sales;
    // Keeps the list as short as the sales of one day.
    std::erase_if(sales, [](const Sale& sale) { return sale.day != today(); });
    sales.push_back({.day = today(), .shop = shop.id, .item = offer.item, .count = count});

    ByteWriter out;
    out.shortInt(StockChanged);
    out.integer(shop.id);
    out.integer(offer.item);
    // Read after the sale is noted, so that the number already includes it.
    out.shortInt(leftOf(shop, offer, world));
    world.tellAll(out);
}

void sell(int32_t operation, const Shop& shop, const Shop::Offer& offer, int32_t count, Player& player,
          World& world, Reply& reply) {
    Player after = player;
    // Each step runs only if those before found no obstacle. When the bag is full the price has
    // already been paid, but only by the copy, which is dropped.
    std::string reason = obstacle(shop, offer, count, world);
    if (reason.empty()) reason = pay(priceOf(offer).times(count), after, world);
    // The item is bound if its kind can be: the game says so beside the offer.
    if (reason.empty() && !putInBag(after, {.id = offer.item, .count = count, .isBound = true}, world))
        reason = kBagIsFull;
    if (!reason.empty()) return refuse(operation, reason, reply);

    become(player, std::move(after), world, reply);
    // Offers without a limit leave no entry and no news, as there is no number to show.
    if (offer.daysStock > 0) countSale(shop, offer, count, world);
    reply.succeed(ShopAnswer, textOf({.items = {{offer.item, count}}}, world.tables)).byte(operation);
}

}  // namespace

void visitShop(const Request& request, Player& player, World& world, Reply& reply) {
    // The fields shift with the operation: a lone field 1 is the shop, otherwise 1 is the
    // operation, 2 the shop, 3 the item and 4 the count.
    const bool isOnlyNamed = !request.has(2);  // without an operation, the shop shows what it has
    const auto operation = isOnlyNamed ? int32_t{Browse} : request.integer<int32_t>(1);
    if (operation < Browse || operation > Exchange) throw Malformed("shops sell and exchange");
    const auto shop = world.shops.find(request.integer<int32_t>(isOnlyNamed ? 1 : 2));
    if (shop == world.shops.end()) return refuse(operation, "这家店今天没有开门。", reply);
    if (operation == Browse) return showOffers(shop->second, world, reply);

    const auto& offers = shop->second.offers;
    // An offer is known by its item alone, just as its sales are counted.
    const auto offer = std::ranges::find(offers, request.integer<int32_t>(3), &Shop::Offer::item);
    if (offer == offers.end()) return refuse(operation, "这里已经不卖它了。", reply);
    // Buying and exchanging take the same path: the offer sets the price, and the operation only
    // goes back to the client.
    sell(operation, shop->second, *offer, request.integer<int32_t>(4), player, world, reply);
}

}  // namespace services
