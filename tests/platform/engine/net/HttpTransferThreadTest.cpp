/*
 * Lets a transfer wait for a server that sends half an answer and then holds the connection open,
 * and checks the three ways out: patience runs out, the taker of the bytes refuses more, or
 * another thread stops it.
 */
#include "platform/engine/net/HttpTransfer.h"

#include <gmock/gmock.h>

#include <chrono>

#include "tests/support/LoopbackServer.h"

using engine::HttpTransfer;
using std::chrono::milliseconds;
using std::chrono::steady_clock;

namespace {

/// Sends half of what it announces, and then nothing more.
void stall(LoopbackServer::Connection& connection) {
    LoopbackServer::readHead(connection);
    LoopbackServer::write(connection, "HTTP/1.1 200 OK\r\nContent-Length: 8\r\n\r\nhalf");
    for (;;) LoopbackServer::read(connection, 1);
}

class HttpTransferTest : public testing::Test {
protected:
    int get(const HttpTransfer::Patience& patience) {
        // Appends first and answers afterwards: with a limit of 3 the four bytes of half are
        // already too many.
        const auto keep = [this](const char* bytes, size_t length) {
            m_body.append(bytes, length);
            return m_body.size() <= m_limit;
        };
        return m_transfer.get(m_server.url(), {}, {.body = keep}, patience);
    }

    LoopbackServer m_server{stall};
    HttpTransfer m_transfer;
    std::string m_body;
    size_t m_limit = 100;
};

}  // namespace

TEST_F(HttpTransferTest, EndsWhenTheServerFallsSilentOrItsTakerHasEnough) {
    for (const HttpTransfer::Patience patience : {HttpTransfer::Patience{.silence = 1}, {.whole = 1}}) {
        m_body.clear();
        EXPECT_EQ(get(patience), HttpTransfer::TimedOut);
        EXPECT_EQ(m_body, "half");
        EXPECT_EQ(m_transfer.status(), 0) << "half an answer is none";
    }
    m_limit = 3;
    EXPECT_EQ(get({}), HttpTransfer::NotTaken);
}

TEST_F(HttpTransferTest, StopsAtOnceAndForEver) {
    const auto start = steady_clock::now();
    {
        const std::jthread player([this] {
            while (m_server.connections == 0) std::this_thread::yield();
            // Gives the transfer time to receive its half and settle into waiting.
            std::this_thread::sleep_for(milliseconds(50));
            m_transfer.stop();
        });
        EXPECT_EQ(get({}), HttpTransfer::Stopped);
    }
    // A stopped transfer stays stopped: it does not even connect, as the count of 1 shows.
    EXPECT_EQ(get({}), HttpTransfer::Stopped);
    EXPECT_LT(steady_clock::now() - start, milliseconds(900)) << "woken, not timed out";
    EXPECT_EQ(m_server.connections, 1);
}
