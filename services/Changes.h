#pragma once

namespace services {

struct Player;
struct World;
class Reply;

/// Tells a player's client all that has become different about him. What it needs to understand a piece of
/// news comes before that. The others on his map hear of a new level.
void tellChanges(const Player& before, const Player& after, World& world, Reply& reply);

}  // namespace services
