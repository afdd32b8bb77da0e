/*
 * Sells one offer through PayMgr and looks at what reaches the platform: one charge in the
 * analytics and one order on the Java side. The offer has to be set before doPay(), which takes
 * the order's number and the offer's id and gives up the offer once the ids match. A second test
 * checks how TalkingdataMgr names the steps of tutorials.
 */
#include "game/world/trade/PayMgr.h"

#include <gmock/gmock.h>

#include "game/data/phone/TalkingdataMgr.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/social/TAVTeam.h"
#include "game/data/world/TAVMapPlayer.h"
#include "game/world/CWorld.h"
#include "platform/engine/phone/JavaSide.h"
#include "platform/engine/testing/TestDriver.h"

using engine::TestDriver;
using testing::AllOf;
using testing::HasSubstr;
using testing::Not;

TEST(PayMgr, HandsTheOrderToThePlatformOnce) {
    TestDriver::start(480, 800, engine::Window::Kind::NoGl);
    ASSERT_TRUE(engine::JavaSide::start());
    engine::JavaSide::forgetCalls();
    const auto player = engine::adopt(new TAVPlayer);
    player->m_id = 10001;
    player->m_name = "Rose";
    CWorld::instance()->refreshWorld(1, player, {}, nullptr, {}, {});
    PayMgr pay;
    {
        // The block drops the test's own reference, so PayMgr has to hold one for the later
        // doPay().
        const auto offer = engine::adopt(new TAVPayInfo);
        offer->id = 7;
        offer->price = 6;
        offer->diamond = 60;
        pay.setPayInfo(offer);
    }  // the shop that showed it is closed
    pay.doPay(123, 8);
    EXPECT_TRUE(pay.getPayInfo()) << "an answer for another offer changes nothing";
    pay.doPay(123, 7);
    EXPECT_FALSE(pay.getPayInfo());
    // The same order again finds no offer, so both lists below have one entry.
    pay.doPay(123, 7);

    const auto charges = TestDriver::analyticsCalls();
    ASSERT_EQ(charges.size(), 1u);
    EXPECT_THAT(charges[0], HasSubstr("(123, PAY_7, 6, CNY, 60, "));
    const auto orders = engine::JavaSide::calls();
    ASSERT_EQ(orders.size(), 1u);
    EXPECT_THAT(orders[0], AllOf(HasSubstr(R"("itemName":"60钻石")"), HasSubstr(R"("guildName":"无")"),
                                 HasSubstr(R"("orderID":"123")"), Not(HasSubstr("regionName"))));
    CWorld::instance()->cleanWorld(false);
}

TEST(TalkingdataMgr, NamesTheTutorialsItKnows) {
    const TalkingdataMgr manager;
    using Parameters = std::map<std::string, std::string>;
    // 8 has a name of its own; 2 has none and gets the general word with its number.
    EXPECT_EQ(manager.getTutorialsStep(8, 2), (Parameters{{"宠物布阵", "第2步"}}));
    EXPECT_EQ(manager.getTutorialsStep(2, 1), (Parameters{{"教程2", "第1步"}}));
}
