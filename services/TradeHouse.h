#pragma once

#include <algorithm>
#include <cstdint>
#include <filesystem>
#include <vector>

#include "services/Player.h"

namespace services {

struct World;

/// One or more pieces of an item in the trade house. When they are sold, this stays until the seller has
/// taken the money.
struct TradeGood {
    int32_t id = 0;
    int32_t seller = 0;  ///< A player, or a resident.
    int32_t offer = 0;   ///< The number of the residents' offer, from 1 on; 0: a player sells it.
    Item item = {};      ///< As the buyer gets it. Its slot has no meaning here.
    int32_t price = 0;   ///< In diamonds, for all pieces together.
    bool isSold = false;
    int64_t end = 0;  ///< When nobody can buy it any more, in ms since 1970.

    void fields(auto&& visit) {
        visit("id", id);
        visit("seller", seller);
        visit("offer", offer);
        visit("item", item);
        visit("price", price);
        visit("isSold", isSold);
        visit("end", end);
    }
};

struct TradeHouse {
    std::vector<TradeGood> goods;  ///< The newest last.
    int32_t lastId = 0;            ///< No id is used twice: clients may still show what was sold long ago.

    void fields(auto&& visit) {
        visit("goods", goods);
        visit("lastId", lastId);
    }

    TradeGood* find(int32_t id) {  ///< Null when there is none.
        const auto good = std::ranges::find(goods, id, &TradeGood::id);
        return good == goods.end() ? nullptr : &*good;
    }
    const TradeGood& add(TradeGood good) {  ///< Gives it an id, and puts it on sale for a day.
        good.id = ++lastId;
        good.end = endOfOffer();
        return goods.emplace_back(std::move(good));
    }
    void remove(int32_t id) {
        std::erase_if(goods, [id](const TradeGood& good) { return good.id == id; });
    }

private:
    static int64_t endOfOffer();
};

/// Something that residents sell again and again.
struct TradeOffer {
    int32_t item = 0;
    int32_t count = 1;
    int32_t price = 0;
    int32_t improvement = 0;
};

/// Reads the offers of the residents, one a line.
///
///     20 of 4001 for 30
///     1 of 100042 for 900 improved 4
std::vector<TradeOffer> readTradeOffers(const std::filesystem::path& file);

/// Puts the residents' offers on sale again when they have been sold, or nobody has bought them for a day.
void restockTradeHouse(World& world);

}  // namespace services
