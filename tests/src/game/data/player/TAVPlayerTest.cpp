/*
 * Checks how a player is filled from the server's bytes and how its values behave afterwards.
 * Character builds a byte record, with mission bytes and items as optional parts, and readInto
 * decodes it into a TAVPlayer that is then questioned through its getters. Other tests change a
 * player directly and look at limits, energy regained over time and references to pets and
 * missions. The installed bag and the energy settings in TAVGameCfg are shared state, so the order
 * of calls matters there.
 */
#include "game/data/player/TAVPlayer.h"

#include <gtest/gtest.h>

#include "engine/util/QVDataBlock.h"
#include "engine/util/QVTimeUtil.h"
#include "game/data/battle/TAVModelSkill.h"
#include "game/data/config/TAVGameCfg.h"
#include "game/data/guild/TAVMyGuildData.h"
#include "game/data/item/TAVBag.h"
#include "game/data/pet/TAVPet.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/player/TAVPlayerReward.h"
#include "game/data/world/TAVPlayerMission.h"
#include "tests/support/Character.h"

using engine::adopt;
using engine::Ref;

TEST(TAVPlayer, ReadsEveryFieldInItsPlace) {
    const WireBytes bytes = Character().bytes();
    EXPECT_EQ(bytes.size(), 325u + 4 + 3) << "what the server sends for a character who owns nothing";
    TAVPlayer player;
    bytes.readInto(player);
    EXPECT_EQ(player.m_name, "Rose");
    EXPECT_EQ(player.get(TAVAttrID::GridY), 127) << "cells end at 127";
    EXPECT_EQ(player.get(TAVAttrID::BaseResilience), 22);
    EXPECT_EQ(player.get(TAVAttrID::Hp), 400) << "never more than the maximum";
    EXPECT_EQ(player.getTeamID(), 77);
    EXPECT_EQ(player.m_icon.get(QVIcon::Sex), 1);
    EXPECT_EQ(player.m_autoSkillList, (std::vector<int32_t>{1, 2, 3, 4}));
    EXPECT_EQ(player.m_ladderRank, 321);
    EXPECT_EQ(player.getRealVipLevel(), 5) << "the temporary level has a minute left";
    EXPECT_EQ(player.getMainBattlePetID(), 7001);
    EXPECT_EQ(player.getMainBattlePet(), nullptr) << "a position may name a pet that isn't there";
    EXPECT_EQ(player.getUsedLP(), 0);
    EXPECT_EQ(player.getCheckInCount(), 14);
}

TEST(TAVPlayer, KeepsItsBagToItselfUntilItEntersTheGame) {
    TAVPlayer playing, offered;
    Character{{}, {itemBytes(20, 1), itemBytes(21, 2)}}.bytes().readInto(playing);
    // Installing makes this player's bag the one that TAVBag::instance() returns; decoding alone
    // leaves that shared bag as it was.
    playing.installBag();
    Character{{}, {itemBytes(25, 3)}}.bytes().readInto(offered);
    EXPECT_EQ(TAVBag::instance()->getItemCountFromBag(1), 1) << "another character was only looked at";
    EXPECT_EQ(offered.getBag()->getItemCountFromBag(3), 1);

    offered.installBag();
    EXPECT_EQ(TAVBag::instance()->getItemCountFromBag(1), 0);
    EXPECT_EQ(TAVBag::instance()->getItemCountFromBag(3), 1);
    EXPECT_EQ(offered.getBag(), TAVBag::instance());
}

TEST(TAVPlayer, KeepsEightThousandMissionsInBits) {
    TAVPlayer player;
    player.setMissionComplete(0, true);
    player.setMissionComplete(-1, true);
    EXPECT_TRUE(player.isMissionComplete(0));
    EXPECT_FALSE(player.isMissionComplete(7));
    EXPECT_TRUE(player.isMissionComplete(8000)) << "an unknown mission holds nobody up";

    // Bits count from the highest of each byte: 0x80 in byte 0 is mission 0, and 1 in byte 2 is
    // mission 2 * 8 + 7 = 23.
    Character{WireBytes().i8(0x80).i8(0).i8(1), {}}.bytes().readInto(player);
    EXPECT_EQ(player.toStringMissionBytes(), " completedMission=2");
    EXPECT_TRUE(player.isMissionComplete(23));
    Character().bytes().readInto(player);
    EXPECT_EQ(player.toStringMissionBytes(), " completedMission=0") << "none sent, none complete";
    player.setMissionBytes(nullptr, -5);
}

TEST(TAVPlayer, KeepsEachAttributeWithinItsLimits) {
    struct Case {
        int32_t id, start, change, result;
    };
    // Results are clamped rather than wrapped: 300 - 1000 gives 0, and INT32_MAX + 5 stays at
    // INT32_MAX. ExpMax ignores the change and stays at 70.
    const Case cases[] = {
        {TAVAttrID::Money1, 300, -1000, 0},
        {TAVAttrID::Money1, INT32_MAX, 5, INT32_MAX},
        {TAVAttrID::Energy, 5, 1000, TAVGameCfg::MAX_ENERGY},
        {TAVAttrID::Level, 10, 500, TAVGameCfg::MAX_PLAYER_LEVEL},
        {TAVAttrID::Hp, 900, 0, 400},
        {TAVAttrID::ExpMax, 70, 5, 70},
        {TAVAttrID::Fame, -5, 0, 0},
        {TAVAttrID::WikiCount, 3, 0, 3},
    };
    for (const Case& each : cases) {
        SCOPED_TRACE(each.id);
        TAVPlayer player;
        player.m_baseHpMax = 400;
        player.set(each.id, each.start);
        player.add(each.id, each.change);
        EXPECT_EQ(player.get(each.id), each.result);
    }
    TAVPlayer player;
    EXPECT_FALSE(player.set(9, 1));
    // For this id the value is a mission number, so the call marks mission 12 as complete.
    player.set(TAVAttrID::CompleteMission, 12);
    EXPECT_TRUE(player.isMissionComplete(12));
    player.set(TAVAttrID::WikiCount, 3);
    EXPECT_EQ(player.getGetRewardWikiCount(), 0);
    EXPECT_EQ(player.getLoginRewardDay(), 0);
}

TEST(TAVPlayer, RegainsEnergyWithTime) {
    // Both settings are global, so the old values are kept here and put back at the end for the
    // tests that follow.
    const int32_t interval = std::exchange(TAVGameCfg::ENERGY_UPDATE_INTERVAL, 600'000);
    const int32_t most = std::exchange(TAVGameCfg::MAX_ENERGY, 10);
    TAVPlayer player;
    player.m_energy = 5;
    player.m_energyBaseTime = QVTimeUtil::currentTimeMillis() - 1'500'000;
    // 1,500,000 ms hold two whole intervals of 600,000, so 5 + 2 = 7; the third is half over, with
    // 300,000 ms to go.
    EXPECT_EQ(player.getRealEnergy(), 7);
    EXPECT_NEAR(static_cast<double>(player.getEnergyUpdateRemainTime()), 300'000, 2'000);

    player.m_energyBaseTime = QVTimeUtil::currentTimeMillis() + 1'500'000;
    EXPECT_EQ(player.getRealEnergy(), 5) << "a clock that was set back takes nothing away";

    Character absurd;
    // Extreme spans must not overflow when they are set against the clock: the largest fills
    // energy to the cap of 10, the smallest adds nothing to the 5 in the record.
    absurd.sinceEnergy = INT64_MAX;
    absurd.bytes().readInto(player);
    EXPECT_EQ(player.getRealEnergy(), 10);
    absurd.sinceEnergy = INT64_MIN;
    absurd.bytes().readInto(player);
    EXPECT_EQ(player.getRealEnergy(), 5);
    EXPECT_GT(player.getEnergyUpdateRemainTime(), 0);

    // With an interval of 0 there is nothing to divide by, so the stored energy is returned and no
    // waiting time is left.
    TAVGameCfg::ENERGY_UPDATE_INTERVAL = 0;
    EXPECT_EQ(player.getRealEnergy(), 5);
    EXPECT_EQ(player.getEnergyUpdateRemainTime(), 0);
    TAVGameCfg::ENERGY_UPDATE_INTERVAL = interval;
    TAVGameCfg::MAX_ENERGY = most;
}

TEST(TAVPlayer, KeepsWhatItIsGivenEvenWhenThatIsItsOwn) {
    // The test's own reference is the only one at first; the inner block ends the player's life so
    // that the counts at the end show whether it gave back everything it took.
    const auto pet = adopt(new TAVPet);
    pet->m_id = 7;
    const auto mission = adopt(new TAVPlayerMission);
    mission->setMissionID(9);
    {
        TAVPlayer player;
        player.addPet(pet);
        player.addMission(mission);
        player.addMission(mission);
        EXPECT_EQ(player.getMissionCount(), 1);

        std::vector<Ref<TAVPet>> pets;
        player.getPetList(pets);
        player.setPetHash(pets);
        // The argument is the player's own list, so emptying the member before copying would lose
        // the missions.
        player.setPlayerMissions(player.m_playerMissionList);
        EXPECT_EQ(player.getPet(7), pet);
        EXPECT_EQ(player.getMission(9), mission);

        player.setBattlePet(10, 7);
        EXPECT_EQ(player.getBattlePetPos(7), -1);
        player.setMainBattlePet(7);
        EXPECT_EQ(player.getBattlePetPos(7), 0);
        player.setBattlePet(TAVPlayer::MainBattlePosition, 7);
        EXPECT_EQ(player.getMainBattlePet(), pet);
        player.removePet(7);
        player.removePet(8);
        EXPECT_EQ(player.getMainBattlePet(), nullptr);
    }
    EXPECT_EQ(pet->referenceCount(), 1);
    EXPECT_EQ(mission->referenceCount(), 1);
}
