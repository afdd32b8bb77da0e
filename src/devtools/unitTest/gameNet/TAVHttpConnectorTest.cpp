/*
 * Sends a wrapped region request to REGION_URL through a TAVHttpConnector and leaves the outcome
 * to the listener; nothing is checked.
 */
#include "game/net/TAVHttpConnector.h"

#include <UnitTest++/UnitTest++.h>

#include <chrono>
#include <thread>

#include "game/data/config/TAVConfig.h"
#include "game/net/TAVNetwork.h"
#include "game/net/TAVSimpleConnectListener.h"
#include "game/net/msg/TAVMsgGetRegionInfo.h"
#include "platform/engine/base/Log.h"

using engine::log;

SUITE(TAVHttpConnector) {
    TEST(Hello) {
        log("Hello TAVHttpConnector");
    }

    TEST(Send) {
        log("Testing Send");
        // Declared before the connector, so that it is destroyed later and outlives the pointer
        // given to setListener().
        TAVSimpleConnectListener listener;
        TAVHttpConnector connector;
        connector.setListener(&listener);
        connector.config(TAVHttpConnector::URL, TAVConfig::REGION_URL);
        connector.send(TAVNetwork::instance()->wrapReqMessage(TAVMsgGetRegionInfo()), true);
        std::this_thread::sleep_for(std::chrono::seconds(1));
        connector.disconnect();
    }
}
