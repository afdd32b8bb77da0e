#pragma once

#include "game/TAVAction.h"

/// The other side has closed a developer's connection.
class ReConnectAction : public TAVAction {
public:
    ReConnectAction();
    void execute() override;
};
