#pragma once

#include <cstdint>
#include <filesystem>
#include <map>
#include <string>
#include <vector>

#include "tools/pack/Missions.h"
#include "tools/pack/References.h"

namespace pack {

/// What players can buy in one place.
struct Shop {
    struct Offer {
        enum Badge { None = 0, New = 1, Recommended = 2, Hot = 3 };

        int item = 0;
        // The price of one piece
        int diamonds = 0;
        int silver = 0;
        int fame = 0;
        int guildPoints = 0;
        std::vector<Mission::Item> things;  ///< Two kinds at most.

        Badge badge = None;
        int daysStock = 0;  ///< How many pieces all players together can buy in a day; 0: any number.

        /// Whether it costs nothing but money. The game calls all other offers an exchange.
        bool isSale() const { return things.empty() && fame == 0 && guildPoints == 0; }
    };

    int id = 0;
    std::string name;
    std::vector<Offer> offers;
};

/// Reads the shops. Only the servers know what is sold.
///
///     shop 11 面包房                  a story has it as "shop 11"
///       sells 4001 for 6 silver       or diamonds, fame, points of the guild, or other things:
///       sells 530012 for 3 of 530011 and 200 silver
///       sells 100015 for 300 diamonds as new                    or recommended, or hot
///       sells 540003 for 90 diamonds up to 5 a day              for all players together
std::map<int, Shop> readShops(const std::filesystem::path& shops, References& references);

}  // namespace pack
