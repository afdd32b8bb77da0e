#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Asks which players are nearby.
class TAVMsgAround : public TAVFieldMsg<TAVMsgAround, 35> {};
