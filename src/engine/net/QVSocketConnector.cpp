/*
 * Runs a socket whose incoming bytes are read on a reactor's own thread and queued as blocks for
 * other threads. open() connects the socket and starts the reactor; ConnectionHandler then calls
 * readData() when bytes arrive and reportLost() when the other side closes. Readers take blocks
 * from the queue under the mutex. hasError makes sure that a loss is reported once for each
 * connection, and close() sets it first so that closing from this side stays silent.
 */
#include "engine/net/QVSocketConnector.h"

#include <Poco/Net/NetException.h>
#include <Poco/Net/SocketAddress.h>
#include <Poco/Net/SocketNotification.h>
#include <Poco/Net/SocketReactor.h>
#include <Poco/Net/StreamSocket.h>
#include <Poco/Observer.h>
#include <Poco/Thread.h>

#include <algorithm>
#include <atomic>
#include <cstring>
#include <deque>
#include <mutex>

#include "engine/util/QVDataBlock.h"
#include "engine/util/QVLogger.h"
#include "platform/engine/base/Log.h"

using Poco::Net::SocketReactor;
using Poco::Net::StreamSocket;

namespace {

constexpr int kPiece = 1024;
constexpr int kReactorSeconds = 2;

/// The reactor calls this on its own thread when something happens to the socket.
class ConnectionHandler {
public:
    ConnectionHandler(SocketReactor& reactor, const StreamSocket& socket, QVSocketConnector& connector)
        : m_reactor(reactor), m_socket(socket), m_connector(connector) {
        // The timeout observer isn't added here, so timeouts go unheard until enableTimeout().
        m_reactor.addEventHandler(m_socket, m_readable);
        m_reactor.addEventHandler(m_socket, m_shutdown);
        m_reactor.addEventHandler(m_socket, m_error);
    }
    ~ConnectionHandler() { stopListening(); }  // only while the reactor's thread doesn't run
    ConnectionHandler(const ConnectionHandler&) = delete;
    ConnectionHandler& operator=(const ConnectionHandler&) = delete;

    void enableTimeout() {
        // After a loss the socket may have been taken out of the reactor, and a new observer would
        // put it back.
        if (m_connector.getSocketError()) return;
        if (!m_hearsTimeouts) m_reactor.addEventHandler(m_socket, m_timeout);
        m_hearsTimeouts = true;
    }
    void disableTimeout() {
        if (m_hearsTimeouts) m_reactor.removeEventHandler(m_socket, m_timeout);
        m_hearsTimeouts = false;
    }

private:
    template <class Notification>
    using Observer = Poco::Observer<ConnectionHandler, Notification>;

    // A readable socket has an error, bytes to read, or neither; neither means that the other side
    // has closed it.
    void onReadable(Poco::Net::ReadableNotification* notification) {
        // Poco::Observer passes a reference that the callback must release, or the notification
        // leaks.
        notification->release();
        if (const int error = m_socket.impl()->socketError()) {
            engine::log("Socket Error %i", error);
        } else if (m_socket.available() > 0) {
            m_connector.readData();
        } else {
            stopListening();  // a closed socket is readable for ever
            m_connector.reportLost();
        }
    }
    void onTimeout(Poco::Net::TimeoutNotification* notification) {
        notification->release();
        m_connector.onTimeout();
    }
    void onShutdown(Poco::Net::ShutdownNotification* notification) {
        notification->release();
        engine::log("Socket Shutdown");
    }
    void onError(Poco::Net::ErrorNotification* notification) {
        notification->release();
        engine::log("Socket Error");
    }

    void stopListening() {
        // Poco ignores observers that aren't registered, so this can run after a loss and again in
        // the destructor.
        m_reactor.removeEventHandler(m_socket, m_readable);
        m_reactor.removeEventHandler(m_socket, m_timeout);
        m_reactor.removeEventHandler(m_socket, m_shutdown);
        m_reactor.removeEventHandler(m_socket, m_error);
    }

    SocketReactor& m_reactor;
    // A copy of a Poco socket shares the same underlying socket.
    StreamSocket m_socket;
    QVSocketConnector& m_connector;
    bool m_hearsTimeouts = false;
    Observer<Poco::Net::ReadableNotification> m_readable{*this, &ConnectionHandler::onReadable};
    Observer<Poco::Net::TimeoutNotification> m_timeout{*this, &ConnectionHandler::onTimeout};
    Observer<Poco::Net::ShutdownNotification> m_shutdown{*this, &ConnectionHandler::onShutdown};
    Observer<Poco::Net::ErrorNotification> m_error{*this, &ConnectionHandler::onError};
};

}  // namespace

// The handler refers to the reactor, so it is declared after it and destroyed before it.
struct QVSocketConnector::Connection {
    std::string host;
    int port;
    StreamSocket socket;
    // Lets setTimeoutTime() work before the first open(), but open() makes a new reactor with the
    // default time. A different time must therefore be set after connecting.
    std::unique_ptr<SocketReactor> reactor = std::make_unique<SocketReactor>();
    std::unique_ptr<ConnectionHandler> handler;
    Poco::Thread thread;
    std::atomic<bool> isConnected = false;
    std::atomic<bool> hasError = false;

    std::mutex mutex;  // guards what has arrived
    // Neither open() nor close() empties this: unread data of an earlier connection stays in front
    // of new data.
    std::deque<std::unique_ptr<QVDataBlock>> received;

    template <class Open>
    bool open(QVSocketConnector& connector, Open openSocket) {
        close();
        try {
            socket = StreamSocket();
            openSocket(socket, Poco::Net::SocketAddress(host, static_cast<uint16_t>(port)));
            // Cleared before the thread starts, since that thread may report a loss at once.
            hasError = false;
            reactor = std::make_unique<SocketReactor>();  // a stopped one can't run again
            reactor->setTimeout({kReactorSeconds, 0});
            handler = std::make_unique<ConnectionHandler>(*reactor, socket, connector);
            // Last step that can throw, so when the catch block drops the handler, no thread is
            // using it.
            thread.start(*reactor);
        } catch (const Poco::Exception& error) {
            handler.reset();
            QVLogger::instance()->log(("[Net Connect Error]" + error.message()).c_str());
            return false;
        }
        QVLogger::instance()->log(engine::formatted("[Net]Connected to %s:%i", host.c_str(), port).c_str());
        isConnected = true;
        return true;
    }

    void close() {
        // Set only by a successful open(), so beyond this point there is a thread to join.
        if (!isConnected) return;
        isConnected = false;
        hasError = true;  // closed by this side: nothing to report
        reactor->stop();
        reactor->wakeUp();  // it sleeps while it has no socket to watch
        // shutdown() throws when the socket isn't connected any more; the steps below must run all
        // the same.
        try {
            socket.shutdown();  // ends the reactor's wait
        } catch (const Poco::Exception&) {
        }
        // Waits for a callback that is still running. A callback on this thread must not
        // disconnect, or the thread would wait for itself.
        thread.join();
        handler.reset();
        socket.close();
    }
};

QVSocketConnector::QVSocketConnector(const std::string& host, int port) : m_connection(new Connection) {
    m_connection->host = host;
    m_connection->port = port;
}

QVSocketConnector::~QVSocketConnector() {
    // The thread calls into this object, so it must end before the object does.
    m_connection->close();
}

bool QVSocketConnector::connect() {
    return m_connection->open(*this, [](auto& socket, const auto& address) { socket.connect(address); });
}

bool QVSocketConnector::connectAsync() {
    // connectNB() returns before the other side answers, so success means only that the attempt
    // has begun.
    return m_connection->open(*this, [](auto& socket, const auto& address) { socket.connectNB(address); });
}

void QVSocketConnector::disconnect() {
    m_connection->close();
}

bool QVSocketConnector::isConnected() {
    // Stays true after a loss, until close(); getSocketError() tells the difference.
    return m_connection->isConnected;
}

void QVSocketConnector::sendWithLen(const unsigned char* bytes, unsigned length) {
    if (!isConnected()) return;
    try {
        m_connection->socket.sendBytes(bytes, static_cast<int>(length));
    } catch (const Poco::Exception& error) {
        engine::log("QVSocketConnector::sendWithLen, %s", error.displayText().c_str());
        // Runs the lost callback on the sender's thread.
        reportLost();
    }
}

void QVSocketConnector::send(const char* text) {
    // The closing zero of the text isn't sent.
    sendWithLen(reinterpret_cast<const unsigned char*>(text), static_cast<unsigned>(std::strlen(text)));
}

void QVSocketConnector::readData() {
    const std::lock_guard lock(m_connection->mutex);
    uint8_t piece[kPiece];
    // Takes only what was waiting at the start, in blocks of at most kPiece: 2500 bytes can become
    // 1024, 1024 and 452.
    for (int left = m_connection->socket.available(); left > 0;) {
        const int count = m_connection->socket.receiveBytes(piece, std::min(left, kPiece));
        if (count <= 0) return;
        m_connection->received.push_back(std::make_unique<QVDataBlock>(piece, static_cast<uint32_t>(count)));
        left -= count;
    }
}

bool QVSocketConnector::hasData() {
    const std::lock_guard lock(m_connection->mutex);
    return !m_connection->received.empty();
}

QVDataBlock* QVSocketConnector::getFirstData() {
    const std::lock_guard lock(m_connection->mutex);
    // The pointer is valid until removeFirstData() or getBytes() drops the block; new arrivals
    // don't move it.
    return m_connection->received.empty() ? nullptr : m_connection->received.front().get();
}

void QVSocketConnector::removeFirstData() {
    const std::lock_guard lock(m_connection->mutex);
    if (!m_connection->received.empty()) m_connection->received.pop_front();
}

int QVSocketConnector::getBytes(int count, unsigned char* to, int offset) {
    const std::lock_guard lock(m_connection->mutex);
    int copied = 0;
    while (copied < count && !m_connection->received.empty()) {
        QVDataBlock& piece = *m_connection->received.front();
        // Blocks may be used in part: from blocks of 3 and 5 bytes, a count of 4 takes the first
        // whole and 1 byte of the second, which stays in the queue with 4 left.
        const int length = std::min(piece.available(), count - copied);
        std::copy_n(piece.readData(static_cast<uint32_t>(length)), length, to + offset + copied);
        copied += length;
        if (!piece.canReadNext()) m_connection->received.pop_front();
    }
    return copied;
}

void QVSocketConnector::enableTimeoutEvent() {
    // There is a handler only while a connection is open, so this must be called after connecting.
    if (m_connection->handler) m_connection->handler->enableTimeout();
}

void QVSocketConnector::disableTimeoutEvent() {
    if (m_connection->handler) m_connection->handler->disableTimeout();
}

void QVSocketConnector::setTimeoutTime(long seconds, long microseconds) {
    m_connection->reactor->setTimeout({seconds, microseconds});
}

void QVSocketConnector::reportLost() {
    // The exchange tests and sets in one step, so the reactor's thread and a sending thread can't
    // both report the same loss.
    if (!m_connection->hasError.exchange(true)) onLost();
}

bool QVSocketConnector::getSocketError() {
    return m_connection->hasError;
}

void QVSocketConnector::setSocketError(bool hasError) {
    // Setting true also silences a later loss report; false allows one again.
    m_connection->hasError = hasError;
}
