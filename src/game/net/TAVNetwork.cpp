/*
 * Routes outgoing requests to an HTTP or a socket connector and passes what the connectors report
 * to one shared listener. A request gets the ids of player and session, the listener hears `Sent`,
 * and then the connector takes over. Replies come back through `onData`, which lets the listener
 * read the payload before it reports that the wait is over. The socket needs `initSocket` before
 * it has a server, while HTTP has an address from the constructor on. The listener pointer and the
 * offline flag are atomic because several threads use them.
 */
#include "game/net/TAVNetwork.h"

#include "engine/util/QVStringUtil.h"
#include "game/data/config/TAVConfig.h"
#include "game/data/player/OwnCharacter.h"
#include "game/net/TAVMsg.h"
#include "platform/engine/base/Log.h"

using engine::log;

namespace {

constexpr int kHeartbeat = 13;  // the one request that nobody waits for
constexpr int kGamePort = 9101;
constexpr float kReconnectSeconds = 3;

}  // namespace

TAVNetwork* TAVNetwork::instance() {
    static TAVNetwork network;
    return &network;
}

TAVNetwork::TAVNetwork() {
    m_httpConnector.setListener(this);
    m_socketConnector.setListener(this);
    initHTTP(TAVConfig::REGION_URL);
}

// The connectors are members and outlive this body, so they are detached before the object they
// would call goes away.
TAVNetwork::~TAVNetwork() {
    m_httpConnector.setListener(nullptr);
    m_socketConnector.setListener(nullptr);
}

// Being offline stops only the socket's requests; HTTP still works. A mode other than `Http`
// counts as the socket here.
void TAVNetwork::sendMsg(const TAVMsg& msg, Mode mode) {
    if (mode == Http)
        sendMsgWithConnector(&m_httpConnector, msg);
    else if (m_isOffline)
        log("TAVNetwork::sendMsg: offline, request %d is dropped", msg.getType());
    else
        sendMsgWithConnector(&m_socketConnector, msg);
}

void TAVNetwork::sendMsgWithConnector(TAVConnector* connector, const TAVMsg& msg) {
    if (!connector) {
        log("connector not ready");
        return;
    }
    const bool showLoading = msg.getType() != kHeartbeat;
    // Told before the request is handed over. Otherwise a quick reply on the connector's thread
    // could hide the spinner before it was shown, and it would then stay.
    tell(TAVNetworkListener::Sent, showLoading);
    connector->send(wrapReqMessage(msg), showLoading);
}

std::string TAVNetwork::wrapReqMessage(const TAVMsg& msg) const {
    return engine::formatted("p=%d&s=%d", OwnCharacter::id(), OwnCharacter::sessionId()) +
           "&d=" + msg.toMessage();
}

void TAVNetwork::initHTTP(const std::string& url) {
    m_httpConnector.config(TAVHttpConnector::URL, url);
}

void TAVNetwork::initSocket(const std::string& host, int port) {
    // The old session ends before the new address is set, so that its requests don't reach the new
    // server. The connector resumes last, when host and port are both known.
    endSession();
    m_isOffline = false;
    m_socketConnector.config(TAVSocketConnector::Host, host);
    m_socketConnector.config(TAVSocketConnector::Port, port);
    m_socketConnector.resume();
}

void TAVNetwork::initSocket(const std::string& address) {
    const std::vector<std::string> parts = QVStringUtil::splitString(address, ':');
    const std::string host = parts.empty() ? "" : parts[0];
    // "host:9200" gives port 9200, and "host" alone gives 9101. An empty address leads to an empty
    // host name.
    initSocket(host, parts.size() > 1 ? QVStringUtil::intValue(parts[1].c_str()) : kGamePort);
}

void TAVNetwork::endSession() {
    if (!isIdle(Socket)) tell(TAVNetworkListener::Received);  // nothing else would hide the spinner
    m_socketConnector.clearRequests();
    m_socketConnector.disconnect();
}

void TAVNetwork::goOffline() {
    endSession();
    m_isOffline = true;
}

bool TAVNetwork::isIdle(Mode mode) const {
    return mode == Socket ? m_socketConnector.isIdle() : m_httpConnector.isIdle();
}

void TAVNetwork::resume() {
    // Without the spinner, the player could ask for the same thing twice. The answer hides it, so it comes
    // first.
    if (m_socketConnector.holdsUpPlayer()) tell(TAVNetworkListener::Sent);
    m_socketConnector.resume();
    m_httpConnector.resume();
}

void TAVNetwork::disConnect() {
    m_socketConnector.disconnect();
}

void TAVNetwork::reConnect() {
    m_socketConnector.disconnect();
    m_reconnectCount = 1;
    m_reconnectTimer = 0;
}

// After `reConnect` the count is 1 and the timer 0. A first call with 0.02 seconds brings the
// timer to -0.02, so the count drops to 0 and the answer is Over. With a higher count, the steps
// would be three seconds apart.
int TAVNetwork::doReConnectLogic(float seconds) {
    if (m_reconnectCount < 1) return Idle;
    m_reconnectTimer -= seconds;
    if (m_reconnectTimer > 0) return Counting;
    m_reconnectTimer = kReconnectSeconds;
    return --m_reconnectCount == 0 ? Over : Counting;
}

const char* TAVNetwork::getModeName(Mode mode) {
    switch (mode) {
        case Http:
            return "http";
        case Socket:
            return "socket";
        default:
            return "unknown";
    }
}

// Compares addresses, so null or a connector of somebody else is Unknown.
TAVNetwork::Mode TAVNetwork::getConnectorMode(const TAVConnector* connector) const {
    if (connector == &m_socketConnector) return Socket;
    return connector == &m_httpConnector ? Http : Unknown;
}

// From the connectors

void TAVNetwork::onConnect(TAVConnector*) {}

void TAVNetwork::onDisconnect(TAVConnector*) {
    log("TAVNetwork::onDisconnect!");
    tell(TAVNetworkListener::Disconnected);
}

void TAVNetwork::onData(TAVConnector* connector, TAVNetData* reply) {
    int length = 0;
    const uint8_t* payload = reply->getData(&length);
    if (!payload) log("TAVNetwork::onData, data is null");

    // Read once, because another thread may change the listener between the check and the call. An
    // empty reply still reaches it, as null with length 0.
    TAVNetworkListener* listener = s_listener;
    const bool saysSomething = listener && listener->replied(payload, length);
    // An HTTP reply without any control means a failure. The socket reports its failures itself.
    if (!saysSomething && getConnectorMode(connector) == Http) tell(TAVNetworkListener::NoAnswer);
    // Matches the `Sent` of a request with a spinner. A heartbeat's reply must not hide the
    // spinner that another request has shown.
    if (reply->showLoading) tell(TAVNetworkListener::Received);
}

void TAVNetwork::onRetry(TAVConnector*, int) {
    tell(TAVNetworkListener::Retry);
}

void TAVNetwork::onReceivingAbort() {
    tell(TAVNetworkListener::ReceivingAbort);
}

void TAVNetwork::tell(TAVNetworkListener::NetStatus status, bool showLoading) {
    if (TAVNetworkListener* listener = s_listener) listener->requestStatusChanged(status, showLoading);
}
