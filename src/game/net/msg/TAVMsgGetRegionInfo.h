#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Asks which regions there are.
class TAVMsgGetRegionInfo : public TAVFieldMsg<TAVMsgGetRegionInfo, 1> {};
