#pragma once

#include <memory>
#include <string>

#include "engine/net/QVConnector.h"

/// A TCP connection that a thread of its own watches.
class QVSocketConnector : public QVConnector {
public:
    QVSocketConnector(const std::string& host, int port);
    ~QVSocketConnector() override;

    bool connect() override;
    bool connectAsync() override;
    void disconnect() override;
    bool isConnected() override;
    void sendWithLen(const unsigned char* bytes, unsigned length) override;
    void send(const char* text) override;
    void readData() override;
    bool hasData() override;
    QVDataBlock* getFirstData() override;
    void removeFirstData() override;
    int getBytes(int count, unsigned char* to, int offset) override;
    void enableTimeoutEvent() override;
    void disableTimeoutEvent() override;
    void setTimeoutTime(long seconds, long microseconds) override;

    void reportLost();  ///< Calls `onLost`, once for each connection.
    /// Whether `onLost` has been called.
    bool getSocketError();
    void setSocketError(bool hasError);

private:
    struct Connection;
    std::unique_ptr<Connection> m_connection;
};
