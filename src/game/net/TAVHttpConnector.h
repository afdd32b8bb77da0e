#pragma once

#include "game/net/TAVConnector.h"

class QVHttp;

/// Asks a server over HTTP, as the client does before the game begins. The listener always gets a reply: an
/// empty one after a failure.
class TAVHttpConnector : public TAVConnector {
public:
    enum Config { URL = 1 };

    TAVHttpConnector();
    ~TAVHttpConnector() override;

    std::string info() const override;

protected:
    bool handleRequest(TAVNetData* request, TAVNetData* reply) override;
    void interrupt() override;
    bool handleDisconnect() override { return true; }
    void handleConfig(int key, const std::string& value) override;

private:
    mutable std::mutex m_settings;  // guards the next two
    std::string m_serverURL;
    QVHttp* m_transfer = nullptr;  // the running transfer, or null
};
