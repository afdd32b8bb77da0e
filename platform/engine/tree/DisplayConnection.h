#pragma once

struct SDL_Window;

namespace engine {

/// The connection to the desktop that shows a window. The desktop goes when its session ends or a remote
/// connection breaks. Then the graphics driver and the window system's library hang or end the process: ask
/// `isBroken` before you use them.
class DisplayConnection {
public:
    DisplayConnection() = default;  ///< For a window without a desktop: never broken.
    explicit DisplayConnection(SDL_Window* window);

    bool isBroken() const;

private:
    int m_socket = -1;
};

}  // namespace engine
