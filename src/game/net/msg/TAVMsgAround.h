#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Who is nearby.
class TAVMsgAround : public TAVFieldMsg<TAVMsgAround, 35> {};
