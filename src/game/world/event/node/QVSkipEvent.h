#pragma once

#include "game/world/event/QVGameEvent.h"

/// Only holds what lies below it.
class QVSkipEvent final : public QVGameEvent {
public:
    QVSkipEvent() : QVGameEvent(Skip, "QVSkipEvent") {}
};
