#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Asks for the events of these days.
class TAVMsgBrowseActivity : public TAVFieldMsg<TAVMsgBrowseActivity, 33> {};
