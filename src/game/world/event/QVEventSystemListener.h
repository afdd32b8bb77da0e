#pragma once

class QVEventSystem;
class QVGameEvent;

/// Lets the events of a story happen, one after the other.
class QVEventSystemListener {
public:
    virtual ~QVEventSystemListener() = default;
    /// The story goes on when somebody completes the event; that may happen right here.
    virtual void eventStarted(QVEventSystem* system, QVGameEvent* event) = 0;
    virtual void eventEnded(QVEventSystem* system) = 0;  ///< The whole story; once.
};
