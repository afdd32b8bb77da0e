/*
 * Exchanges one request for one reply over a TCP connection that is kept for the next request.
 * Both directions put a length of four bytes before the content. `handleRequest` takes the open
 * socket or connects, sends, and then blocks until the reply is complete; a failure closes the
 * connection, so that the next attempt starts with a new one. Other threads may change the
 * settings or disconnect meanwhile, so `m_settings` guards the shared fields but isn't held during
 * slow network calls.
 */
#include "game/net/TAVSocketConnector.h"

#include <Poco/Net/NetException.h>
#include <Poco/Net/SocketAddress.h>
#include <Poco/Timespan.h>

#include <algorithm>
#include <cstdlib>

#include "engine/net/QVNetworkManager.h"
#include "engine/util/QVDataBlock.h"
#include "platform/engine/base/Log.h"

using engine::log;
using Poco::Net::NetException;
using Poco::Net::StreamSocket;

namespace {

// Limits what a reply's length can make us allocate: 9,999,999 bytes are accepted, 10,000,000 are
// not.
constexpr uint32_t kMaxReply = 10'000'000;
constexpr int32_t kLengthBytes = 4;
constexpr int kMostAtOnce = 1024;

void sendAll(StreamSocket& socket, const void* bytes, int length) {
    const auto* next = static_cast<const uint8_t*>(bytes);
    while (length > 0) {
        // One call may take only a part of the bytes, so the loop goes on behind that part.
        const int sent = socket.sendBytes(next, length);
        if (sent <= 0) throw NetException("Connection closed", -1);
        next += sent;
        length -= sent;
    }
}

void receiveAll(StreamSocket& socket, uint8_t* bytes, int length) {
    int received = 0;
    while (received < length) {
        // TCP keeps no message borders, and a read may return less than was asked for. 2500 bytes
        // take at least three reads, of 1024, 1024 and 452.
        const int count = socket.receiveBytes(bytes + received, std::min(length - received, kMostAtOnce));
        if (count <= 0) {
            log("Invalid ReceiveSize, receivedSize=%d, totalSize=%d", received, length);
            throw NetException("Invalid ReceiveSize", -1);
        }
        received += count;
    }
}

}  // namespace

TAVSocketConnector::TAVSocketConnector() {
    // Started here and not in the base class, because the thread needs this class's fields and
    // overrides. For the same reason the destructor ends it before the fields go.
    startThread();
}

TAVSocketConnector::~TAVSocketConnector() {
    endThread();
}

bool TAVSocketConnector::connect() {
    Poco::Timespan timeout;
    std::string server;
    int port = 0;
    {
        // Copied under the lock, then used without it. Holding it through the name lookup or the
        // connecting would make `disconnect` wait.
        const std::lock_guard lock(m_settings);
        timeout = Poco::Timespan(m_timeout, 0);
        server = m_server;
        port = m_port;
    }
    log("===>Connect to host:  %s:%d", server.c_str(), port);
    const Poco::Net::SocketAddress address(server, static_cast<uint16_t>(port));  // may look the name up
    StreamSocket socket;
    {
        const std::lock_guard lock(m_settings);
        // Copies of a `StreamSocket` share one socket, so shutting down the member also ends work
        // on the local copy.
        m_socket = socket;  // from now on `disconnect` reaches it
    }
    try {
        // Asked only after the socket is stored. A request forgotten earlier is noticed here, and
        // a later `disconnect` finds the socket.
        if (isForgotten()) throw NetException("Nobody waits for it", -1);
        socket.connect(address, timeout);
        socket.setSendTimeout(timeout);
        socket.setReceiveTimeout(timeout);
        socket.setNoDelay(true);
    } catch (const Poco::Exception&) {
        // Without this, `connected` would hand out the socket that failed to connect.
        disconnect();
        throw;
    }
    return true;
}

StreamSocket TAVSocketConnector::connected() {
    {
        const std::lock_guard lock(m_settings);
        if (m_socket) return *m_socket;
    }
    connect();
    const std::lock_guard lock(m_settings);
    // Another thread may have disconnected since `connect` returned, so the socket is checked
    // again under the lock.
    if (!m_socket) throw NetException("Disconnected", -1);
    return *m_socket;
}

bool TAVSocketConnector::disconnect() {
    const std::lock_guard lock(m_settings);
    if (!m_socket) return true;
    try {
        m_socket->shutdown();  // a running read or write fails; the last copy closes the socket
    } catch (const std::exception& error) {
        log("disconnect:: %s", error.what());
    }
    m_socket.reset();
    return true;
}

bool TAVSocketConnector::handleRequest(TAVNetData* request, TAVNetData* reply) {
    try {
        StreamSocket socket = connected();
        int length = 0;
        const uint8_t* bytes = request->getData(&length);
        // The length doesn't count its own four bytes: for 300 bytes of content, 00 00 01 2C goes
        // first.
        const uint32_t bigEndianLength = htonl(static_cast<uint32_t>(length));
        sendAll(socket, &bigEndianLength, kLengthBytes);
        sendAll(socket, bytes, length);
        // Set only after the last byte was handed over. It stays true when the reply then fails,
        // which tells that the server may have the request.
        reply->sent = true;
        receiveReply(socket, reply);
        return true;
    } catch (const std::exception& error) {
        log("handleRequest: message%s", error.what());
        // After a failure the stream may stand in the middle of a message, and the next reply
        // would be read from the wrong place.
        disconnect();
        return false;
    }
}

void TAVSocketConnector::receiveReply(StreamSocket& socket, TAVNetData* reply) {
    uint8_t head[kLengthBytes];
    receiveAll(socket, head, kLengthBytes);
    // Unsigned, so that a negative length is refused too: -1 becomes 4294967295.
    const auto size = static_cast<uint32_t>(QVDataBlock(head, kLengthBytes).readInt());
    if (size >= kMaxReply) {
        log("DEBUG: invalid size %d", static_cast<int32_t>(size));
        throw NetException("Invalid size", -1);
    }
    std::vector<uint8_t> bytes(size);
    receiveAll(socket, bytes.data(), static_cast<int>(size));

    int32_t sn = 0;
    const uint8_t* payload = nullptr;
    int32_t payloadLength = 0;
    parseSnAndData(bytes.data(), static_cast<int32_t>(size), &sn, &payload, &payloadLength);
    // Copies the payload, because `bytes` ends with this method.
    reply->setData(sn, payload, payloadLength);
}

void TAVSocketConnector::handleConfig(int key, const std::string& value) {
    // An open connection keeps its server and timeouts; new values count from the next `connect`.
    const std::lock_guard lock(m_settings);
    switch (key) {
        case Host:
            m_server = value;
            break;
        case Port:
            m_port = std::atoi(value.c_str());
            break;
        case TimeoutSeconds:
            m_timeout = std::atoi(value.c_str());
            break;
        default:
            break;
    }
}

std::string TAVSocketConnector::info() const {
    const std::lock_guard lock(m_settings);
    return "TAVSocketConnector: " + TAVConnector::info() + " server=" + m_server +
           " port=" + std::to_string(m_port) + "\n";
}

bool TAVSocketConnector::handleDisconnect() {
    if (QVNetworkManager::instance()->isConnected()) QVNetworkManager::instance()->disconnect();
    return true;
}
