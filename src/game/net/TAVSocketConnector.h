#pragma once

#include <Poco/Net/StreamSocket.h>

#include <optional>

#include "game/net/TAVConnector.h"

/// Talks to the game server over one connection that stays open. It is read only after a request has been
/// written: what the server wants to tell comes along with a reply.
class TAVSocketConnector : public TAVConnector {
public:
    enum Config { Host = 1, Port = 2, TimeoutSeconds = 3 };

    TAVSocketConnector();
    ~TAVSocketConnector() override;

    bool connect();  ///< True, or an exception.
    /// From any thread. The next attempt connects again, wherever the settings say.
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
