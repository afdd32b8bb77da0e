#pragma once

class TAVConnector;
class TAVNetData;

/// Told by a connector how its requests fare, on the connector's own thread.
class TAVConnectorListener {
public:
    virtual void onConnect(TAVConnector* connector) = 0;
    virtual void onDisconnect(TAVConnector* connector) = 0;  ///< It has given up, until `resume`.
    virtual void onData(TAVConnector* connector, TAVNetData* reply) = 0;
    virtual void onRetry(TAVConnector* connector, int attempt) = 0;
    virtual void onReceivingAbort() {}
    /// Before `onDisconnect`: no answer comes any more to a request for which the player waits.
    virtual void onDropped(TAVConnector*) {}

protected:
    ~TAVConnectorListener() = default;
};
