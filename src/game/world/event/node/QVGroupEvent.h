#pragma once

#include "game/world/event/QVGameEvent.h"

/// Only holds what lies below it, as an option of a choice for example.
class QVGroupEvent final : public QVGameEvent {
public:
    QVGroupEvent() : QVGameEvent(Group, "QVGroupEvent") {}
};
