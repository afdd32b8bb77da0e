#pragma once

#include "platform/host/Options.h"
#include "platform/host/WindowEvents.h"

/// The phone: supplies what the game finds on one, loads the game's library and carries it through its life.
class Host {
public:
    explicit Host(const Options& options) : m_options(options) {}

    /// Runs to the end of the game. False when it couldn't start, or something that was asked for has failed.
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
