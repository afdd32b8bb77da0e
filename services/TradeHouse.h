#pragma once

#include <algorithm>
#include <cstdint>
#include <filesystem>
#include <vector>

#include "services/Player.h"

namespace services {

struct World;

/// Things on sale in the trade house, or their price, until their seller takes them.
struct TradeGood {
    int32_t id = 0;
    int32_t seller = 0;  ///< A player, or a resident.
    int32_t offer = 0;   ///< Which of the residents' offers it is, from 1 on; 0: a player's.
    Item item = {};      ///< As it will lie in a bag; the slot means nothing.
    int32_t price = 0;   ///< In diamonds, for all pieces.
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
    int32_t lastId = 0;            ///< No id comes twice: clients may still show what was sold long ago.

    void fields(auto&& visit) {
        visit("goods", goods);
        visit("lastId", lastId);
    }

    TradeGood* find(int32_t id) {  ///< Null when there is none.
        const auto good = std::ranges::find(goods, id, &TradeGood::id);
        return good == goods.end() ? nullptr : &*good;
    }
    const TradeGood& add(TradeGood good) {  ///< Gives it its id, and a day.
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

/// What residents sell over and over.
struct TradeOffer {
    int32_t item = 0;
    int32_t count = 1;
    int32_t price = 0;
    int32_t improvement = 0;
};

/// Reads what they sell, one offer a line.
///
///     20 of 4001 for 30
///     1 of 100042 for 900 improved 4
std::vector<TradeOffer> readTradeOffers(const std::filesystem::path& file);

/// What residents have sold, or nobody has wanted for a day, they offer anew.
void restockTradeHouse(World& world);

}  // namespace services
