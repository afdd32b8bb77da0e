/*
 * Builds requests and logs their text, without checks. The simple messages need only their
 * arguments, while TAVMsgBattlePlan takes a plan and a round from the running battle, so its case
 * first sets up a world and a battle.
 */
#include "game/net/TAVMsg.h"

#include <UnitTest++/UnitTest++.h>

#include "devtools/mock/TAVMock.h"
#include "devtools/mock/TAVMockBattle.h"
#include "game/battle/TAVBattle.h"
#include "game/battle/TAVBattleUtil.h"
#include "game/net/msg/TAVMsgBattlePlan.h"
#include "game/net/msg/TAVMsgGetRegionInfo.h"
#include "game/net/msg/TAVMsgLoginGame.h"
#include "game/net/msg/TAVMsgMission.h"
#include "platform/engine/base/Log.h"

using engine::log;

// Requests: the text for the server, and the text for the log.
SUITE(TAVMsg) {
    namespace {

    // The using-declaration makes buildMessage() public here, so that the case can call it without
    // a message object.
    struct MessageBuilder : TAVMsg {
        using TAVMsg::buildMessage;
    };

    void logMessage(const TAVMsg& msg) {
        log("msg=%s", msg.toMessage().c_str());
    }

    void logMessageAndInfo(const TAVMsg& msg) {
        logMessage(msg);
        log("info=%s", msg.toString().c_str());
    }

    }  // namespace

    TEST(Hello) {
        log("Hello TAVMsg");
    }

    TEST(buildMessage) {
        log("Hello TAVMsg");
        log("resut=%s", MessageBuilder::buildMessage({"arg1", "arg2", "arg3"}).c_str());
    }

    TEST(TAVMsgGetRegionInfo) {
        log("Hello TAVMsgGetRegionInfo");
        logMessage(TAVMsgGetRegionInfo());
    }

    TEST(TAVMsgLoginGame) {
        log("Hello TAVMsgLoginGame");
        logMessage(TAVMsgLoginGame(123456, 987654, "qaplay80796"));
    }

    TEST(TAVMsgMission) {
        log("TAVMsgMission");
        logMessageAndInfo(TAVMsgMission(TAVMsgMission::Accept, 1234));
    }

    TEST(TAVMsgBattlePlan) {
        log("TAVMsgBattlePlan");
        TAVMock::setupWorld();
        TAVMockBattle::create1Player1PetBattle();
        TAVBattle* battle = TAVBattle::instance();
        // The battle is one shared instance, so old choices are cleared before the automatic plan
        // is switched on. The message is built last, from the plan and round that the battle then
        // has.
        battle->clearPlan();
        TAVBattleUtil::setAutoPlan(true);
        logMessageAndInfo(TAVMsgBattlePlan(*battle->getPlan(), battle->getRound()));
    }
}
