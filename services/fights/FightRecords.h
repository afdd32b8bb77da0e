#pragma once

#include "services/Progress.h"
#include "services/Reply.h"
#include "services/fights/Fight.h"

namespace services {

// What clients hear of a fight.

/// The fight as it stands, for the client of this player: it opens it.
void showFight(const Fight& fight, int32_t player, Reply& reply);
/// What has happened, and that the next round is to be planned.
void showRound(const Fight& fight, const std::vector<Turn>& turns, Reply& reply);
/// Who comes to these places.
void showWave(const Fight& fight, const std::vector<int>& places, Reply& reply);
/// How it has ended, and what this player has won.
void showResult(Fight::Result result, const Gains& gains, Reply& reply);
ByteWriter rewardRecord(const Gains& gains);

}  // namespace services
