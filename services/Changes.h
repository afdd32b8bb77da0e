#pragma once

namespace services {

struct Player;
struct World;
class Reply;

/// Tells a player's client all that has changed about him, in an order that it understands. The others on his
/// map hear of a new level.
void tellChanges(const Player& before, const Player& after, World& world, Reply& reply);

}  // namespace services
