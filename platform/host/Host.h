#pragma once

#include "platform/host/Options.h"
#include "platform/host/WindowEvents.h"

/// Plays the phone for the game: sets up folders, Java and window, loads the game's library and runs it until
/// it ends.
class Host {
public:
    explicit Host(const Options& options) : m_options(options) {}

    /// Returns when the game has ended. False when it couldn't start, or when something that the options ask
    /// for has failed.
    bool run();

private:
    void openFolders();
    bool startJava();
    void openWindow();
    bool launch();

    bool runFunction();
    bool runFrames();
    void stayInBackground();
    void takeScreenshots(int frame);
    bool isToldToEnd() const;

    const Options& m_options;
    WindowEvents m_events;
    void* m_game = nullptr;  ///< The library.
    bool m_hasFailedScreenshot = false;
};
