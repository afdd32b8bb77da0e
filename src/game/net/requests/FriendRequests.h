#pragma once

#include <cstdint>

/// The requests for the player's friends.
class FriendRequests {
public:
    static void sendBrowseRelation();
    static void sendAddRelation(int32_t kind, int32_t playerID);  ///< A TAVMsgRelation::Kind.
    static void sendRemoveRelation(int32_t playerID);
};
