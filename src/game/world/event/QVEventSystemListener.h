#pragma once

class QVEventSystem;
class QVGameEvent;

/// Is called for each event of a story, and lets it happen.
class QVEventSystemListener {
public:
    virtual ~QVEventSystemListener() = default;
    /// The story goes on when somebody completes the event; that may happen right here.
    virtual void eventStarted(QVEventSystem* system, QVGameEvent* event) = 0;
    virtual void eventEnded(QVEventSystem* system) = 0;  ///< Called once, when the whole story has ended.
};
