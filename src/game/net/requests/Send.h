#pragma once

#include "game/net/TAVNetwork.h"

/// What the requests of this folder go out by: to the game server, where nothing else is said.
inline void send(const TAVMsg& msg, TAVNetwork::Mode mode = TAVNetwork::Socket) {
    TAVNetwork::instance()->sendMsg(msg, mode);
}
