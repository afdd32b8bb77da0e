/*
 * Checks how world, battle and login records read numbers at the edge of their range, and that
 * they stay in step with the bytes behind variable parts. Most cases build bytes with WireBytes
 * and look at a late field, which is right only if the fields before it took their exact length.
 * The login cases also check what toString() leaves out.
 */
#include <gtest/gtest.h>

#include "game/data/battle/TAVBattleReward.h"
#include "game/data/battle/TAVBattleSetting.h"
#include "game/data/login/TAVLoginGameInfo.h"
#include "game/data/login/TAVLoginInfo.h"
#include "game/data/login/TAVRegion.h"
#include "game/data/login/TAVServerInfo.h"
#include "game/data/world/TAVDailyTarget.h"
#include "game/data/world/TAVMapInfo.h"
#include "game/data/world/TAVMissionReward.h"
#include "tests/support/WireBytes.h"

TEST(TAVMapInfo, TakesAMapIdApart) {
    // The type is in the top 8 bits, the id begins at bit 16 and the template fills the low 16
    // bits, here 1, 42 and 5.
    const int64_t dungeon = int64_t{1} << 56 | int64_t{42} << 16 | 5;
    EXPECT_EQ(TAVMapInfo::getMapType(dungeon), 1);
    EXPECT_EQ(TAVMapInfo::getID(dungeon), 42);
    EXPECT_EQ(TAVMapInfo::getTemplateID(dungeon), 5);
    EXPECT_TRUE(TAVMapInfo::isDungeonMap(dungeon));
    EXPECT_FALSE(TAVMapInfo::isWorldMap(dungeon));

    // The top byte is 0xFF and has to be read with its sign, giving -1; without it the type would
    // be 255.
    const int64_t unknown = int64_t{-1} << 56;
    EXPECT_EQ(TAVMapInfo::getMapType(unknown), -1);
    EXPECT_FALSE(TAVMapInfo::isWorldMap(unknown) || TAVMapInfo::isDungeonMap(unknown) ||
                 TAVMapInfo::isGuildMap(unknown) || TAVMapInfo::isTerritoryMap(unknown));
}

TEST(TAVMapInfo, KnowsItsHiddenAndItsTerritorysNPCs) {
    const WireBytes head = WireBytes().i32(7).i8(2).i8(200).i16(2).i16(31).i16(32);
    TAVMapInfo plain, territory;
    // A zero in place of the battle data leaves guildBattleData null, and the question about
    // territory NPCs has to cope with that.
    WireBytes(head).i32(0).readInto(plain);
    EXPECT_EQ(plain.getPkType(), 200);
    EXPECT_TRUE(plain.isHiddenNPC(32));
    EXPECT_FALSE(plain.guildBattleData);
    EXPECT_FALSE(plain.isShowNPCInGTerritory(9001));

    WireBytes battle;
    // One NPC is counted and listed before the last number, so extraValue is right only if the
    // list was read to its end.
    battle.i32(1).i32(2).text("Oak").text("Elm").i32(10).i32(20).i16(1).i32(9001).i64(1234567890123);
    WireBytes(head).object(battle).readInto(territory);
    EXPECT_TRUE(territory.isShowNPCInGTerritory(9001));
    EXPECT_EQ(territory.guildBattleData->extraValue, 1234567890123);
}

TEST(TAVMissionReward, CountsItemsWithASign) {
    const WireBytes gains = WireBytes().i32(1).i32(2).i32(3);
    TAVMissionReward negative, one;
    // As a signed byte 0x90 is -112, so no item is read although bytes for one follow.
    WireBytes(gains).i8(0x90).i32(50030).i8(1).readInto(negative);
    EXPECT_TRUE(negative.itemList.empty());
    WireBytes(gains).i8(1).i32(50030).i8(0xFF).readInto(one);
    ASSERT_EQ(one.itemList.size(), 1u);
    EXPECT_EQ(one.itemList[0].count, -1);
}

TEST(TAVBattleReward, ReadsOnBehindItsItems) {
    TAVBattleReward reward;
    WireBytes bytes;
    bytes.i32(10).i32(0).i32(0).i8(1).i32(50030).i8(2).i32(5);
    // The ten pet values lie between fame and devote. One value too few would make devote 10
    // instead of 99.
    for (int pet = 1; pet <= 10; ++pet) bytes.i32(pet);
    bytes.i32(99).readInto(reward);
    EXPECT_EQ(reward.fame, 5);
    EXPECT_EQ(reward.petExp.back(), 10);
    EXPECT_EQ(reward.devote, 99);
}

TEST(TAVBattleSetting, IgnoresSlotsThatItHasNot) {
    TAVBattleSetting setting;
    WireBytes().i32(1).i32(2).i32(3).i32(4).readInto(setting);
    // The slots are 0 to 3, so 4 and -1 lie just outside and must change nothing.
    setting.setSkillID(4, 1001);
    setting.setSkillID(-1, 1001);
    setting.setSkillID(0, 9);
    EXPECT_EQ(setting.getSkillVector(), (std::vector<int32_t>{9, 2, 3, 4}));
}

TEST(TAVRegion, LeavesWhatTheWireDoesNotCarry) {
    TAVRegion region;
    WireBytes().text("a").text("R1").text("http://h").text("h:1").i8(0xC8).readInto(region);
    EXPECT_EQ(region.status, 200);
    // The bytes end with the status, so these two fields keep the values they had before reading.
    EXPECT_EQ(region.viewOrder, 255);
    EXPECT_FALSE(region.isEnable);
}

TEST(LoginRecords, KeepTheirSecretsOutOfTheLog) {
    TAVLoginInfo account;
    WireBytes().text("u1").text("s3cret").i32(77123).i8(1).text("z").text("c").readInto(account);
    EXPECT_EQ(account.userSession, 77123);
    // The session is checked as a field first, so its absence from the text can't come from a
    // failed read.
    EXPECT_EQ(account.toString().find("77123"), std::string::npos);
    EXPECT_EQ(account.toString().find("s3cret"), std::string::npos);

    TAVLoginGameInfo game;
    game.sessionId = 77123;
    EXPECT_EQ(game.toString().find("77123"), std::string::npos);
}
