#pragma once

#include <optional>

#include "services/Player.h"
#include "services/Tables.h"

namespace services {

// What players wear, and how their figures show it.

inline constexpr int32_t kFemale = 1;
inline constexpr int32_t kWomensCut = 5000;  ///< Added to the number of a man's look, it gives the woman's.

/// The slot in which an item is worn. Nothing for items that can't be worn.
std::optional<int32_t> placeOf(const Tables::Row& item);

struct Part {
    size_t slot;  ///< In the player's look.
    int32_t look;
};
/// How the figure shows what the player wears in this slot. Nothing for slots that the figure doesn't show.
std::optional<Part> partAt(int32_t place, const Player& player, const Tables& tables);

}  // namespace services
