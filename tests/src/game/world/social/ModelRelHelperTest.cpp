/*
 * Asks the rules of ModelRelHelper who may invite, join, manage or challenge whom, and ReqDataMgr
 * which requests can be accepted. The one who acts is passed before the other player. The answers
 * rest on what the fixture sets up: the team id in each player, the teams in TeamManager and the
 * map in CWorld.
 */
#include "game/world/social/ModelRelHelper.h"

#include <gtest/gtest.h>

#include "game/data/TAVAction.h"
#include "game/data/TAVActionType.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/social/TAVReqData.h"
#include "game/data/world/TAVMapInfo.h"
#include "game/world/CWorld.h"
#include "game/world/ReqDataMgr.h"
#include "game/world/TeamManager.h"
#include "tests/support/TeamOf.h"

namespace {

using Rules = ModelRelHelper;

/// Players 1 to 7: five in one team behind the first, one who leads a team of his own, and one without.
class Relations : public testing::Test {
protected:
    Relations() {
        constexpr int32_t kFull = 1, kSmall = 2, kNone = -1;
        // The team lists and the m_teamID of the players have to agree. Players 3 to 5 exist only
        // as ids in the list, which is enough to make the team full.
        TeamManager::instance()->addTeam(teamOf(kFull, {1, 2, 3, 4, 5}));
        TeamManager::instance()->addTeam(teamOf(kSmall, {6}));
        for (TAVPlayer* player : {&leader, &follower}) player->m_teamID = kFull;
        small.m_teamID = kSmall;
        alone.m_teamID = kNone;
        leader.m_id = 1;
        follower.m_id = 2;
        small.m_id = 6;
        alone.m_id = 7;
        CWorld::instance()->setTAVMapInfo(map);
    }
    // Both singletons outlive the fixture, and the next test has to start without these teams and
    // this map.
    ~Relations() override {
        TeamManager::instance()->cleanup();
        CWorld::instance()->setTAVMapInfo(nullptr);
    }

    // Gives the type of the action that would accept the request, or -1 when none is made. The
    // caller owns the action, and the 9 handed in has to come back as its first parameter.
    static int acceptance(int8_t type, const TAVModel* me, const TAVModel* other) {
        constexpr int kRefused = -1;
        const std::unique_ptr<TAVAction> action(ReqDataMgr::createAcceptAction(9, type, me, other));
        EXPECT_TRUE(!action || action->intParams[0] == 9);
        return action ? action->type : kRefused;
    }

    const engine::Ref<TAVMapInfo> map = engine::adopt(new TAVMapInfo);
    TAVPlayer leader, follower, small, alone;
};

}  // namespace

TEST_F(Relations, DecideWhoMayAskWhat) {
    EXPECT_TRUE(Rules::canInviteTeam(&small, &alone));
    EXPECT_TRUE(Rules::canInviteTeam(&alone, &alone)) << "they make a new team";
    EXPECT_FALSE(Rules::canInviteTeam(&leader, &alone)) << "five are enough";
    EXPECT_FALSE(Rules::canInviteTeam(&alone, &small)) << "he is in a team already";
    EXPECT_TRUE(Rules::canJoinTeam(&alone, &small));
    // Two reasons at once: small has a team already, and the leader's has five.
    EXPECT_FALSE(Rules::canJoinTeam(&small, &leader));
    EXPECT_TRUE(Rules::canOperationalMember(&leader, &follower));
    EXPECT_FALSE(Rules::canOperationalMember(&follower, &leader));
    EXPECT_FALSE(Rules::canOperationalMember(&small, &follower));

    EXPECT_FALSE(Rules::canRequestPK(&alone, &small)) << "not on this map";
    // The map is looked at anew for each question, so the same pair is allowed after this line.
    map->pkType = 2;
    EXPECT_TRUE(Rules::canRequestPK(&alone, &small));
    EXPECT_FALSE(Rules::canRequestPK(&alone, &follower)) << "his leader decides";
    EXPECT_FALSE(Rules::canRequestPK(&follower, &alone));
}

TEST_F(Relations, DecideWhatCanBeAccepted) {
    map->pkType = 1;
    EXPECT_EQ(acceptance(TAVReqData::PK, &alone, &small), TAVActionType::AcceptPk);
    EXPECT_EQ(acceptance(TAVReqData::PK, nullptr, &small), -1);
    // This needs neither player, but the same request is refused below to one who has a team.
    EXPECT_EQ(acceptance(TAVReqData::InviteToTeam, nullptr, nullptr), TAVActionType::AcceptInvite);
    EXPECT_EQ(acceptance(TAVReqData::InviteToTeam, &leader, &alone), -1);
    EXPECT_EQ(acceptance(TAVReqData::JoinTeam, &alone, &leader), TAVActionType::AcceptJoin);
    EXPECT_EQ(acceptance(TAVReqData::Guild, nullptr, nullptr), -1);
}
