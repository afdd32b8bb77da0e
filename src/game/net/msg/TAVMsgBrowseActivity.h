#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Asks for the list of events.
class TAVMsgBrowseActivity : public TAVFieldMsg<TAVMsgBrowseActivity, 33> {};
