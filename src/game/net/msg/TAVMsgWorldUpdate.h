#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Asks for everything around the player again.
class TAVMsgWorldUpdate : public TAVFieldMsg<TAVMsgWorldUpdate, 12> {};
