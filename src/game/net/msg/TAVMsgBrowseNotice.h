#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Asks for the announcement.
class TAVMsgBrowseNotice : public TAVFieldMsg<TAVMsgBrowseNotice, 47> {};
