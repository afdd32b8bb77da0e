#pragma once

#include "game/world/event/QVGameEvent.h"

/// Only the first open child happens.
class QVSwitchEvent final : public QVGameEvent {
public:
    QVSwitchEvent() : QVGameEvent(Switch, "QVSwitchEvent") {}

    void preExecute() override { setOnlyOneValidSubEvent(); }
    void setOnlyOneValidSubEvent();
};
