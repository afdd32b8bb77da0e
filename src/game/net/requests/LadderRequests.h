#pragma once

#include <cstdint>

/// The requests for the ranking that players fight for.
class LadderRequests {
public:
    static void sendBrowseChallengeLadder();  ///< The players who can be challenged.
    static void sendBrowseTopLadder();
    static void sendChallengeLadder(int32_t opponentID);

    // Past fights, to watch again
    static void sendGetBattleLog();
    static void sendGetBattleData(int32_t battleID);
};
