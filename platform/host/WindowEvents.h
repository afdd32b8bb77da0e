#pragma once

#include <SDL_events.h>

#include <set>

/// Turns what the user does with the window into touches, keys and typed text for the game. The mouse is a
/// finger, and Escape the phone's back key.
class WindowEvents {
public:
    WindowEvents();

    void deliver();  ///< Reports all events since the last call.

    bool isCloseRequested() const { return m_closeRequested; }
    bool isInBackground() const { return m_inBackground; }  ///< The user works with another window.

private:
    void handle(const SDL_Event& event);
    void handleWindow(const SDL_WindowEvent& event);
    void pressKey(SDL_Keycode key);
    void releaseKey(SDL_Keycode key);

    bool m_closeRequested = false;
    bool m_inBackground = false;
    /// Keys that were pressed while somebody typed: their release isn't reported to the game.
    std::set<SDL_Keycode> m_typedKeys;
};
