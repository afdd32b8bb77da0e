#pragma once

#include "game/data/TAVAction.h"

/// Posted when the other side has closed the developers' connection. Closes the game's socket, too, and the
/// next request opens it again.
class ReConnectAction : public TAVAction {
public:
    ReConnectAction();
    void execute() override;
};
