#pragma once

#include <Poco/Net/StreamSocket.h>

#include <optional>

#include "game/net/TAVConnector.h"

/// Talks to the game server over one connection that stays open. The client reads only after it has sent a
/// request, so the server's own messages come together with a reply.
class TAVSocketConnector : public TAVConnector {
public:
    enum Config { Host = 1, Port = 2, TimeoutSeconds = 3 };

    TAVSocketConnector();
    ~TAVSocketConnector() override;

    bool connect();  ///< Returns true, or throws.
    /// From any thread. The next attempt opens a new connection, to the server that the settings name then.
    bool disconnect() override;
    std::string info() const override;

protected:
    bool handleRequest(TAVNetData* request, TAVNetData* reply) override;
    void interrupt() override { disconnect(); }
    bool handleDisconnect() override;
    void handleConfig(int key, const std::string& value) override;

private:
    Poco::Net::StreamSocket connected();  ///< The open connection, or a new one.
    void receiveReply(Poco::Net::StreamSocket& socket, TAVNetData* reply);

    mutable std::mutex m_settings;  // guards everything below
    std::string m_server;
    int m_port = 9100;
    int m_timeout = 10;
    std::optional<Poco::Net::StreamSocket> m_socket;
};
