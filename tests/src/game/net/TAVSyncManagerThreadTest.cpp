/*
 * Checks when the sync manager sends requests and when it keeps quiet. The fixture puts a player
 * into the world, connects the network to a local server, and lets a test hold back the replies
 * through a flag, which keeps the line busy. What arrives is recorded before the wait for that
 * flag, so a request counts even while it is unanswered.
 */
#include "game/net/TAVSyncManager.h"

#include <gmock/gmock.h>

#include "game/data/player/TAVAttrID.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/social/TAVTeam.h"
#include "game/data/world/TAVMapPlayer.h"
#include "game/net/TAVNetwork.h"
#include "game/net/requests/LoginRequests.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Clock.h"
#include "tests/support/Arrivals.h"
#include "tests/support/LoopbackServer.h"
#include "tests/support/Patience.h"
#include "tests/support/WireBytes.h"

using testing::ElementsAre;

namespace {

/// A player in the world, and a server that answers when the test lets it.
class TAVSyncManagerThreadTest : public testing::Test {
protected:
    TAVSyncManagerThreadTest() {
        player->m_id = 7;
        CWorld::instance()->refreshWorld(1001, player, {4, 5}, nullptr, {}, {});
        // The same cell as in the world above, so that the manager starts with no step to tell.
        sync->setPlayerPos(4, 5);
        TAVNetwork::instance()->initSocket("127.0.0.1", server.port());
    }
    ~TAVSyncManagerThreadTest() override {
        CWorld::instance()->cleanWorld(false);
        engine::Clock::useSystemTime();
    }

    void serve(LoopbackServer::Connection& connection) {
        for (;;) {
            const std::string length = LoopbackServer::read(connection, 4);
            const std::string request = LoopbackServer::read(connection, static_cast<uint8_t>(length[3]));
            const size_t message = request.find("&d=") + 3;
            requests.add(request.substr(message, request.find('&', message) - message));
            // Gives up if the flag never comes, so that a failed test doesn't leave this thread
            // waiting.
            if (!comesTrue([this] { return answers.load(); })) return;
            LoopbackServer::write(connection, WireBytes().i32(6).i32(0).i16(0).string());
        }
    }

    TAVSyncManager* sync = TAVSyncManager::instance();
    engine::Ref<TAVPlayer> player = engine::adopt(new TAVPlayer);
    Arrivals requests;
    // Written by the test and read by the server's thread, hence atomic.
    std::atomic<bool> answers = true;
    // Declared last: it is built when all that serve uses is there, and goes before any of it
    // does.
    LoopbackServer server{[this](auto& connection) { serve(connection); }};
};

}  // namespace

TEST_F(TAVSyncManagerThreadTest, GoesOnWhenThePhonesClockIsSetBack) {
    sync->startSync();
    sync->setSyncInterval(0.02f);
    requests.wait(1);
    // One hour back. A manager that compared times of day would be silent for that hour; the
    // destructor puts the clock right again.
    engine::Clock::advanceMillis(-3'600'000);
    EXPECT_GE(requests.wait(4).size(), 4u);
}

TEST_F(TAVSyncManagerThreadTest, TellsNoCellThatThePlayerReachesWhileTheLineIsBusy) {
    // Must come before the request, or the reply could free the line too early.
    answers = false;
    LoginRequests::sendSync();
    sync->setSyncMove(true);
    player->set(TAVAttrID::GridX, 6);
    sync->updateAndSync(1);
    answers = true;
    EXPECT_TRUE(comesTrue([] { return TAVNetwork::instance()->isIdle(); }));
    // Cell 6 was passed over while the line was busy, and it isn't made up for later.
    sync->updateAndSync(1);
    EXPECT_TRUE(TAVNetwork::instance()->isIdle()) << "he stands still";
    player->set(TAVAttrID::GridX, 7);
    // The next step is sent at once, even with 0 as the argument, and names map 1001, column 7 and
    // the unchanged row 5.
    sync->updateAndSync(0);
    EXPECT_THAT(requests.wait(2), ElementsAre("13:0", "9:1001:7:5"));
}
