/*
 * Calls the helpers that the game uses for its requests and checks which messages reach a server,
 * and which server that is. TAVNetwork is one instance for the whole process, so each test first
 * points it at its own server. The servers have to answer, because the next request over a socket
 * waits for the reply to the one before. Requests are reduced to their message, as the rest
 * differs with the session.
 */
#include <gmock/gmock.h>

#include "game/battle/TAVBattle.h"
#include "game/data/battle/QVPlanDefend.h"
#include "game/data/config/TAVConfig.h"
#include "game/net/TAVMsgHelper.h"
#include "game/net/TAVNetwork.h"
#include "tests/support/Arrivals.h"
#include "tests/support/LoopbackServer.h"
#include "tests/support/WireBytes.h"

using testing::ElementsAre;

namespace {

/// The message of a request, without its sender, time and number.
std::string messageOf(const std::string& request) {
    // The request must contain \"&d=\". From \"&d=24:2:3&t=0&sn=1\" this takes 24:2:3. If no &
    // follows, the count becomes huge and substr stops at the end of the text.
    const size_t begin = request.find("&d=") + 3;
    return request.substr(begin, request.find('&', begin) - begin);
}

/// Has nothing to say to any of them.
void answerAll(LoopbackServer::Connection& connection, Arrivals& requests) {
    for (;;) {
        const std::string length = LoopbackServer::read(connection, 4);
        requests.add(messageOf(LoopbackServer::read(connection, static_cast<uint8_t>(length[3]))));
        // Six bytes follow the length: the number 0 and an empty count of messages.
        LoopbackServer::write(connection, WireBytes().i32(6).i32(0).i16(0).string());
    }
}

}  // namespace

TEST(TAVMsgHelperThreadTest, SendsOverTheSocketInTheGame) {
    Arrivals arrivals;
    LoopbackServer game([&](auto& connection) { answerAll(connection, arrivals); });
    TAVNetwork::instance()->initSocket("127.0.0.1", game.port());

    TAVMsgHelper::sendUseItem(501, 7);
    TAVMsgHelper::sendUsePetItem(12, 501, 7);
    // Nine calls make seven requests: this one and the rejected mail have none in the list below.
    TAVMsgHelper::sendPetRemoveSkill(1, 2);
    TAVMsgHelper::sendRejectMail(3);
    TAVMsgHelper::sendSellItem(3, 2, 50, 900);
    // Without a price and a time this is another message, 32:3:2, and not 44:1.
    TAVMsgHelper::sendSellItem(3, 2);
    TAVMsgHelper::sendBrowseMail(1, 0, 0, 0);
    TAVMsgHelper::sendWorldJump(1001, 4, 5);
    CBattlePlan plan;
    plan.setPlayerPlan(std::make_unique<QVPlanDefend>());
    TAVMsgHelper::sendBattlePlan(plan, 3);
    EXPECT_THAT(arrivals.wait(7), ElementsAre("8:4:7:501:0", "8:4:7:501:12", "44:1:3:900:2:50:0", "32:3:2",
                                              "43:6:0:0:1:0", "10:0:1001:4:5", "18:3:03:"));

    // The network outlives this test, but the server and the arrivals it writes to do not.
    TAVNetwork::instance()->disConnect();
}

TEST(TAVMsgHelperThreadTest, BeginsASessionWithoutWaitingForTheOldOne) {
    LoopbackServer silent([](auto& connection) {
        for (;;) LoopbackServer::read(connection, 1);
    });
    Arrivals arrivals;
    LoopbackServer game([&](auto& connection) { answerAll(connection, arrivals); });
    const auto start = std::chrono::steady_clock::now();
    size_t sessions = 0;
    for (const int oldPort : {silent.port(), 1}) {  // one says nothing, one isn't there
        TAVNetwork::instance()->initSocket("127.0.0.1", oldPort);
        TAVMsgHelper::sendRemoveRelation(1);
        TAVMsgHelper::sendRemoveRelation(2);
        // By now the first request is under way and the second is queued behind it. Neither may
        // turn up in the new session.
        std::this_thread::sleep_for(std::chrono::milliseconds(50));  // the first is on its way
        TAVNetwork::instance()->initSocket("127.0.0.1", game.port());
        TAVMsgHelper::sendRemoveRelation(3);
        // The arrivals add up over both turns of the loop, so the second waits for two. Each of
        // them has to be request 3.
        EXPECT_THAT(arrivals.wait(++sessions), testing::Each("24:2:3"));
    }
    EXPECT_LT(std::chrono::steady_clock::now() - start, std::chrono::seconds(5));
    TAVNetwork::instance()->disConnect();
}

TEST(TAVMsgHelperThreadTest, AsksForTheRegionsWhereTheyAreWhateverRegionWasChosen) {
    Arrivals arrivals;
    LoopbackServer login([&](auto& connection) {
        arrivals.add(messageOf(LoopbackServer::readHead(connection)));
        LoopbackServer::writePage(connection, WireBytes().i32(0).i16(0).string());
    });
    const std::string regionURL = std::exchange(TAVConfig::REGION_URL, login.url("/e/h"));
    // Nobody answers at this address, so both requests can arrive only if they go to REGION_URL.
    TAVNetwork::instance()->initHTTP("http://127.0.0.1:1/chosen");

    TAVMsgHelper::sendGetRegionInfo();
    TAVMsgHelper::sendDeletePlayer(7001);
    EXPECT_THAT(arrivals.wait(2), ElementsAre("1", "4:7001::-1"));

    // Other tests share this setting. The check above is an EXPECT, so this line is reached even
    // when it fails.
    TAVConfig::REGION_URL = regionURL;
}
