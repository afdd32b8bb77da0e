#pragma once

#include "services/requests/Requests.h"

namespace services {

/// What has come of using something. The player reads the text.
struct Outcome {
    bool isUsed;
    std::string text;
};

/// What things of type 32 do, in the column value1; the next column is by how much.
enum Help { HitPoints = 9, Fame = 42, HitPointsOfPets = 212 };

/// Gives a pet something out of the bag, which is gone from there already, as below.
Outcome feed(Pet& pet, const Tables::Row& item, const World& world);
/// Whatever players use themselves.
Outcome use(const Item& item, Player& player, const World& world);

}  // namespace services
