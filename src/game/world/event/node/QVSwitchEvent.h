#pragma once

#include "game/world/event/QVGameEvent.h"

/// Of all that lies below it, only the first that is open happens.
class QVSwitchEvent final : public QVGameEvent {
public:
    QVSwitchEvent() : QVGameEvent(Switch, "QVSwitchEvent") {}

    void preExecute() override { setOnlyOneValidSubEvent(); }
    void setOnlyOneValidSubEvent();
};
