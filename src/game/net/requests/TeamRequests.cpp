/*
 * Sends the team messages, which are all variants of TAVMsgTeam, over the default Socket mode.
 * Each method picks the factory method for its operation and passes the player ID on unchanged. No
 * team state is looked at here, so whether an operation fits the moment is up to the caller and
 * the receiver.
 */
#include "game/net/requests/TeamRequests.h"

#include "game/net/msg/TAVMsgTeam.h"
#include "game/net/requests/Send.h"

void TeamRequests::sendReqJoin(int32_t playerID) {
    send(*TAVMsgTeam::createReqJoin(playerID));
}

void TeamRequests::sendReqInvite(int32_t playerID) {
    send(*TAVMsgTeam::createReqInvite(playerID));
}

void TeamRequests::sendAcceptReqJoin(int32_t playerID) {
    send(*TAVMsgTeam::createAcceptReqJoin(playerID));
}

void TeamRequests::sendAcceptReqInvite(int32_t playerID) {
    send(*TAVMsgTeam::createAcceptReqInvite(playerID));
}

void TeamRequests::sendFollow(int32_t playerID) {
    send(*TAVMsgTeam::createFollow(playerID));
}

void TeamRequests::sendUnFollow(int32_t playerID) {
    send(*TAVMsgTeam::createUnFollow(playerID));
}

void TeamRequests::sendLeave(int32_t playerID) {
    send(*TAVMsgTeam::createLeave(playerID));
}

void TeamRequests::sendKick(int32_t playerID) {
    send(*TAVMsgTeam::createKick(playerID));
}

void TeamRequests::sendAppoint(int32_t playerID) {
    send(*TAVMsgTeam::createAppoint(playerID));
}

void TeamRequests::sendDissolve(int32_t playerID) {
    send(*TAVMsgTeam::createDissolve(playerID));
}
