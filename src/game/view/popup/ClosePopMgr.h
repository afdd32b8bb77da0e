#pragma once

/// Makes sure that one press of the back key closes only one thing. Everything that is open hears the key,
/// and calls `takeKey`. Only the first call returns true, until some time has passed. So a second, impatient
/// press is ignored, too.
class ClosePopMgr {
public:
    static constexpr double INTERVAL = 0.8;  ///< Seconds; popups wait a little longer.

    static ClosePopMgr* instance();

    /// Takes a key press. Every key counts, not only the back key. False when the last key was taken less
    /// than `interval` seconds ago.
    bool takeKey(double interval = INTERVAL);

    /// Whether this many seconds have passed since `moment`, which is a result of `now`. Also true when the
    /// clock was set back.
    static bool hasPassed(double seconds, double moment);
    static double now();  ///< The phone's clock in seconds, with fractions.

    double lastTime = 0;  ///< When a key was taken last.

private:
    ClosePopMgr() = default;
};
