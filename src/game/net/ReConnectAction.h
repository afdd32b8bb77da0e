#pragma once

#include "game/data/TAVAction.h"

/// Reconnects after the other side has closed a developer's connection.
class ReConnectAction : public TAVAction {
public:
    ReConnectAction();
    void execute() override;
};
