/*
 * Takes connections on one thread and serves each on another. The callback given to start is
 * stored before the accepting thread begins, as the serving threads call it. A finished connection
 * only marks itself as over; the accepting thread removes it when the next one arrives.
 */
#include "services/Listener.h"

#include <Poco/Net/SocketAddress.h>

#include "services/Log.h"

using Poco::Net::SocketAddress;
using Poco::Net::StreamSocket;

namespace services {

namespace {

constexpr int kWaitingConnections = 256;

// Shutting down wakes a thread that is blocked on the socket. It goes through impl() so that it
// works for listening sockets too.
void hangUp(Poco::Net::Socket& socket) {
    try {
        socket.impl()->shutdown();
    } catch (const Poco::Exception&) {
        // The other side was faster.
    }
}

}  // namespace

Listener::Listener(uint16_t port) : Listener(SocketAddress("127.0.0.1", port)) {}

Listener::Listener(const SocketAddress& address) : m_socket(address, kWaitingConnections) {}

void Listener::start(Serve serve) {
    m_serve = std::move(serve);
    m_thread = std::jthread([this] { acceptAll(); });
}

// The flag comes first, so that acceptAll takes the failing accept for the end. The list may be
// touched only after that thread has been joined. The serving threads are joined when the list is
// destroyed, while m_serve still exists, being declared earlier.
Listener::~Listener() {
    m_isClosing = true;
    hangUp(m_socket);
    if (m_thread.joinable()) m_thread.join();
    for (Connection& connection : m_connections) hangUp(connection.socket);
}

void Listener::acceptAll() {
    while (!m_isClosing) {
        try {
            accept();
        } catch (const std::exception& error) {
            if (m_isClosing) return;
            log("no connection can be taken: %s", error.what());
            std::this_thread::sleep_for(std::chrono::milliseconds(100));  // until others have ended
        }
    }
}

void Listener::accept() {
    StreamSocket socket = m_socket.acceptConnection();
    // Local sockets have no such TCP option.
    if (socket.address().family() != SocketAddress::UNIX_LOCAL) socket.setNoDelay(true);
    m_connections.remove_if([](const Connection& connection) { return connection.isOver.load(); });
    // The list keeps the entry at its address, so the thread can hold a reference to it while
    // others come and go.
    Connection& connection = m_connections.emplace_back();
    connection.socket = socket;
    connection.thread = std::jthread([this, &connection] { serve(connection); });
}

void Listener::serve(Connection& connection) const {
    try {
        m_serve(connection.socket);
    } catch (const Poco::Exception&) {
        // The client is gone.
    } catch (const std::exception& error) {
        log("a connection ends: %s", error.what());
    }
    hangUp(connection.socket);
    // Comes last, because removing the entry joins this thread and should not have to wait.
    connection.isOver = true;
}

void waitForHangUp(StreamSocket& socket) {
    char ignored[1024];
    while (socket.receiveBytes(ignored, sizeof ignored) > 0) continue;
}

}  // namespace services
