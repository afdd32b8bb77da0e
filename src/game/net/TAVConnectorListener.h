#pragma once

class TAVConnector;
class TAVNetData;

/// Hears from a connector what happens to its requests, on the connector's own thread.
class TAVConnectorListener {
public:
    virtual void onConnect(TAVConnector* connector) = 0;
    virtual void onDisconnect(TAVConnector* connector) = 0;  ///< The connector does nothing until `resume`.
    virtual void onData(TAVConnector* connector, TAVNetData* reply) = 0;
    virtual void onRetry(TAVConnector* connector, int attempt) = 0;
    virtual void onReceivingAbort() {}

protected:
    ~TAVConnectorListener() = default;
};
