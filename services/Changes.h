#pragma once

#include "services/Reply.h"
#include "services/World.h"

namespace services {

/// Tells a player's client all that has become different about him. What it needs to understand a piece of
/// news comes before that.
void tellChanges(const Player& before, const Player& after, const World& world, Reply& reply);

}  // namespace services
