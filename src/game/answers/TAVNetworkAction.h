#pragma once

#include "game/data/TAVAction.h"
#include "game/net/TAVNetworkListener.h"

/// Brings the state of a request to the main thread. There the player sees that the request is running, that
/// it is sent again, or that it has failed; after a failure he is asked what to do.
class TAVNetworkAction : public TAVAction {
public:
    explicit TAVNetworkAction(TAVNetworkListener::NetStatus status);
    void setShowLoading(bool show) { m_showLoading = show; }

    void execute() override;

private:
    TAVNetworkListener::NetStatus m_status;
    bool m_showLoading = true;
};
