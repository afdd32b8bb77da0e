/*
 * Takes the socket of the X11 connection from a window and lets `poll` tell, without waiting,
 * whether the other end has closed it.
 */
#include "platform/engine/tree/DisplayConnection.h"

#include <SDL_syswm.h>
#include <poll.h>

namespace engine {

DisplayConnection::DisplayConnection(SDL_Window* window) {
    SDL_SysWMinfo info;
    SDL_VERSION(&info.version)
    if (SDL_GetWindowWMInfo(window, &info) && info.subsystem == SDL_SYSWM_X11)
        m_socket = ConnectionNumber(info.info.x11.display);
}

bool DisplayConnection::isBroken() const {
    pollfd socket = {.fd = m_socket, .events = POLLRDHUP, .revents = 0};
    // Without an X11 socket m_socket stays -1, and the answer is false.
    return m_socket >= 0 && poll(&socket, 1, 0) > 0;
}

}  // namespace engine
