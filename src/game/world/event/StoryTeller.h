#pragma once

class CNPC;
class QVGameEvent;

/// Lets the player see a story. The map knows how stories go on, and leaves to the views how they look.
class StoryTeller {
public:
    virtual ~StoryTeller() = default;
    /// Whoever tells the event completes it, now or when the player has answered.
    virtual void eventStarted(QVGameEvent* event, CNPC& npc) = 0;
};
