/*
 * Times the way from a request to its executed reply through TAVNetwork and TAVActionManager,
 * against a blocking socket on the same loopback server. The server sends one prepared answer to
 * whatever it is asked, so the pairs differ in the control they put into it: a small one, one of
 * ten megabytes, or a whole busy map. The server has to listen before a client connects. A last
 * benchmark times a scene's update with no traffic.
 */
#include "game/net/TAVNetwork.h"

#include <memory>

#include "benchmarks/support/Compared.h"
#include "benchmarks/support/SilentLog.h"
#include "benchmarks/support/WorldUpdate.h"
#include "game/data/TAVAction.h"
#include "game/data/TAVActionManager.h"
#include "game/net/requests/LoginRequests.h"
#include "game/view/scene/TAVBaseScene.h"
#include "game/world/CWorld.h"
#include "platform/engine/testing/TestDriver.h"
#include "tests/support/GameTables.h"
#include "tests/support/LoopbackServer.h"

// From a request to its reply on the main thread, which takes it in its next frame, beside a plain blocking
// socket that talks to the same server.

namespace {

using Connection = LoopbackServer::Connection;

/// Gives the same answer to every request.
class Server {
public:
    /// The answer brings one control.
    explicit Server(const WireBytes& control)
        : m_reply(WireBytes().object(WireBytes().i32(1).i16(1).object(control)).string()) {}

    int port() const { return m_server.port(); }
    int replySize() const { return static_cast<int>(m_reply.size()); }

private:
    // Must stay above m_server: the handler sends this string, so it has to exist before the
    // server starts and until it is gone.
    const std::string m_reply;
    LoopbackServer m_server{[this](Connection& connection) {
        connection.setNoDelay(true);
        for (;;) {
            const std::string head = LoopbackServer::read(connection, 4);
            // The last byte of the head is taken as the length of the rest, so a request must stay
            // below 256 bytes. The cast keeps a length of 200 from turning into -56 where char is
            // signed.
            LoopbackServer::read(connection, static_cast<uint8_t>(head[3]));
            LoopbackServer::write(connection, m_reply);
        }
    }};
};

constexpr int kHeartbeatAnswer = 17;

WireBytes heartbeatAnswer(int size = 0) {
    return WireBytes().i16(kHeartbeatAnswer).i16(0).text("").i32(1).zeros(size);
}

/// The heartbeat is the request that nothing on the screen waits for.
void askThroughNetwork(benchmark::State& state, const WireBytes& control, int requests = 1) {
    const SilentLog silence;
    const GameTables tables;
    engine::TestDriver::start();
    const Server server(control);
    TAVNetwork::instance()->initSocket("127.0.0.1", server.port());
    const auto ask = [&] {
        // Sends all requests before it looks for a reply, while askBySocket() waits for each
        // answer before the next request.
        for (int i = 0; i < requests; ++i) LoginRequests::sendSync();
        for (int left = requests; left > 0;) {
            // The caller owns the action it gets. While none has arrived the loop spins without
            // sleeping, so no wake-up delay gets into the time; it ends only when as many replies
            // have come as requests went out.
            const std::unique_ptr<TAVAction> reply(TAVActionManager::instance()->getFirstNetworkAction());
            if (!reply) continue;
            reply->execute();
            --left;
        }
    };
    ask();  // connects
    for (auto _ : state) ask();
    // Disconnects first, then runs the actions still queued, and last clears the world that the
    // replies have filled.
    TAVNetwork::instance()->disConnect();
    TAVActionManager::instance()->executeAllActions();
    CWorld::instance()->cleanWorld(false);
}

void askBySocket(benchmark::State& state, const WireBytes& control, int requests = 1) {
    const Server server(control);
    Connection socket(Poco::Net::SocketAddress("127.0.0.1", static_cast<uint16_t>(server.port())));
    socket.setNoDelay(true);
    // The server reads just the length, here 40, and ignores the content, so zeros will do.
    const std::string request = WireBytes().object(WireBytes().zeros(40)).string();
    for (auto _ : state) {
        for (int i = 0; i < requests; ++i) {
            LoopbackServer::write(socket, request);
            benchmark::DoNotOptimize(LoopbackServer::read(socket, server.replySize()));
        }
    }
    socket.shutdown();
}

void Request(benchmark::State& state) {
    askThroughNetwork(state, heartbeatAnswer(), static_cast<int>(state.range(0)));
}
void Request_socket(benchmark::State& state) {
    askBySocket(state, heartbeatAnswer(), static_cast<int>(state.range(0)));
}

// Leaves 100 bytes below ten million for the fields and lengths around the padding.
constexpr int kLargestReply = 9'999'900;

void Reply10MB(benchmark::State& state) {
    askThroughNetwork(state, heartbeatAnswer(kLargestReply));
}
void Reply10MB_socket(benchmark::State& state) {
    askBySocket(state, heartbeatAnswer(kLargestReply));
}

/// Everybody on a busy map: until the world has taken them over.
void EnterBusyMap(benchmark::State& state) {
    askThroughNetwork(state, worldUpdateBytes());
}
void EnterBusyMap_socket(benchmark::State& state) {
    askBySocket(state, worldUpdateBytes());
}

/// What every frame spends on a session in which nothing happens.
void IdleSessionInAFrame(benchmark::State& state) {
    const SilentLog silence;
    engine::TestDriver::start();
    const engine::Ref<TAVBaseScene> scene = engine::adopt(new TAVBaseScene);
    // Calls the update directly with the time step of 60 frames a second; nothing is drawn.
    for (auto _ : state) scene->update(1.f / 60);
}

}  // namespace

BENCHMARK(Request)->ArgName("in a row")->Arg(1)->Arg(2)->Apply(compared)->Unit(benchmark::kMicrosecond);
BENCHMARK(Request_socket)
    ->ArgName("in a row")
    ->Arg(1)
    ->Arg(2)
    ->Apply(compared)
    ->Unit(benchmark::kMicrosecond);
BENCHMARK(Reply10MB)->Apply(compared);
BENCHMARK(Reply10MB_socket)->Apply(compared);
BENCHMARK(EnterBusyMap)->Apply(compared)->Unit(benchmark::kMicrosecond);
BENCHMARK(EnterBusyMap_socket)->Apply(compared)->Unit(benchmark::kMicrosecond);
BENCHMARK(IdleSessionInAFrame)->Apply(compared)->Unit(benchmark::kNanosecond);
