#pragma once

#include <Poco/Net/ServerSocket.h>
#include <Poco/Net/StreamSocket.h>

#include <atomic>
#include <functional>
#include <list>
#include <thread>

namespace services {

/// An address of this machine. Every connection to it is served on a thread of its own.
class Listener {
public:
    using Serve = std::function<void(Poco::Net::StreamSocket&)>;

    explicit Listener(uint16_t port);  ///< Of the loopback; 0 takes any free one.
    explicit Listener(const Poco::Net::SocketAddress& address);
    void start(Serve serve);  ///< A connection ends when `serve` returns or throws.
    ~Listener();              ///< Hangs up on everybody and waits until `serve` has noticed.
    Listener(const Listener&) = delete;
    Listener& operator=(const Listener&) = delete;

    uint16_t port() const { return m_socket.address().port(); }

private:
    struct Connection {
        Poco::Net::StreamSocket socket;
        std::atomic<bool> isOver = false;
        std::jthread thread;
    };

    void acceptAll();
    void accept();
    void serve(Connection& connection) const;

    Serve m_serve;
    Poco::Net::ServerSocket m_socket;
    std::atomic<bool> m_isClosing = false;
    std::list<Connection> m_connections;  // the accepting thread's, until that has ended
    std::jthread m_thread;
};

void waitForHangUp(Poco::Net::StreamSocket& socket);  ///< Ignores what the other side still sends.

}  // namespace services
