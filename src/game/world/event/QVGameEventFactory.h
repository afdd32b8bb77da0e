#pragma once

#include "game/world/event/QVGameEvent.h"

/// Makes an event of a story from the number of its type, as the files have it.
class QVGameEventFactory {
public:
    static engine::Ref<QVGameEvent> createGameEvent(int type);  ///< Null for an unknown type.
};
