#pragma once

#include <optional>

#include "services/Player.h"
#include "services/Tables.h"

namespace services {

// What players wear, and how their figures show it.

inline constexpr int32_t kFemale = 1;
inline constexpr int32_t kWomensCut = 5000;  ///< So much further on are women's clothes and faces.

/// The slot in which a thing is worn. Nothing for all that nobody wears.
std::optional<int32_t> placeOf(const Tables::Row& item);

struct Part {
    size_t slot;  ///< In the player's look.
    int32_t look;
};
/// How the figure shows what the player wears in a slot. Nothing for places that can't be seen.
std::optional<Part> partAt(int32_t place, const Player& player, const Tables& tables);

}  // namespace services
