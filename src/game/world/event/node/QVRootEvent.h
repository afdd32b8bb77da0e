#pragma once

#include "game/world/event/QVGameEvent.h"

/// The beginning of a story.
class QVRootEvent final : public QVGameEvent {
public:
    QVRootEvent() : QVGameEvent(Root, "QVRootEvent") {}
};
