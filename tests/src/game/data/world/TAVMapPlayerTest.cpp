/*
 * Feeds hand-built byte records and pushed changes to a player on the map and checks what it then
 * holds. WireBytes writes the fields one after another without names, so the order and widths of
 * the calls below are the format that the readers expect. The other tests cover the reference to
 * the pet, changes to single attributes and the expiry of a helper.
 */
#include "game/data/world/TAVMapPlayer.h"

#include <gtest/gtest.h>

#include "engine/util/QVTimeUtil.h"
#include "game/data/battle/TAVHelper.h"
#include "game/data/guild/TAVMyGuildData.h"
#include "game/data/pet/TAVPet.h"
#include "game/data/player/TAVAlter.h"
#include "game/data/player/TAVAttrID.h"
#include "platform/engine/testing/LogCapture.h"
#include "tests/support/WireBytes.h"

using engine::adopt;

TEST(TAVMapPlayer, ReadsWhoStandsWhere) {
    // The level travels as the byte 200 and has to come back as 200, so it is read without a sign.
    const WireBytes helper =
        WireBytes().i32(31).i32(32).text("Guard").i8(1).i32(33).i8(200).i32(34).i32(35).text("info").i64(36);
    const WireBytes guild = WireBytes().i32(41).text("Lions").i8(2);
    const WireBytes bytes = WireBytes()
                                .i32(7)
                                .text("Rose")
                                .i8(3)
                                .i16(60)
                                .i8(1)
                                .i64(1LL << 40)
                                .i8(12)
                                .i8(200)
                                .i32(0)
                                .i8(2)
                                .i32(9)
                                .list({helper})
                                .object({})
                                .object(guild);
    TAVMapPlayer player;
    bytes.readInto(player);
    EXPECT_EQ(player.m_id, 7);
    EXPECT_EQ(player.m_name, "Rose");
    EXPECT_EQ(player.get(TAVAttrID::Job), 3);
    EXPECT_EQ(player.get(TAVAttrID::Level), 60);
    EXPECT_EQ(player.get(TAVAttrID::Sex), 1);
    EXPECT_EQ(player.getMap(), 1LL << 40);
    EXPECT_EQ(player.get(TAVAttrID::GridX), 12);
    // 200 is more than a signed byte holds. The reader caps it at 127, where a plain cast would
    // give -56.
    EXPECT_EQ(player.get(TAVAttrID::GridY), 127) << "as far as maps go";
    EXPECT_EQ(player.get(TAVAttrID::Mode), 2);
    EXPECT_EQ(player.getTeamID(), 9);
    ASSERT_TRUE(player.getHelper(31));
    EXPECT_EQ(player.getHelper(31)->m_level, 200);
    EXPECT_EQ(player.getHelper(31)->m_expireTime, 36);
    // The empty object in the record means that there is no pet.
    EXPECT_EQ(player.getMainBattlePet(), nullptr);
    ASSERT_TRUE(player.m_myGuildData);
    EXPECT_EQ(player.m_myGuildData->title, 2);

    bytes.readInto(player);
    EXPECT_EQ(player.m_helperList.size(), 1u) << "read again, the list is replaced";
}

TEST(TAVMapPlayer, KeepsThePetThatFollows) {
    TAVMapPlayer player;
    player.setMainBattlePet(adopt(new TAVPet));
    // Setting the pet that is already held must neither free it nor count it twice, so the one
    // reference taken over by adopt is still the only one.
    player.setMainBattlePet(player.getMainBattlePet());
    EXPECT_EQ(player.getMainBattlePet()->referenceCount(), 1);
    player.setMainBattlePet(nullptr);
    EXPECT_EQ(player.getMainBattlePet(), nullptr);
}

TEST(TAVBasePlayer, ChangesWhatTheServerPushes) {
    TAVMapPlayer player;
    const engine::LogCapture log;
    // One odd entry doesn't stop the rest: 300 is capped to 127, the null is logged, kind 3 leaves
    // the level at -5, and the mode after them still changes.
    player.handleAlterList({
        adopt(new TAVAlter(TAVAlter::Set, TAVAttrID::GridX, 300)),
        adopt(new TAVAlter(TAVAlter::Set, TAVAttrID::Level, -5)),
        nullptr,
        adopt(new TAVAlter(3, TAVAttrID::Level, 8)),
        adopt(new TAVAlter(TAVAlter::Set, TAVAttrID::Mode, 4)),
    });
    EXPECT_EQ(player.m_gx, 127);
    EXPECT_EQ(player.m_level, -5);
    EXPECT_EQ(player.m_mode, 4);
    EXPECT_TRUE(log.has("handleAlter: alter is NULL"));
    EXPECT_FALSE(player.set(TAVAttrID::Money1, 5));
}

TEST(TAVHelper, LeavesWhenItsTimeIsOver) {
    TAVHelper helper;
    EXPECT_FALSE(helper.isExpire()) << "0 is for ever";
    helper.m_expireTime = QVTimeUtil::currentTimeMillis() - 1;
    EXPECT_TRUE(helper.isExpire());
    helper.m_expireTime += 60000;
    EXPECT_FALSE(helper.isExpire());
}
