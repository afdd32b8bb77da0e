#pragma once

#include "services/Progress.h"
#include "services/fights/Fight.h"

namespace services {

// What remains of a fight when it's over.

/// What the beaten monsters leave to the winner. Who has run away leaves nothing.
Gains spoilsOf(const Fight& fight, const Tables& tables, const Dice& dice);
Gains spoilsOf(const std::vector<Fighter>& monsters, const Tables& tables, const Dice& dice);

/// Puts as much into the bag as fits there, and leaves no more than that in `gains`.
void takeSpoils(Player& player, Gains& gains, const World& world);

/// The pets that have fought learn as much as their owner.
void teachPets(Player& player, const Fight& fight, int32_t experience, const World& world);

/// For missions that want monsters beaten. Who has run away counts, too.
void countBeaten(Player& player, const Fight& fight, const World& world);

/// Players and pets keep the hit points that the fight has left them; those from before a duel.
void keepWounds(Player& player, const Fight& fight);

}  // namespace services
