/*
 * Exercises the socket classes over real loopback connections. One server echoes, one closes at
 * once and one sends a greeting, while the tests look at reads, the callback for a lost connection
 * and a second connect on the same object. What depends on the other side comes later, so the
 * tests wait for it with comesTrue.
 */
#include "engine/net/QVNetworkManager.h"

#include <gtest/gtest.h>

#include <atomic>
#include <ctime>

#include "engine/net/QVSocketConnector.h"
#include "tests/support/LoopbackServer.h"
#include "tests/support/Patience.h"

TEST(QVNetworkManager, ReadsAcrossThePiecesThatArrive) {
    LoopbackServer server([](auto& connection) {
        for (;;) {
            const std::string request = LoopbackServer::read(connection, 6);
            // One byte per send, so a number may arrive in pieces that the reads have to gather.
            for (const char byte : request) connection.sendBytes(&byte, 1);
        }
    });
    QVNetworkManager manager;
    EXPECT_FALSE(manager.connect("127.0.0.1", 1));
    EXPECT_FALSE(manager.isConnected());
    ASSERT_TRUE(manager.connect("127.0.0.1", server.port()));
    // The highest byte comes first: 0, 0, 1, 2 is 1 * 256 + 2 = 258, and 0xFF, 0xFE is -2 in 16
    // bits.
    const unsigned char numbers[] = {0, 0, 1, 2, 0xFF, 0xFE};
    manager.sendData(numbers, sizeof numbers);
    int32_t number = 0;
    int16_t small = 0;
    EXPECT_EQ(manager.readInt(&number), 4);
    EXPECT_EQ(number, 258);
    EXPECT_EQ(manager.readShort(&small), 2);
    EXPECT_EQ(small, -2);
    // All six bytes are used up by now, so both waits run out.
    EXPECT_FALSE(manager.waitUntilHasData(20));
    unsigned char byte = 0;
    EXPECT_EQ(manager.readBytesFully(1, &byte, 0, 20), -1);
}

TEST(QVNetworkManager, TellsOnceThatTheOtherSideHasClosed) {
    LoopbackServer server([](auto&) {});
    QVNetworkManager manager;
    std::atomic<int> times = 0;
    manager.setLostCallback([&times] { ++times; });
    ASSERT_TRUE(manager.connect("127.0.0.1", server.port()));
    ASSERT_TRUE(comesTrue([&] { return times > 0; }));

    constexpr auto kRest = std::chrono::milliseconds(200);
    // This clock counts processor time, not time asleep. A thread that spins on the closed socket
    // would use about 200 ms and miss the limit of 100 ms.
    const std::clock_t before = std::clock();
    std::this_thread::sleep_for(kRest);
    const std::chrono::duration<double> worked(double(std::clock() - before) / CLOCKS_PER_SEC);
    EXPECT_LT(worked, kRest / 2) << "nobody listens to a closed connection";
    for (int i = 0; i < 3; ++i) manager.sendData("hello");  // the first one learns that nobody reads it
    EXPECT_EQ(times, 1);
}

TEST(QVSocketConnector, ConnectsAgain) {
    LoopbackServer server([](auto& connection) {
        LoopbackServer::write(connection, "hello");
        // Holds the connection open until the client disconnects.
        LoopbackServer::read(connection, 1);
    });
    QVSocketConnector connector("127.0.0.1", server.port());
    for (int time = 1; time <= 2; ++time) {
        ASSERT_TRUE(connector.connect());
        EXPECT_TRUE(comesTrue([&] { return connector.hasData(); }));
        unsigned char bytes[5];
        EXPECT_EQ(connector.getBytes(5, bytes, 0), 5) << "time " << time;
        connector.disconnect();
    }
}
