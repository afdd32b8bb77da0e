#pragma once

struct SDL_Window;

namespace engine {

/// The connection to the desktop that shows a window. When the desktop has gone, as a session ends or a
/// remote one breaks, the graphics driver and the window system's library hang or end the process: ask before
/// using them.
class DisplayConnection {
public:
    DisplayConnection() = default;  ///< Of a window that needs no desktop: it never breaks.
    explicit DisplayConnection(SDL_Window* window);

    bool isBroken() const;

private:
    int m_socket = -1;
};

}  // namespace engine
