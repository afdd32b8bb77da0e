#pragma once

#include "game/TAVAction.h"

/// How a request fares, on its way to the main thread: the player sees that something loads, is tried again,
/// or has failed for good and waits for an answer.
class TAVNetworkAction : public TAVAction {
public:
    enum NetStatus { Sent = 1, Received = 2, Retry = 3, Disconnected = 4, ReceivingAbort = 5, NoAnswer };

    explicit TAVNetworkAction(NetStatus status);
    void setShowLoading(bool show) { m_showLoading = show; }

    void execute() override;

private:
    NetStatus m_status;
    bool m_showLoading = true;
};
