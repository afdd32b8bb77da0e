#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// The announcement.
class TAVMsgBrowseNotice : public TAVFieldMsg<TAVMsgBrowseNotice, 47> {};
