#pragma once

#include "services/World.h"
#include "services/fights/Fight.h"

namespace services {

constexpr int kPlaceOfPlayer = 15;  ///< For a player who fights alone, or leads the others.
constexpr int kPlaceOfPet = placeOfPet(kPlaceOfPlayer);

/// Players with all their battle pets, against monsters.
Fight muster(const Party& party, const pack::MonsterGroup& group, const World& world);
/// Players against each other.
Fight muster(const Party& challengers, const Party& challenged, const World& world);

Fighter fighterOf(const Player& player, const Tables& tables);
Fighter fighterOf(const Pet& pet, const Player& owner, const Tables& tables);
Fighter fighterOf(const pack::MonsterGroup::Member& member, const World& world);

}  // namespace services
