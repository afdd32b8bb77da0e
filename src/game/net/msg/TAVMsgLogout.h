#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Leaves the game.
class TAVMsgLogout : public TAVFieldMsg<TAVMsgLogout, 6> {};
