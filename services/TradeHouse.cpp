/*
 * Keeps the trade house stocked with the offers from a text file, sold in the names of residents.
 * readTradeOffers turns each line into an offer, and its place in the list, counted from 1, is the
 * number by which goods remember it. restockTradeHouse first removes goods that have ended or no
 * longer match their offer, then adds each offer that is missing. It can be called repeatedly
 * without doubling anything.
 */
#include "services/TradeHouse.h"

#include "services/World.h"
#include "tools/pack/Source.h"

namespace services {

namespace {

bool isOffered(const TradeGood& good, const std::vector<TradeOffer>& offers) {
    // Offer 1 is at index 0. A number of 0 would wrap round to a huge index and fail the size
    // check below.
    const auto index = static_cast<size_t>(good.offer - 1);
    if (good.end <= now() || index >= offers.size()) return false;
    const TradeOffer& offer = offers[index];
    // If the file now asks 60 for what stands here at 50, the good counts as outdated and is
    // replaced.
    return good.item.id == offer.item && good.item.count == offer.count && good.price == offer.price;
}

}  // namespace

int64_t TradeHouse::endOfOffer() {
    constexpr int64_t kDay = 24 * 60 * 60 * 1000;
    // 86'400'000 milliseconds from now.
    return now() + kDay;
}

std::vector<TradeOffer> readTradeOffers(const std::filesystem::path& file) {
    constexpr int kMostPieces = 127, kHighestPrice = 1'000'000, kBestImprovement = 127;
    std::vector<TradeOffer> offers;
    for (pack::SourceLine& line : pack::readSource(file)) {
        // Reads lines such as "3 of 5001 for 120 improved 2", where the last two words may be
        // missing. The order of the lines matters: a new one at the top shifts the numbers of
        // those below, and their goods no longer match.
        TradeOffer& offer = offers.emplace_back();
        offer.count = line.integer("how many", 1, kMostPieces);
        line.expect("of");
        offer.item = line.integer("an item", 1, INT32_MAX);
        line.expect("for");
        offer.price = line.integer("a price", 1, kHighestPrice);
        if (line.accept("improved")) offer.improvement = line.integer("a level", 1, kBestImprovement);
        line.end();
    }
    return offers;
}

void restockTradeHouse(World& world) {
    std::vector<int32_t> sellers;
    for (const Resident& resident : world.residents.people)
        if (world.accounts.player(resident.id)) sellers.push_back(resident.id);
    // A good needs a seller with an account. Without one, even outdated goods stay.
    if (sellers.empty()) return;

    TradeHouse& house = world.accounts.commons.tradeHouse;
    const std::vector<TradeOffer>& offers = world.tradeOffers;
    std::erase_if(house.goods,
                  [&](const TradeGood& good) { return good.offer != 0 && !isOffered(good, offers); });
    for (size_t i = 0; i < offers.size(); i++) {
        const auto number = static_cast<int32_t>(i + 1);
        // Still on sale, so it isn't added twice. Once the good has left the house, the next call
        // brings it back.
        if (std::ranges::find(house.goods, number, &TradeGood::offer) != house.goods.end()) continue;
        const TradeOffer& offer = offers[i];
        // The offers go round among the sellers: with three of them, the fourth offer is the first
        // one's again.
        house.add({.seller = sellers[i % sellers.size()],
                   .offer = number,
                   .item = {.id = offer.item, .count = offer.count, .improvement = offer.improvement},
                   .price = offer.price});
    }
}

}  // namespace services
