#pragma once

#include "game/net/TAVNetwork.h"

/// Sends a request of this folder. Without a mode it goes to the game server.
inline void send(const TAVMsg& msg, TAVNetwork::Mode mode = TAVNetwork::Socket) {
    TAVNetwork::instance()->sendMsg(msg, mode);
}
