/*
 * Sends one TAVMsgRelation per call, to list, add or remove relations.
 */
#include "game/net/requests/FriendRequests.h"

#include "game/net/msg/TAVMsgRelation.h"
#include "game/net/requests/Send.h"

void FriendRequests::sendBrowseRelation() {
    send(*TAVMsgRelation::createBrowse());
}

void FriendRequests::sendAddRelation(int32_t kind, int32_t playerID) {
    send(*TAVMsgRelation::createAdd(kind, playerID));
}

void FriendRequests::sendRemoveRelation(int32_t playerID) {
    // Takes no kind, unlike adding: the player ID alone names the relation.
    send(*TAVMsgRelation::createRemove(playerID));
}
