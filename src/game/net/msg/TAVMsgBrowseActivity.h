#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// What is going on today.
class TAVMsgBrowseActivity : public TAVFieldMsg<TAVMsgBrowseActivity, 33> {};
