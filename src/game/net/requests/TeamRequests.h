/*
 * Declares the team requests with one common shape, a player ID in and nothing back, so the
 * compiler can't notice when one is called in place of another.
 */
#pragma once

#include <cstdint>

/// The requests for teams.
class TeamRequests {
public:
    static void sendReqJoin(int32_t playerID);
    static void sendReqInvite(int32_t playerID);
    static void sendAcceptReqJoin(int32_t playerID);
    static void sendAcceptReqInvite(int32_t playerID);
    static void sendFollow(int32_t playerID);
    static void sendUnFollow(int32_t playerID);
    static void sendLeave(int32_t playerID);

    // The leader's
    static void sendKick(int32_t playerID);
    static void sendAppoint(int32_t playerID);
    static void sendDissolve(int32_t playerID);
};
