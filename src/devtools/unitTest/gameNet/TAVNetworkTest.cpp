/*
 * Sends the region request through a whole TAVNetwork over HTTP and waits; the outcome is to be
 * read in the log.
 */
#include "game/net/TAVNetwork.h"

#include <Poco/URI.h>
#include <UnitTest++/UnitTest++.h>

#include <chrono>
#include <thread>

#include "game/data/config/TAVConfig.h"
#include "game/net/msg/TAVMsgGetRegionInfo.h"
#include "platform/engine/base/Log.h"

using engine::log;

SUITE(TAVNetwork) {
    namespace {

    void setupNetwork(TAVNetwork& network) {
        constexpr int kGamePort = 9101;
        network.initHTTP(TAVConfig::REGION_URL);
        // The socket shares only the host with REGION_URL: getHost() leaves out the port and path,
        // and kGamePort is used instead.
        network.initSocket(Poco::URI(TAVConfig::REGION_URL).getHost(), kGamePort);
    }

    /// Sends the request in a new session. The answer takes effect in a later frame, as always.
    void sendRegionRequest(TAVNetwork::Mode mode) {
        TAVNetwork network;
        setupNetwork(network);
        network.sendMsg(TAVMsgGetRegionInfo(), mode);
        // network is a local, so it must stay in scope while the answer is on its way.
        std::this_thread::sleep_for(std::chrono::seconds(5));
        log("End of test");
    }

    // Runs only if a case calls it, since it is not a TEST.
    [[maybe_unused]] void _donTestSendMsgSocket() {
        sendRegionRequest(TAVNetwork::Socket);
    }

    }  // namespace

    TEST(Hello) {
        log("Hello TAVNetwork");
    }

    TEST(SendMsgHttp) {
        sendRegionRequest(TAVNetwork::Http);
    }
}
