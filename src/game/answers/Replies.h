#pragma once

#include "game/net/TAVNetworkListener.h"

/// Brings what the servers say to the main thread, as actions.
class Replies : public TAVNetworkListener {
public:
    void requestStatusChanged(NetStatus status, bool showLoading) override;
    bool replied(const uint8_t* payload, int length) override;
};
