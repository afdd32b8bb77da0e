#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Which regions there are.
class TAVMsgGetRegionInfo : public TAVFieldMsg<TAVMsgGetRegionInfo, 1> {};
