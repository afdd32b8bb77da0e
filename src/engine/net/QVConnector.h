#pragma once

#include <functional>

class QVDataBlock;

/// A connection for developers' tools and self-checks; the game itself talks through TAVConnector. What
/// arrives is kept until somebody reads it.
class QVConnector {
public:
    virtual ~QVConnector() = default;

    // False, and a log line, when nobody answers.
    virtual bool connect() = 0;
    virtual bool connectAsync() = 0;  ///< Without waiting for the answer.
    virtual void disconnect() = 0;
    virtual bool isConnected() = 0;

    // Without a connection nothing is sent. When the connection breaks, `onLost` is called, as when the other
    // side closes it.
    virtual void sendWithLen(const unsigned char* bytes, unsigned length) = 0;
    virtual void send(const char* text) = 0;

    virtual void readData() = 0;  ///< Reads the bytes that lie in the socket.
    virtual bool hasData() = 0;
    virtual QVDataBlock* getFirstData() = 0;  ///< The oldest piece, or null; the connector keeps it.
    virtual void removeFirstData() = 0;
    /// Copies up to `count` bytes to `to + offset`, and returns how many.
    virtual int getBytes(int count, unsigned char* to, int offset) = 0;

    // The timeout callback is called when nothing has arrived for this time. It runs on the connection's own
    // thread.
    virtual void enableTimeoutEvent() = 0;
    virtual void disableTimeoutEvent() = 0;
    virtual void setTimeoutTime(long seconds, long microseconds) = 0;
    void setTimeoutCallback(std::function<void()> callback) { m_onTimeout = std::move(callback); }
    void onTimeout() const {
        if (m_onTimeout) m_onTimeout();
    }

    /// Called once for each connection, when the other side has closed it. Runs on the connection's own
    /// thread, or on the thread that sends.
    void setLostCallback(std::function<void()> callback) { m_onLost = std::move(callback); }
    void onLost() const {
        if (m_onLost) m_onLost();
    }

private:
    std::function<void()> m_onTimeout;
    std::function<void()> m_onLost;
};
