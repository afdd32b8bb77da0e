#pragma once

#include "services/Progress.h"
#include "services/fights/Fight.h"

namespace services {

// What remains of a fight when it's over.

/// What the beaten monsters leave to the winner. Monsters that have run away leave nothing.
Gains spoilsOf(const Fight& fight, const Tables& tables, const Dice& dice);
Gains spoilsOf(const std::vector<Fighter>& monsters, const Tables& tables, const Dice& dice);

/// Gives the player what he has won. Items that don't fit into his bag are removed from `gains`.
void takeSpoils(Player& player, Gains& gains, const World& world);

/// The pets that have fought learn as much as their owner.
void teachPets(Player& player, const Fight& fight, int32_t experience, const World& world);

/// Counts the monsters for missions that want them beaten. Those that have run away count, too.
void countBeaten(Player& player, const Fight& fight, const World& world);

/// The player and his pets keep the hit points that the fight has left them. A duel changes nothing.
void keepWounds(Player& player, const Fight& fight);

}  // namespace services
