#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Asks for another player's card.
class MsgGetPlayerInfo : public TAVFieldMsg<MsgGetPlayerInfo, 11> {
public:
    static Ptr createBrowsePlayerInfo(int32_t playerID) { return make(playerID); }
};
