#pragma once

class CNPC;
class QVGameEvent;

/// Shows stories to the player. The classes in this folder know how a story goes on; a view implements this
/// interface and decides how it looks.
class StoryTeller {
public:
    virtual ~StoryTeller() = default;
    /// Shows the event, and must complete it: now, or when the player has answered.
    virtual void eventStarted(QVGameEvent* event, CNPC& npc) = 0;
};
