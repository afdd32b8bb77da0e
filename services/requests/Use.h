#pragma once

#include "services/requests/Requests.h"

namespace services {

/// What has happened when an item was used. The player reads the text.
struct Outcome {
    bool isUsed;
    std::string text;
};

/// What items of type 32 do: the column value1 has one of these, and value2 says by how much.
enum Help { HitPoints = 9, Fame = 42, HitPointsOfPets = 212 };

// The caller has already taken the item out of the bag.

/// Gives an item to a pet.
Outcome feed(Pet& pet, const Tables::Row& item, const World& world);
/// Uses an item on the player himself.
Outcome use(const Item& item, Player& player, const World& world);

}  // namespace services
