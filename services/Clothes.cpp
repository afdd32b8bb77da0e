#include "services/Clothes.h"

#include <algorithm>

namespace services {

namespace {

/// A place of the body, in the order of the slots.
struct Place {
    std::optional<size_t> part = {};  ///< Of the look.
    int32_t bare = 0;                 ///< What shows when nothing is worn there.
};
constexpr Place kPlaces[] = {
    {4},         // hat
    {5, 50001},  // coat
    {6, 60001},  // trousers
    {11},        // weapon
    {9, 80001},  // boots
    {7, 70001},  // gloves
    {8},         // cloak
    {},          // belt
    {},          // necklace
    {},          // ring
    {},          // and another hand
    {},          // amulet
    {13},        // saddle
    {15},        // mask
};

}  // namespace

std::optional<int32_t> placeOf(const Tables::Row& item) {
    constexpr int32_t kPlacesOfTypes[] = {0, 1, 2, 5, 6, 4, 9, 11, 8, 7, 3, 3, 3, 3, 12};
    constexpr int32_t kMask = 58, kPlaceOfMasks = 13;
    const int32_t type = item.number("type");
    if (type == kMask) return kPlaceOfMasks;
    if (type < 1 || type > static_cast<int32_t>(std::size(kPlacesOfTypes))) return std::nullopt;
    return kPlacesOfTypes[type - 1];
}

std::optional<Part> partAt(int32_t place, const Player& player, const Tables& tables) {
    if (place < 0 || place >= static_cast<int32_t>(std::size(kPlaces))) return std::nullopt;
    const auto& [part, bare] = kPlaces[place];
    if (!part) return std::nullopt;
    const bool isWoman = player.sex == kFemale;
    const auto worn = std::ranges::find(player.items, place, &Item::slot);
    if (worn != player.items.end())
        return Part{*part, tables.row("tbl_item", worn->id).number(isWoman ? "femaleIcon" : "maleIcon")};
    return Part{*part, bare == 0 ? 0 : bare + (isWoman ? kWomensCut : 0)};
}

}  // namespace services
