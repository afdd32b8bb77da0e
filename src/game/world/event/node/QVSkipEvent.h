#pragma once

#include "game/world/event/QVGameEvent.h"

/// Does nothing but hold its children.
class QVSkipEvent final : public QVGameEvent {
public:
    QVSkipEvent() : QVGameEvent(Skip, "QVSkipEvent") {}
};
