/*
 * Reads the shops and their offers from a text source into a map by shop number. Each offer is
 * read from left to right: the item, one or more prices joined by "and", then perhaps a badge and
 * a daily stock. Shops are defined and items are used in the shared References, so unknown items
 * are refused only by its check.
 */
#include "tools/pack/Shops.h"

#include <algorithm>
#include <utility>

namespace pack {

namespace {

constexpr int kMostPieces = INT16_MAX;  // the game reads a short

// Reads one price, the amount before its kind. "6 silver" sets silver to 6, while "3 of 530011"
// adds the item 530011 with 3 pieces to the things.
void readPrice(SourceLine& line, Shop::Offer& offer, References& references) {
    // Pairs each word with the member that it sets, so a new kind of money needs just a row here.
    // The word for guildPoints is "points".
    constexpr std::pair<const char*, int Shop::Offer::*> kMoney[] = {{"diamonds", &Shop::Offer::diamonds},
                                                                     {"silver", &Shop::Offer::silver},
                                                                     {"fame", &Shop::Offer::fame},
                                                                     {"points", &Shop::Offer::guildPoints}};
    const int amount = line.integer("a price", 1, INT32_MAX);
    for (const auto& [name, price] : kMoney)
        if (line.accept(name)) {
            offer.*price = amount;
            return;
        }
    line.expect("of");
    const int item = line.integer("an item", 1, INT32_MAX);
    references.use("item", item, line);
    if (std::ranges::find(offer.things, item, &Mission::Item::id) != offer.things.end())
        line.refuse("it takes this item twice");
    if (offer.things.size() == 2) line.refuse("it takes two kinds of things at most");
    // Checked only now, since the lower limit is for pieces; an amount of money may go up to
    // INT32_MAX.
    if (amount > kMostPieces) line.refuse("it takes too many of them");
    offer.things.push_back({item, amount});
}

// There is no word for None: an offer without "as" keeps it. The function may end with refuse
// because that never returns.
Shop::Offer::Badge readBadge(SourceLine& line) {
    constexpr std::pair<const char*, Shop::Offer::Badge> kBadges[] = {
        {"new", Shop::Offer::New}, {"recommended", Shop::Offer::Recommended}, {"hot", Shop::Offer::Hot}};
    for (const auto& [name, badge] : kBadges)
        if (line.accept(name)) return badge;
    line.refuse("an offer is new, recommended or hot");
}

Shop::Offer readOffer(SourceLine& line, References& references) {
    Shop::Offer offer;
    line.expect("sells");
    offer.item = line.integer("an item", 1, INT32_MAX);
    references.use("item", offer.item, line);
    line.expect("for");
    // Without any price the line is refused. "for 3 of 530011 and 200 silver" goes round twice and
    // fills both things and silver.
    do readPrice(line, offer, references);
    while (line.accept("and"));
    // The badge must stand before the stock. The other way round, "as" is left over and end
    // refuses it.
    if (line.accept("as")) offer.badge = readBadge(line);
    if (line.accept("up to")) {
        offer.daysStock = line.integer("how many", 1, kMostPieces);
        line.expect("a day");
    }
    line.end();
    return offer;
}

}  // namespace

std::map<int, Shop> readShops(const std::filesystem::path& file, References& references) {
    std::map<int, Shop> shops;
    for (const SourceBlock& block : readBlocks(file)) {
        SourceLine heading = block.line;
        heading.expect("shop");
        Shop shop{.id = heading.integer("the number of a shop", 1, INT32_MAX), .name = "", .offers = {}};
        references.define("shop", shop.id, heading);
        shop.name = heading.rest("a name");
        for (const SourceBlock& inner : block.inner) {
            SourceLine line = inner.line;
            refuseAnyBelow(inner);
            shop.offers.push_back(readOffer(line, references));
            // The new offer is in the list already and counts itself, so only more than one means
            // a repetition.
            if (std::ranges::count(shop.offers, shop.offers.back().item, &Shop::Offer::item) > 1)
                inner.line.refuse("this shop has the item already");
        }
        // The number is new for certain, as define has refused a second shop with it.
        shops.emplace(shop.id, std::move(shop));
    }
    return shops;
}

}  // namespace pack
