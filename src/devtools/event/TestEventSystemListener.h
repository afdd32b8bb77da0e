#pragma once

#include "game/world/event/QVEventSystemListener.h"

/// Only logs what happens. The story stands still.
class TestEventSystemListener : public QVEventSystemListener {
public:
    void eventStarted(QVEventSystem* system, QVGameEvent* event) override;
    void eventEnded(QVEventSystem* system) override;
};
