#pragma once

#include "game/world/event/QVGameEvent.h"

/// Does nothing but hold its children, for example as one option of a choice.
class QVGroupEvent final : public QVGameEvent {
public:
    QVGroupEvent() : QVGameEvent(Group, "QVGroupEvent") {}
};
