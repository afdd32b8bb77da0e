/*
 * Sends an operation number, followed by an ID where the operation concerns one opponent or one
 * battle; the other requests consist of the number alone.
 */
#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Challenges a player of the ladder, or asks for its players and battles.
class TAVMsgLadder : public TAVFieldMsg<TAVMsgLadder, 55> {
public:
    // The numbers are sent, so the gaps at 3 and 6 must stay.
    enum Op {
        GetChallengeLadder = 1,
        Challenge = 2,
        GetBattleLog = 4,
        BrowseTopLadder = 5,
        GetBattleData = 7
    };

    static Ptr createGetChallengeLadder() { return make(GetChallengeLadder); }
    static Ptr createChallenge(int32_t opponentID) { return make(Challenge, opponentID); }
    static Ptr createGetBattleLog() { return make(GetBattleLog); }
    static Ptr createBrowseTopLadder() { return make(BrowseTopLadder); }
    static Ptr createGetBattleData(int32_t battleID) { return make(GetBattleData, battleID); }
};
