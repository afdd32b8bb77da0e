/*
 * Feeds hand-built server bytes through TAVControlDecoder and checks what the decoded controls do.
 * The helper wraps one control into a reply, executes it and empties the action queue, so an
 * expectation sees the actions of that reply alone; lasting effects are read from the singletons
 * CLoginContext, CWorld and QVTimeUtil. The login test is one long sequence in which later steps
 * rely on the state that earlier replies left behind, so its order matters. The decoder test
 * executes nothing and looks at which controls survive unknown, broken or cut-off input.
 */
#include <gmock/gmock.h>

#include "engine/util/QVTimeUtil.h"
#include "game/answers/TAVControlDecoder.h"
#include "game/answers/response/TAVResponseCreatePlayer.h"
#include "game/answers/response/TAVResponseLoginGame.h"
#include "game/answers/response/TAVResponseRegionLogin.h"
#include "game/data/TAVAction.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/data/login/TAVRegion.h"
#include "game/net/TAVSyncManager.h"
#include "game/net/login/CLoginContext.h"
#include "game/world/CWorld.h"
#include "platform/engine/testing/LogCapture.h"
#include "tests/support/WireBytes.h"

using testing::ElementsAre;

namespace {

/// Everything that a reply with this one control does.
std::vector<int> actionsOf(const WireBytes& control) {
    TAVControlDecoder::ControlList controls;
    // A reply is a 16-bit number of controls, then the controls, each behind its own length.
    const WireBytes reply = WireBytes().i16(1).object(control);
    TAVControlDecoder::decode(reply.data(), static_cast<int32_t>(reply.size()), controls);
    for (const auto& each : controls) each->execute();
    std::vector<int> types;
    // Whoever takes an action out of the queue owns it, hence the delete. The queue has to be
    // emptied, or leftovers would be counted for the next reply.
    while (TAVAction* action = TAVActionManager::instance()->getFirstAction()) {
        types.push_back(action->type);
        delete action;
    }
    return types;
}

const WireBytes kLogin = WireBytes().text("u1").text("key").i32(77).i8(1).text("zone").text("");
const WireBytes kServer = WireBytes().i8(1).text("S1").text("").text("127.0.0.1:9101");
const WireBytes kCharacter = WireBytes().i32(7001).text("Rose");

}  // namespace

TEST(LoginResponses, LeadFromTheRegionsIntoTheGame) {
    CLoginContext* context = CLoginContext::instance();
    const WireBytes region = WireBytes().text("a").text("R1").text("http://h").text("h:1").i8(0);
    // The second region is an object of length zero, and it still takes its place: two were
    // announced, and the list has two entries.
    EXPECT_THAT(actionsOf(WireBytes().i16(1).i16(2).object(region).i32(0)),
                ElementsAre(TAVActionType::RegionsReceived));
    EXPECT_EQ(context->getRegionList().size(), 2u);
    EXPECT_EQ(context->getRegionList()[0]->name, "R1");

    EXPECT_THAT(actionsOf(WireBytes().i16(2).i16(-1).text("no")),
                ElementsAre(TAVActionType::RegionLoginFailed));
    EXPECT_EQ(context->getLoginSessionID(), -1);
    EXPECT_THAT(actionsOf(WireBytes().i16(2).i16(0).object(kLogin).list({kServer}).list({kCharacter})),
                ElementsAre(TAVActionType::RegionLoginDone));
    EXPECT_EQ(context->getLoginSessionID(), 77);
    EXPECT_EQ(context->getDefaultServer()->socketURL, "127.0.0.1:9101");
    EXPECT_EQ(context->getPlayerAtIndex(0)->m_name, "Rose");

    // The code reports success, but the character has length zero, so there is nothing to add and
    // no action is raised.
    EXPECT_TRUE(actionsOf(WireBytes().i16(3).i16(0).text("").i32(0)).empty());
    const WireBytes created = WireBytes().i32(7002).text("Lily");
    // The same character arrives twice. 7001 and 7002 make two after the first answer, and there
    // must still be two after the second, so a repeated id may not add another entry.
    for (const char* answer : {"first", "again, as that one was lost"}) {
        EXPECT_THAT(actionsOf(WireBytes().i16(3).i16(0).text("").object(created)),
                    ElementsAre(TAVActionType::CharacterCreated));
        EXPECT_EQ(context->getPlayerList().size(), 2u) << answer;
    }
    // The reply carries no id, so the context must be told beforehand who is to go. Code -5 still
    // counts as a deletion here: the list shrinks from two to one.
    context->setDeletePlayer(7001);
    EXPECT_THAT(actionsOf(WireBytes().i16(6).i16(-5)), ElementsAre(TAVActionType::CharacterDeleted));
    EXPECT_EQ(context->getPlayerList().size(), 1u);

    const engine::LogCapture log;
    constexpr int64_t kServerTime = 1'700'000'000'000;
    const WireBytes entry = WireBytes().i32(55501).i8(1).i8(0);
    const auto clockAfter = [](const WireBytes& info) {
        actionsOf(WireBytes().i16(4).i16(0).text("").object(info));
        return static_cast<double>(QVTimeUtil::getServerTime());
    };
    EXPECT_NEAR(clockAfter(WireBytes(entry).i64(kServerTime)), kServerTime, 10'000);
    actionsOf(WireBytes().i16(4).i16(0).text(""));
    EXPECT_NEAR(static_cast<double>(QVTimeUtil::getServerTime()), kServerTime, 10'000) << "nothing is said";
    // Without the time at its end, the info sets the clock to about zero, whereas a reply without
    // any info, as above, leaves the clock alone.
    EXPECT_NEAR(clockAfter(entry), 0, 10'000);
    // The shift is static and would otherwise follow into the tests that run later in this
    // process.
    QVTimeUtil::TIME_SHIFT = 0;
    EXPECT_EQ(CWorld::instance()->getSessionID(), 55501);
    EXPECT_TRUE(CWorld::instance()->getHasCheckInReward());
    EXPECT_FALSE(log.has("55501")) << "whoever knows it can act as the player";
    actionsOf(WireBytes().i16(4).i16(-1).text("full"));
    EXPECT_EQ(CWorld::instance()->getSessionID(), 55501);
    TAVSyncManager::instance()->stopSync();

    actionsOf(WireBytes().i16(17).i16(-1).text("").i32(4242));
    EXPECT_EQ(CWorld::instance()->getLastTimeStamp(), 0) << "the session notes it when the reply arrives";
}

TEST(TAVControlDecoder, GoesOnBehindWhatItDoesNotKnowAndStopsAtWhatIsBroken) {
    const auto decode = [](const WireBytes& reply) {
        TAVControlDecoder::ControlList controls;
        TAVControlDecoder::decode(reply.data(), static_cast<int32_t>(reply.size()), controls);
        std::vector<int> types;
        for (const auto& control : controls) types.push_back(control->type);
        return types;
    };
    const WireBytes sync = WireBytes().i16(17).i16(0).text("").i32(1);
    const WireBytes unknown = WireBytes().i16(99).i16(0);
    const WireBytes idAlone = WireBytes().i16(17);
    // Of the four controls, 99 is unknown and the third ends after its id. Both are dropped, but
    // their lengths tell where the next one begins, so the last sync is still found.
    EXPECT_THAT(decode(WireBytes().i16(4).object(sync).object(unknown).object(idAlone).object(sync)),
                ElementsAre(17, 17));
    // A length beyond the end of the reply gives no place to go on from, so decoding ends there,
    // although a good sync follows. The huge count does no harm either.
    EXPECT_THAT(decode(WireBytes().i16(32767).object(sync).i32(2'000'000'000).add(sync)), ElementsAre(17));
    // A negative length would lead backwards, so it ends decoding just as one that is too long.
    EXPECT_THAT(decode(WireBytes().i16(3).object(sync).i32(-8).object(sync)), ElementsAre(17));
    EXPECT_TRUE(decode(WireBytes().i16(-1).object(sync)).empty());
    EXPECT_TRUE(decode(WireBytes()).empty());
}
