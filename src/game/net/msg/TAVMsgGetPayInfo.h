#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Asks what can be bought with real money.
class TAVMsgGetPayInfo : public TAVFieldMsg<TAVMsgGetPayInfo, 50> {};
