#pragma once

#include "game/world/event/QVGameEvent.h"

/// Makes the events of a story by the numbers that files know them by.
class QVGameEventFactory {
public:
    static engine::Ref<QVGameEvent> createGameEvent(int type);  ///< Null for an unknown type.
};
