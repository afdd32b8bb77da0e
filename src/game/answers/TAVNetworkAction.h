#pragma once

#include "game/data/TAVAction.h"
#include "game/net/TAVNetworkListener.h"

/// How a request fares, on its way to the main thread: the player sees that something loads, is tried again,
/// or has failed for good and waits for an answer.
class TAVNetworkAction : public TAVAction {
public:
    explicit TAVNetworkAction(TAVNetworkListener::NetStatus status);
    void setShowLoading(bool show) { m_showLoading = show; }

    void execute() override;

private:
    TAVNetworkListener::NetStatus m_status;
    bool m_showLoading = true;
};
