#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Takes the bonus.
class TAVMsgBonusReward : public TAVFieldMsg<TAVMsgBonusReward, 21> {};
