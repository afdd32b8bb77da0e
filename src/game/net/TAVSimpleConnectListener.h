/*
 * Declares a listener that only logs; retries pass silently, and `onReceivingAbort` is left to the
 * base class.
 */
#pragma once

#include "game/net/TAVConnectorListener.h"

/// Logs what happens, for developers.
class TAVSimpleConnectListener : public TAVConnectorListener {
public:
    void onConnect(TAVConnector* connector) override;
    void onDisconnect(TAVConnector* connector) override;
    void onData(TAVConnector* connector, TAVNetData* reply) override;
    void onRetry(TAVConnector*, int) override {}
};
