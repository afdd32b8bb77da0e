/*
 * Runs TAVConnector with four small subclasses: one only logs, one echoes, one loads a web page
 * and one talks over the shared network manager. A case sends a request, handleRequest() fills the
 * reply, and a listener logs the reply and the connects and disconnects. The work is done on a
 * thread, so cases that send something sleep before they call disconnect(). Nothing is checked;
 * the log shows the outcome.
 */
#include "game/net/TAVConnector.h"

#include <UnitTest++/UnitTest++.h>

#include <array>
#include <chrono>
#include <thread>

#include "engine/net/QVHttp.h"
#include "engine/net/QVNetworkManager.h"
#include "engine/util/QVDataBlock.h"
#include "engine/util/QVStringUtil.h"
#include "game/data/config/TAVConfig.h"
#include "platform/engine/base/Log.h"

using engine::log;
using std::this_thread::sleep_for;
using namespace std::chrono_literals;

SUITE(TAVConnector) {
    namespace {

    // ---- Connectors

    /// Takes everything and answers nothing.
    class CustomConnector : public TAVConnector {
    public:
        // Each subclass starts its own thread, because virtual calls reach its overrides only once
        // its own constructor is running. The destructors end the thread for the same reason:
        // after them the overrides can no longer be reached.
        CustomConnector() { startThread(); }
        ~CustomConnector() override { endThread(); }

    protected:
        bool handleRequest(TAVNetData* request, TAVNetData* /*reply*/) override {
            log("CustomConnector: data is received");
            log("requestData=[%s]", request->text.c_str());
            return true;
        }
        bool handleDisconnect() override { return true; }
    };

    /// Answers with the text of the request, without the part that is added to every request.
    class EchoConnector : public TAVConnector {
    public:
        enum Config { URL = 1, Port = 2 };

        // The strings are built before this body runs and destroyed after the body of the
        // destructor, so both exist from startThread() until endThread() returns.
        EchoConnector() { startThread(); }
        ~EchoConnector() override { endThread(); }

        std::string info() const override {
            return "EchoConnector: " + TAVConnector::info() + "\nserverURL: " + m_serverURL +
                   "\nserverPort: " + m_serverPort + "\n";
        }

    protected:
        bool handleRequest(TAVNetData* request, TAVNetData* reply) override {
            log("EchoConnector: data is received");
            // Keeps what stands before the first '&': "ABC&v=1" gives "ABC". Without an '&',
            // find() returns npos and substr() keeps the whole text.
            const std::string data = request->text.substr(0, request->text.find('&'));
            reply->setData(1, reinterpret_cast<const uint8_t*>(data.data()),
                           static_cast<int32_t>(data.size()));
            log("requestData=[%s]", request->text.c_str());
            log("dataPart=[%s]", data.c_str());
            return true;
        }
        bool handleDisconnect() override { return true; }
        void handleConfig(int key, const std::string& value) override {
            if (key == URL) m_serverURL = value;
            if (key == Port) m_serverPort = value;
        }

    private:
        std::string m_serverURL;
        std::string m_serverPort;
    };

    /// Answers the page whose address ends in the request.
    class SimpleHttpConnector : public TAVConnector {
    public:
        enum Config { URL = 1 };

        SimpleHttpConnector() { startThread(); }
        ~SimpleHttpConnector() override { endThread(); }

        std::string info() const override {
            return "SimpleHttpConnector: " + TAVConnector::info() + "\nserverURL: " + m_serverURL + "\n";
        }

    protected:
        bool handleRequest(TAVNetData* request, TAVNetData* reply) override {
            // The parts are joined with no separator, so the configured address has to end in
            // whatever must stand between them. The case below adds the "?" itself, and its
            // request "/zh" makes the address go on with "?/zh".
            const std::string url = m_serverURL + request->text;
            log("Loading url=%s", url.c_str());
            QVHttp http;
            http.downloadToBuffer(url);
            reply->setData(1, http.getBuffer().data(), static_cast<int32_t>(http.getBuffer().size()));
            log("Loading Done");
            return true;
        }
        bool handleDisconnect() override { return true; }
        void handleConfig(int key, const std::string& value) override {
            if (key == URL) m_serverURL = value;
        }

    private:
        std::string m_serverURL;
    };

    /// Uses the developers' connection, which somebody must open first.
    class SimpleTcpConnector : public TAVConnector {
    public:
        enum Config { Host = 1, Port = 2 };

        SimpleTcpConnector() { startThread(); }
        ~SimpleTcpConnector() override { endThread(); }

        std::string info() const override {
            return "SimpleTcpConnector to " + m_host + ":" + std::to_string(m_port) + ": " +
                   TAVConnector::info() + "\n";
        }

    protected:
        bool handleRequest(TAVNetData* request, TAVNetData* reply) override {
            // Shorter than the one second that the cases sleep, so a reply or the timeout normally
            // comes before disconnect().
            constexpr int kPatience = 500;  // milliseconds
            QVNetworkManager* network = QVNetworkManager::instance();
            // With no connection the method still returns true but leaves the reply as it was, and
            // a timeout further down ends the same way.
            if (!network->isConnected()) {
                log("network is not connected");
                return true;
            }
            int length = 0;
            const uint8_t* bytes = request->getData(&length);
            network->sendData(bytes, static_cast<unsigned>(length));
            if (!network->waitUntilHasData(kPatience)) return true;
            // Points at the first entry of the manager's queue, so the reply must be filled before
            // removeFirstData() drops that entry.
            const QVDataBlock* received = network->getFirstData();
            reply->setData(1, received->cursor(), received->available());
            network->removeFirstData();
            return true;
        }
        bool handleDisconnect() override {
            // The connection belongs to the shared manager, so closing it here closes it for other
            // users too.
            if (QVNetworkManager::instance()->isConnected()) QVNetworkManager::instance()->disconnect();
            return true;
        }
        // Both values are for info() alone: requests go through the shared manager with whatever
        // connection it has open.
        void handleConfig(int key, const std::string& value) override {
            if (key == Host) m_host = value;
            if (key == Port) m_port = QVStringUtil::intValue(value.c_str());
        }

    private:
        std::string m_host;
        int m_port = 0;
    };

    // ---- Listeners

    std::string textOf(const TAVNetData& data) {
        // getData() reports the length through the pointer. The text is built from the two ends of
        // the range, since the bytes need not end in a zero; a length of 0 gives an empty string.
        int length = 0;
        const uint8_t* bytes = data.getData(&length);
        return {bytes, bytes + length};
    }

    /// Writes down what happens.
    class TextListener : public TAVConnectorListener {
    public:
        TextListener(const char* connected, const char* disconnected, const char* beforeReply,
                     const char* afterReply)
            : m_connected(connected),
              m_disconnected(disconnected),
              m_beforeReply(beforeReply),
              m_afterReply(afterReply) {}

        void onConnect(TAVConnector*) override { log("%s", m_connected); }
        void onDisconnect(TAVConnector*) override { log("%s", m_disconnected); }
        void onData(TAVConnector*, TAVNetData* reply) override {
            log("%s%s%s", m_beforeReply, textOf(*reply).c_str(), m_afterReply);
        }
        void onRetry(TAVConnector*, int) override {}

    private:
        // Only the pointers are kept, so the texts must outlive the listener; the subclasses pass
        // string literals, which last for the whole run.
        const char* const m_connected;
        const char* const m_disconnected;
        const char* const m_beforeReply;
        const char* const m_afterReply;
    };

    class EchoConnectorListener : public TextListener {
    public:
        EchoConnectorListener() : TextListener("connect is done", "disconnect is done", "recv data [", "]") {}
    };

    class SimpleHttpConnectorListener : public TextListener {
    public:
        SimpleHttpConnectorListener()
            : TextListener("Connector is connected", "disconnect is done", "HTTP Content\n", "\n\n") {}
    };

    class SimpleTcpConnectorListener : public TextListener {
    public:
        SimpleTcpConnectorListener()
            : TextListener("socket is connected", "socket is disconnected", "Echo Content\n", "\n\n") {}

        void onData(TAVConnector* connector, TAVNetData* reply) override {
            // Covers both no connection and no answer in time, where handleRequest() puts nothing
            // in the reply.
            if (textOf(*reply).empty()) return log("No return data");
            TextListener::onData(connector, reply);
        }
    };

    // ---- What the cases use

    template <class Connector, class Listener>
    struct Line {
        Line() { connector.setListener(&listener); }

        // The order matters: members are destroyed in reverse, so the connector goes first and
        // ends its thread while the listener it points to still exists.
        Listener listener;
        Connector connector;
    };
    using EchoLine = Line<EchoConnector, EchoConnectorListener>;
    using HttpLine = Line<SimpleHttpConnector, SimpleHttpConnectorListener>;

    struct TcpLine : Line<SimpleTcpConnector, SimpleTcpConnectorListener> {
        TcpLine() {
            connector.config(SimpleTcpConnector::Host, "127.0.0.1");
            connector.config(SimpleTcpConnector::Port, "1234");
        }
    };

    using SampleBuffer = std::array<uint8_t, 20>;

    void fillSampleBuffer(SampleBuffer& buffer) {
        // Repeats the letters A to G: the 20 bytes read ABCDEFGABCDEFGABCDEF. No zero follows, so
        // users must pass the size along.
        for (size_t i = 0; i < buffer.size(); ++i) buffer[i] = static_cast<uint8_t>('A' + i % 7);
    }

    void sendSampleBuffer(TAVConnector& connector) {
        SampleBuffer buffer;
        fillSampleBuffer(buffer);
        connector.send(buffer.data(), buffer.size());
        // The request is handled on the connector's thread, and this pause gives it time to answer
        // before the disconnect. The buffer stays in scope until after that.
        sleep_for(1s);
        connector.disconnect();
    }

    }  // namespace

    TEST(Hello) {
        log("Hello TAVConnector");
    }

    TEST(CustomConnector) {
        log("Test CustomConnector");
        CustomConnector connector;
        sendSampleBuffer(connector);
    }

    TEST(TAVNetData) {
        SampleBuffer buffer;
        fillSampleBuffer(buffer);
        const TAVNetData data(1234, buffer.data(), buffer.size());
        log("outStr=%s", textOf(data).c_str());
    }

    TEST_FIXTURE(EchoLine, EchoConnector) {
        log("Testing EchoConnector");
        sendSampleBuffer(connector);
    }

    TEST_FIXTURE(EchoLine, EchoConnectorInfo) {
        log("Testing EchoConnectorInfo");
        // Gives the thread time to start up, so that the two printouts show the connector before
        // and after disconnect().
        sleep_for(200ms);
        log("connector 1:\n%s\n", connector.info().c_str());
        connector.disconnect();
        log("connector 2:\n%s\n", connector.info().c_str());
    }

    TEST(EchoConnectorConfig) {
        log("Testing EchoConnectorConfig");
        EchoConnector connector;
        connector.config(EchoConnector::URL, "http://127.0.0.1/echo?");
        connector.config(EchoConnector::Port, "1234");
        log("connector 1:\n%s\n", connector.info().c_str());
    }

    TEST_FIXTURE(HttpLine, SimpleHttpConnector) {
        log("Testing SimpleHttpConnector");
        connector.config(SimpleHttpConnector::URL, TAVConfig::NOTICE_URL + "?");
        connector.send("/zh", true);
        sleep_for(1s);
        connector.disconnect();
    }

    TEST_FIXTURE(TcpLine, SimpleTcpConnect) {
        log("Testing SimpleTcpConnect");
        sleep_for(1s);
        connector.disconnect();
        log("connect to the socket the 2nd time!");
        sleep_for(1s);
        connector.disconnect();
    }

    TEST_FIXTURE(TcpLine, SimpleTcpWrite) {
        log("Testing SimpleTcpWrite");
        log("Can start an Echo server using 'ruby ./script/echo-server.ruby'");
        // This needs an open connection in QVNetworkManager, which the case doesn't open itself;
        // otherwise the log says "network is not connected".
        connector.send("ABCDEFG\n", true);
        sleep_for(1s);
        connector.disconnect();
    }

    TEST(WrapMessage) {}
}
