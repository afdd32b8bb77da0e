#pragma once

#include <cstdint>
#include <functional>
#include <memory>
#include <string>

#include "engine/net/QVSocketConnector.h"

/// The one connection of the developers' tools. Without a connection, nothing is sent and nothing arrives.
class QVNetworkManager {
public:
    static QVNetworkManager* instance();

    /// Called when the other side closes a connection that is made after this: see
    /// QVConnector::setLostCallback.
    void setLostCallback(std::function<void()> callback) { m_onLost = std::move(callback); }

    bool connect(const std::string& host, int port);
    bool connectNonBlocking(const std::string& host, int port);
    void disconnect() { m_connector.reset(); }
    bool isConnected() const { return m_connector && m_connector->isConnected(); }
    QVSocketConnector* getConnector() const { return m_connector.get(); }

    void sendData(const unsigned char* bytes, unsigned length);
    void sendData(const char* text);

    bool hasData() const { return m_connector && m_connector->hasData(); }
    QVDataBlock* getFirstData() const { return m_connector ? m_connector->getFirstData() : nullptr; }
    void removeFirstData();
    int readBytes(int count, unsigned char* to, int offset);

    void waitUntilHasData() const;
    bool waitUntilHasData(int milliseconds) const;  ///< False when nothing has arrived by then.

    /// Reads exactly `count` bytes, and waits at most this long for each piece. -1 when they don't come.
    int readBytesFully(int count, unsigned char* to, int offset, int milliseconds = 300'000);
    // These leave `value` unchanged when no number comes.
    int readInt(int32_t* value);
    int readShort(int16_t* value);

private:
    void makeConnector(const std::string& host, int port);

    std::function<void()> m_onLost;
    std::unique_ptr<QVSocketConnector> m_connector;
};
