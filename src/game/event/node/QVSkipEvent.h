#pragma once

#include "game/event/QVGameEvent.h"

/// Only holds what lies below it.
class QVSkipEvent final : public QVGameEvent {
public:
    QVSkipEvent() : QVGameEvent(Skip, "QVSkipEvent") {}
};
