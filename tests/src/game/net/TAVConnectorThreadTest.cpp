/*
 * Runs the socket and HTTP connectors against small servers on this machine and checks which
 * requests arrive and what the listener hears. Reports turns each callback but onConnect into a
 * line of text, and a test waits for a number of lines before it compares them, as the work
 * happens on other threads. Over the socket, a failed request is tried again until a round ends
 * with \"disconnected\", and resume starts the next round. Over HTTP, a failure is reported as an
 * empty reply.
 */
#include <gmock/gmock.h>

#include <algorithm>

#include "game/net/TAVHttpConnector.h"
#include "game/net/TAVSocketConnector.h"
#include "tests/support/Arrivals.h"
#include "tests/support/LoopbackServer.h"
#include "tests/support/RetryInterval.h"
#include "tests/support/WireBytes.h"

using testing::ElementsAre;

namespace {

/// What a connector reports.
class Reports : public TAVConnectorListener, public Arrivals {
public:
    // Left out of the list on purpose of counting: the tests wait for exact numbers of reports,
    // and those are made up of retries, stops and replies.
    void onConnect(TAVConnector*) override {}
    void onDisconnect(TAVConnector*) override { add("disconnected"); }
    void onRetry(TAVConnector*, int attempt) override { add("retry " + std::to_string(attempt)); }
    void onData(TAVConnector*, TAVNetData* reply) override {
        int length = 0;
        const uint8_t* bytes = reply->getData(&length);
        add(std::to_string(reply->getSN()) + ":" + std::string(bytes, bytes + length));
    }
};

// Four bytes of length come first, highest byte first. Only the last one is looked at, so this
// works for requests of up to 255 bytes. The cast matters from 128 on, where a signed char would
// turn negative.
std::string readRequest(LoopbackServer::Connection& connection) {
    const std::string head = LoopbackServer::read(connection, 4);
    return LoopbackServer::read(connection, static_cast<uint8_t>(head[3]));
}

// The length counts the four bytes of the number too: \"hello\" is announced as 9.
std::string reply(int sn, const std::string& payload) {
    return WireBytes().i32(static_cast<int>(payload.size()) + 4).i32(sn).string() + payload;
}

class ConnectorTest : public testing::Test {
protected:
    void use(TAVSocketConnector& connector, const LoopbackServer& server) {
        connector.config(TAVSocketConnector::Host, "127.0.0.1");
        connector.config(TAVSocketConnector::Port, server.port());
        connector.setListener(&reports);
    }

    // Belongs to the fixture, so it outlives the connectors, which are local to the tests and may
    // report until they are gone.
    Reports reports;
    const RetryInterval interval{20};
};

}  // namespace

TEST_F(ConnectorTest, SendsOneRequestAfterTheOtherOverOneConnection) {
    Arrivals requests;
    LoopbackServer server([&](auto& connection) {
        for (int sn = 1;; ++sn) {
            requests.add(readRequest(connection));
            // Written byte by byte, so the connector has to put the length, the number and the
            // payload together from pieces.
            for (const char byte : reply(sn, "hello"))
                LoopbackServer::write(connection, std::string(1, byte));
        }
    });
    TAVSocketConnector connector;
    use(connector, server);
    connector.send("p=1", true);
    connector.send("p=2", false);
    EXPECT_THAT(reports.wait(2), ElementsAre("1:hello", "2:hello"));
    EXPECT_THAT(requests.wait(2), ElementsAre("p=1&t=0&sn=1", "p=2&t=0&sn=2"));
    EXPECT_EQ(server.connections, 1);
}

TEST_F(ConnectorTest, TriesAgainAfterEveryKindOfBrokenReply) {
    // The third is 11 bytes long and cut to 9, which leaves one letter of \"cut\". The fourth
    // announces ten million bytes and brings none. The last carries number 7 although the request
    // was number 1, and it is passed on as it came.
    const std::string replies[] = {"", "\0\0", reply(1, "cut").substr(0, 9),
                                   WireBytes().i32(10'000'000).string(), reply(7, "whole")};
    int next = 0;
    // Serves one request and returns, so every new attempt meets the next reply.
    LoopbackServer server([&](auto& connection) {
        readRequest(connection);
        LoopbackServer::write(connection, replies[next++]);
    });
    TAVSocketConnector connector;
    use(connector, server);
    connector.send("p=1", true);
    EXPECT_THAT(reports.wait(5), ElementsAre("retry 1", "retry 2", "retry 3", "retry 4", "7:whole"));
}

TEST_F(ConnectorTest, KeepsWhatTheServerNeverGotUntilItIsResumed) {
    TAVSocketConnector connector;
    connector.setListener(&reports);
    connector.config(TAVSocketConnector::Host, "127.0.0.1");
    connector.config(TAVSocketConnector::Port, 1);
    connector.send("p=1", true);
    connector.send("p=2", true);
    EXPECT_EQ(reports.wait(6).back(), "disconnected");
    EXPECT_FALSE(connector.isIdle());

    LoopbackServer server([&](auto& connection) {
        // Sends the request back as the payload, so that the reports show the words that were
        // used.
        for (;;) LoopbackServer::write(connection, reply(0, readRequest(connection)));
    });
    use(connector, server);
    connector.resume();
    const std::vector<std::string> all = reports.wait(8);
    ASSERT_EQ(all.size(), 8u);
    // The old ending stays in the text and a new one with number 2 is put after it. That leaves 3
    // for the second request.
    EXPECT_EQ(all[6], "0:p=1&t=0&sn=1&t=0&sn=2") << "a new request, as nobody has had the old one";
    EXPECT_EQ(all[7], "0:p=2&t=0&sn=3");
}

/// Servers know it by its number and do it once, however often they are asked.
TEST_F(ConnectorTest, AsksAgainInTheSameWordsHoweverMuchHasReachedTheServer) {
    constexpr int kAttempts = 5;
    const std::string purchase(8'000'000, 'b');  // more than fits on the way
    const std::string words = purchase + "&t=0&sn=1";
    const size_t whole = 4 + words.size();
    int attempt = 0;
    LoopbackServer server([&](auto& connection) {
        // The first attempt is read to the end and gets no answer, so the server may already have
        // acted on it. The other four break off after one byte, while most of the request is still
        // being sent.
        if (++attempt <= kAttempts) {
            LoopbackServer::read(connection, attempt == 1 ? whole : 1);
        } else {
            const bool isTheSame = LoopbackServer::read(connection, whole).substr(4) == words;
            // The comparison is made on the server's side and travels back as a word, so a
            // difference shows up in the reports.
            LoopbackServer::write(connection, reply(1, isTheSame ? "bought" : "what?"));
            LoopbackServer::write(connection, reply(2, readRequest(connection)));
        }
    });
    TAVSocketConnector connector;
    use(connector, server);
    connector.send(purchase, true);
    EXPECT_EQ(reports.wait(kAttempts + 1).back(), "disconnected");
    // Waits behind the purchase, and gets number 2 only after that has been answered.
    connector.send("look", true);
    connector.resume();
    const std::vector<std::string> all = reports.wait(kAttempts + 3);
    EXPECT_EQ(all.at(kAttempts + 1), "1:bought");
    EXPECT_EQ(all.at(kAttempts + 2), "2:look&t=0&sn=2");
}

TEST_F(ConnectorTest, AsksRoundAfterRoundUntilThereIsAnAnswer) {
    constexpr size_t kRound = 6;  // five attempts and the stop
    constexpr int kNobody = 1;
    // Three rounds of five attempts reach the server: the first, the third and the fourth. The
    // second goes to a port where nobody listens.
    constexpr int kUnanswered = 15;
    Arrivals requests;
    int asked = 0;
    LoopbackServer server([&](auto& connection) {
        for (;;) {
            const std::string request = readRequest(connection);
            requests.add(request);
            if (++asked <= kUnanswered) return;
            LoopbackServer::write(connection, reply(0, request));
        }
    });
    TAVSocketConnector connector;
    use(connector, server);
    connector.send("buy", true);
    reports.wait(kRound);
    connector.send("look", true);

    connector.config(TAVSocketConnector::Port, kNobody);
    // This round reaches nobody, but the server has had the request in the first one, so it still
    // keeps number 1.
    connector.resume();
    EXPECT_EQ(reports.wait(2 * kRound).back(), "disconnected");
    connector.config(TAVSocketConnector::Port, server.port());
    for (const size_t reported : {3 * kRound, 4 * kRound}) {
        connector.resume();
        EXPECT_EQ(reports.wait(reported).back(), "disconnected");
    }
    connector.resume();
    const std::vector<std::string> all = reports.wait(4 * kRound + 2);
    EXPECT_EQ(all.at(4 * kRound), "0:buy&t=0&sn=1");
    EXPECT_EQ(all.at(4 * kRound + 1), "0:look&t=0&sn=2");
    // 15 unanswered requests and the answered one make 16; the 17th to arrive is \"look\".
    EXPECT_EQ(std::ranges::count(requests.wait(kUnanswered + 2), "buy&t=0&sn=1"), kUnanswered + 1)
        << "always in the same words";
}

TEST_F(ConnectorTest, EndsAtOnceWhateverItIsDoing) {
    LoopbackServer silent([](auto& connection) {
        for (;;) LoopbackServer::read(connection, 1);
    });
    // Longer than the limit of three seconds at the end, so a connector that slept through its
    // pause before ending would fail the test.
    const RetryInterval tooLong(10'000);
    const auto start = std::chrono::steady_clock::now();
    { TAVSocketConnector unused; }
    {
        TAVSocketConnector waitsForAReply;
        use(waitsForAReply, silent);
        waitsForAReply.send("p=1", true);
        while (silent.connections == 0) std::this_thread::yield();
    }
    {
        // Has no host or port, so its attempt fails and it is left waiting for the next one.
        TAVSocketConnector waitsToRetry;
        waitsToRetry.setListener(&reports);
        waitsToRetry.send("p=1", true);
        reports.wait(1);
    }
    {
        TAVHttpConnector loads;
        loads.config(TAVHttpConnector::URL, silent.url());
        loads.send("p=1", true);
        while (silent.connections < 2) std::this_thread::yield();
    }
    EXPECT_LT(std::chrono::steady_clock::now() - start, std::chrono::seconds(3));
}

TEST_F(ConnectorTest, AnswersOverHttpWhateverHappens) {
    // There is no length in front, unlike on the socket, as HTTP brings its own.
    const std::string body = WireBytes().i32(5).string() + "body";
    int next = 0;
    LoopbackServer server([&](auto& connection) {
        const std::string head = LoopbackServer::readHead(connection);
        // The first page repeats the request line, to show the address that was asked for. The
        // second is shorter than the four bytes of a number. The third promises 16 bytes and
        // brings 8. Neither of the last two is tried again.
        switch (next++) {
            case 0:
                LoopbackServer::writePage(connection, body + head.substr(0, head.find(" HTTP")));
                break;
            case 1:
                LoopbackServer::writePage(connection, "abc");
                break;
            default:  // breaks off half way
                LoopbackServer::write(connection, "HTTP/1.1 200 OK\r\nContent-Length: 16\r\n\r\n" + body);
        }
    });
    TAVHttpConnector connector;
    connector.setListener(&reports);
    connector.config(TAVHttpConnector::URL, server.url("/e/h"));
    for (int i = 0; i < 3; ++i) connector.send("p=0&d=1", true);
    EXPECT_THAT(reports.wait(3), ElementsAre("5:bodyGET /e/h?p=0&d=1&t=0&sn=1", "0:", "0:"));
}
