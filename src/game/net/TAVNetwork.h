#pragma once

#include <atomic>
#include <string>

#include "game/net/TAVConnectorListener.h"
#include "game/net/TAVHttpConnector.h"
#include "game/net/TAVNetworkListener.h"
#include "game/net/TAVSocketConnector.h"

class TAVMsg;

/// The session with the servers. Before the game it asks over HTTP, in the game over a socket.
///
/// Any thread may send. The listener hears of replies on the connector's thread.
class TAVNetwork : public TAVConnectorListener {
public:
    enum Mode { Http = 0, Socket = 1, Unknown = 2 };

    static TAVNetwork* instance();

    TAVNetwork();
    ~TAVNetwork();

    /// The listener reads the replies. It isn't owned. Without a listener the replies are lost.
    static void setListener(TAVNetworkListener* listener) { s_listener = listener; }

    void sendMsg(const TAVMsg& msg, Mode mode);
    void sendMsgWithConnector(TAVConnector* connector, const TAVMsg& msg);
    std::string wrapReqMessage(const TAVMsg& msg) const;  ///< Adds the ids of player and session.

    // The servers
    void initHTTP(const std::string& url);
    /// Begins a session. All requests of the old session are forgotten, and so are their answers.
    void initSocket(const std::string& host, int port);
    void initSocket(const std::string& address);  ///< "host:port"; 9101 without a port.
    /// Closes the socket and forgets its requests: no answer comes any more.
    void endSession();
    /// For developers who look at views without a game server. Requests to the game server are dropped until
    /// `initSocket`.
    void goOffline();

    bool isIdle(Mode mode) const;
    bool isIdle() const { return isIdle(Socket); }
    void resume();      ///< After a connector has stopped.
    void disConnect();  ///< Closes the socket; the next request opens it again.

    // For developers' connections. `reConnect` closes the socket. The next `doReConnectLogic` then answers
    // Over, and later calls answer Idle.
    void reConnect();
    enum ReconnectState { Idle = 0, Counting = 2, Over = 3 };
    int doReConnectLogic(float seconds);  ///< A ReconnectState.

    static const char* getModeName(Mode mode);
    Mode getConnectorMode(const TAVConnector* connector) const;

    // From the connectors, on their threads
    void onConnect(TAVConnector* connector) override;
    void onDisconnect(TAVConnector* connector) override;
    void onData(TAVConnector* connector, TAVNetData* reply) override;
    void onRetry(TAVConnector* connector, int attempt) override;
    void onReceivingAbort() override;

private:
    static void tell(TAVNetworkListener::NetStatus status, bool showLoading = true);

    inline static std::atomic<TAVNetworkListener*> s_listener = nullptr;

    TAVHttpConnector m_httpConnector;
    TAVSocketConnector m_socketConnector;
    std::atomic<bool> m_isOffline = false;
    int m_reconnectCount = 0;
    float m_reconnectTimer = 0;
};
