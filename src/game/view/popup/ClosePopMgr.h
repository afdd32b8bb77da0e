#pragma once

/// Sees to it that one press of the back key closes one thing, though everything that is open hears it: who
/// takes a key first keeps it from the others, and from the next impatient press.
class ClosePopMgr {
public:
    static constexpr double INTERVAL = 0.8;  ///< Seconds; popups wait a little longer.

    static ClosePopMgr* instance();

    /// For whoever hears a key, whatever key it is. False when somebody took one less than `interval` ago.
    bool takeKey(double interval = INTERVAL);

    /// Whether so many seconds have passed since this moment, as `now` gave it. A clock that was set back
    /// doesn't hold anybody up.
    static bool hasPassed(double seconds, double moment);
    static double now();  ///< Seconds and their fractions, by the clock.

    double lastTime = 0;  ///< When a key was taken last.

private:
    ClosePopMgr() = default;
};
