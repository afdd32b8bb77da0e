#pragma once

#include "services/Progress.h"
#include "services/Reply.h"
#include "services/fights/Fight.h"

namespace services {

// What clients hear of a fight.

/// Opens the fight on the screen of this player, as it stands now.
void showFight(const Fight& fight, int32_t player, Reply& reply);
/// What has happened in a round. The client then lets the player plan the next one.
void showRound(const Fight& fight, const std::vector<Turn>& turns, Reply& reply);
/// The fighters who have come to these places.
void showWave(const Fight& fight, const std::vector<int>& places, Reply& reply);
/// How it has ended, and what this player has won.
void showResult(Fight::Result result, const Gains& gains, Reply& reply);
ByteWriter rewardRecord(const Gains& gains);

}  // namespace services
