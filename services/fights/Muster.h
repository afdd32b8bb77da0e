#pragma once

#include "services/World.h"
#include "services/fights/Fight.h"

namespace services {

constexpr int kPlaceOfPlayer = 15;
constexpr int kFirstPlaceOfPets = 10;  ///< Battle pets stand from there on, the main one beside the player.
constexpr int kPlaceOfPet = kFirstPlaceOfPets + static_cast<int>(Player::kMainPet);

/// A player with all battle pets, against monsters.
Fight muster(const Player& player, const pack::MonsterGroup& group, const World& world);

Fighter fighterOf(const Player& player, const Tables& tables);
Fighter fighterOf(const Pet& pet, int32_t owner, const Tables& tables);
Fighter fighterOf(const pack::Monster& monster, const Tables& tables);

}  // namespace services
