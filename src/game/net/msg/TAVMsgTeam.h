/*
 * Builds the team requests. Each create function hands its operation and one player ID to make,
 * which comes from the TAVFieldMsg base, so the messages share one layout of two values and differ
 * in the first.
 */
#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Joins, leads and leaves a team.
class TAVMsgTeam : public TAVFieldMsg<TAVMsgTeam, 22> {
public:
    // The number itself is passed to make as the first value, so renumbering an entry changes what
    // is sent.
    enum Op {
        ReqJoin = 1,
        ReqInvite = 2,
        AcceptReqJoin = 3,
        AcceptReqInvite = 4,
        Leave = 5,
        Kick = 6,
        Appoint = 7,
        Follow = 8,
        UnFollow = 9,
        Dissolve = 10,
    };

    static Ptr createReqJoin(int32_t playerID) { return make(ReqJoin, playerID); }
    static Ptr createReqInvite(int32_t playerID) { return make(ReqInvite, playerID); }
    static Ptr createAcceptReqJoin(int32_t playerID) { return make(AcceptReqJoin, playerID); }
    static Ptr createAcceptReqInvite(int32_t playerID) { return make(AcceptReqInvite, playerID); }
    // Leaving takes a player ID like the other operations, so the caller has to supply one here,
    // too.
    static Ptr createLeave(int32_t playerID) { return make(Leave, playerID); }
    static Ptr createKick(int32_t playerID) { return make(Kick, playerID); }
    static Ptr createAppoint(int32_t playerID) { return make(Appoint, playerID); }
    static Ptr createFollow(int32_t playerID) { return make(Follow, playerID); }
    static Ptr createUnFollow(int32_t playerID) { return make(UnFollow, playerID); }
    static Ptr createDissolve(int32_t playerID) { return make(Dissolve, playerID); }
};
