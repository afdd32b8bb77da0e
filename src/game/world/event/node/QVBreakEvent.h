/*
 * Marks a point where a story ends, so it can't have children.
 */
#pragma once

#include "game/world/event/QVGameEvent.h"

/// Ends the story.
class QVBreakEvent final : public QVGameEvent {
public:
    QVBreakEvent() : QVGameEvent(Break, "QVBreakEvent") {}

    bool isTerminalNode() const override { return true; }
};
