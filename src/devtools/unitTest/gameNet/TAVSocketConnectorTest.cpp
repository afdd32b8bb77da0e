/*
 * Sends text commands and a region request over the network classes and logs what comes back, so a
 * person reads the outcome. The two registered cases are a greeting and a read with a short
 * timeout. Most of the functions go through the shared QVNetworkManager in a fixed order: connect,
 * send, read, disconnect. The region request has its own TAVSocketConnector instead, with a
 * listener and a message wrapped by TAVNetwork.
 */
#include "game/net/TAVSocketConnector.h"

#include <Poco/URI.h>
#include <UnitTest++/UnitTest++.h>

#include <array>
#include <chrono>
#include <thread>

#include "engine/net/QVNetworkManager.h"
#include "game/data/config/TAVConfig.h"
#include "game/net/TAVNetwork.h"
#include "game/net/TAVSimpleConnectListener.h"
#include "game/net/msg/TAVMsgGetRegionInfo.h"
#include "platform/engine/base/Log.h"

using engine::log;
using namespace std::chrono_literals;

// The developers' connection, with an echo server on this machine. The echo server isn't part of the game.
// Without it, the connection only times out. With it, you can also run the functions that aren't cases.
SUITE(TAVSocketConnector) {
    namespace {

    constexpr const char* kLocalHost = "127.0.0.1";
    constexpr int kEchoPort = 1234;

    void connectEchoServer() {
        QVNetworkManager* network = QVNetworkManager::instance();
        // The manager is shared, so a connection that an earlier function left open is closed
        // before the new one starts.
        if (network->isConnected()) network->disconnect();
        log("Try to connect");
        network->connect(kLocalHost, kEchoPort);
    }

    void disconnectEchoServer() {
        log("Try to disconnect");
        QVNetworkManager::instance()->disconnect();
    }

    // The text goes out as it is, so callers put the line end in it. sendCommandAndRead appends
    // one itself, so its commands come without.
    void connectAndSend(const char* command) {
        connectEchoServer();
        log("Try to send data");
        QVNetworkManager::instance()->sendData(command);
    }

    }  // namespace

    TEST(Hello) {
        log("Hello TAVSocketConnector");
    }

    TEST(Timeout) {
        constexpr int kMilliseconds = 30;
        log("Timeout Test");
        connectAndSend("number short 12345\n");
        std::array<unsigned char, 10> buffer;
        // Asks for 10 bytes from index 0 on, with a limit of 30 milliseconds. The buffer isn't
        // initialized, so just the result is logged and never the content.
        const int result =
            QVNetworkManager::instance()->readBytesFully(buffer.size(), buffer.data(), 0, kMilliseconds);
        log("result=%d", result);
        disconnectEchoServer();
    }

    // ---- Only with an echo server

    namespace {

    // The reads stop at 3000 bytes and the arrays start out zeroed, so index 3000 stays zero and
    // the answer can be logged as a C string.
    constexpr int kAnswerSize = 3000;
    using Answer = std::array<unsigned char, kAnswerSize + 1>;  // ends in a zero

    // Prints up to the first zero byte, so an answer with a zero inside appears cut short.
    void logAnswer(const Answer& answer) {
        log("Result\n:[%s]\n", reinterpret_cast<const char*>(answer.data()));
    }

    // Collects an answer that arrives in pieces. It stops when 3000 bytes are in, when a read
    // returns a negative count, or after 333 passes.
    void sendCommandAndRead(const std::string& command) {
        constexpr int kMostReads = 333;
        constexpr int kPause = 10;  // milliseconds, at most, from one piece to the next
        QVNetworkManager* network = QVNetworkManager::instance();
        connectAndSend((command + "\n").c_str());
        log("Try reading data");
        network->waitUntilHasData();
        Answer answer{};
        int offset = 0;
        // Nothing marks the end of a shorter answer: a count of 0 leaves the offset as it is and
        // uses up a pass. The waits in the loop add up to 333 * 10 milliseconds at most, about 3.3
        // seconds.
        for (int i = 0; i < kMostReads && offset < kAnswerSize; ++i) {
            network->waitUntilHasData(kPause);
            // Offset and remaining size always add up to 3000, so a read can't pass the end. After
            // pieces of 1000 and 1500 bytes, the next read asks for 500 at index 2500.
            const int count = network->readBytes(kAnswerSize - offset, answer.data(), offset);
            if (count < 0) {
                log("Connection lost!!");
                break;
            }
            offset += count;
            log("[%d] data read=%d remain=%d", i, count, kAnswerSize - offset);
        }
        logAnswer(answer);
        disconnectEchoServer();
    }

    // Leaves the gathering of the pieces to one readBytesFully call, where sendCommandAndRead
    // loops over readBytes itself.
    void sendMultiAndReadFully() {
        connectAndSend("multi 3000 500\n");
        log("Try reading data");
        Answer answer{};
        const int count = QVNetworkManager::instance()->readBytesFully(kAnswerSize, answer.data(), 0);
        if (count < 0) {
            log("Connection lost!!");
        } else {
            log("data read=%d", count);
            logAnswer(answer);
        }
        disconnectEchoServer();
    }

    template <class Number>
    void sendCommandAndReadNumber(const char* command, int (QVNetworkManager::*read)(Number*)) {
        connectAndSend(command);
        // Number is deduced from the reader that is passed in. The value starts at 0, so the log
        // has something defined to show if the read doesn't set it.
        Number value = 0;
        const int result = (QVNetworkManager::instance()->*read)(&value);
        log("result=%d value=%d", result, value);
        disconnectEchoServer();
    }

    void sendRegionRequest(const std::string& host, int port, const std::string& end,
                           std::chrono::milliseconds wait) {
        constexpr int kTimeoutSeconds = 10'000;
        // Declared before the connector, which gets its address, so it is destroyed after it.
        TAVSimpleConnectListener listener;
        TAVSocketConnector connector;
        connector.setListener(&listener);
        connector.config(TAVSocketConnector::Host, host);
        connector.config(TAVSocketConnector::Port, port);
        connector.config(TAVSocketConnector::TimeoutSeconds, kTimeoutSeconds);
        log("Try to connect");
        try {
            // Host, port, timeout and listener are set before this call. If it throws, there is
            // nothing to send or to close, so the function ends.
            connector.connect();
        } catch (const std::exception&) {
            log("Fail to cnnector to socket");
            return;
        }
        log("Try to send");
        // The end text goes behind the wrapped message: a line end for the echo server, nothing
        // for the other one.
        connector.send(TAVNetwork::instance()->wrapReqMessage(TAVMsgGetRegionInfo()) + end, true);
        log("Try to disconnect");
        // Keeps the connection open for a while after sending: 1 second with the echo server, 2
        // with the other.
        std::this_thread::sleep_for(wait);
        try {
            connector.disconnect();
        } catch (const std::exception&) {
            log("exception while disconnect");
        }
    }

    [[maybe_unused]] void _donTestRepeatCmd() {
        log("RepeatCmd Test");
        sendCommandAndRead("repeat b 1024");
    }

    // However long the answer is, sendCommandAndRead keeps 3000 bytes of it at most and then
    // disconnects.
    [[maybe_unused]] void _donTestMultiblock() {
        log("Multiblock Test");
        sendCommandAndRead("multi 8000 100");
    }

    [[maybe_unused]] void _donTestGetBytesFully() {
        log("GetBytesFully Test");
        sendMultiAndReadFully();
    }

    [[maybe_unused]] void _donTestReadInt() {
        log("ReadInt Test");
        sendCommandAndReadNumber("number int 123456\n", &QVNetworkManager::readInt);
    }

    [[maybe_unused]] void _donTestReadShort() {
        log("ReadShort Test");
        sendCommandAndReadNumber("number short 12345\n", &QVNetworkManager::readShort);
    }

    [[maybe_unused]] void _donTestSendToEchoServer() {
        log("SendToEchoServer Test");
        sendRegionRequest(kLocalHost, kEchoPort, "\n", 1s);
    }

    [[maybe_unused]] void _donTestSendToActualServer() {
        constexpr int kGamePort = 9101;
        log("SendToActualServer Test");
        // Takes just the host from the configured address; the port is always kGamePort, even if
        // the address names another.
        sendRegionRequest(Poco::URI(TAVConfig::REGION_URL).getHost(), kGamePort, "", 2s);
    }

    }  // namespace
}
