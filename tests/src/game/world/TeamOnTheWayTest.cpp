/*
 * Follows a member of a team through what its leader does: an invitation, two changes of map, and
 * a fight in which the leader changes his pet. The leader is a visitor who sends raw requests, and
 * the client follows. After each request the test waits until its effect can be seen, as the next
 * one builds on it.
 */
#include "game/battle/TAVBattle.h"
#include "game/data/social/TAVReqData.h"
#include "game/data/world/TAVMapInfo.h"
#include "game/view/battle/TAVBattleScene.h"
#include "game/world/CNPC.h"
#include "game/world/CPlayer.h"
#include "game/world/CWorld.h"
#include "game/world/FindPathMgr.h"
#include "game/world/ReqDataMgr.h"
#include "services/Player.h"
#include "tests/services/Visitor.h"
#include "tests/support/InTheGame.h"

using TeamOnTheWay = InTheGame;

namespace {

constexpr int32_t kVillage = 1001, kForest = 1006, kTown = 1009;
constexpr int32_t kItsMayor = 301;
constexpr int32_t kMushroom = 261, kItsGroup = 61;
constexpr int kPlaceOfLeadersPet = 14;

/// With a second pet that can take the place of the first.
void withTwoPets(services::Player& player) {
    player.map = kForest;
    // The second pet is a copy of the first. Pet 2 is set to fight, which leaves the one seen as 3
    // at the end to take its place.
    player.pets.push_back(player.pets.front());
    player.battlePets[0] = 2;
}

int32_t mapID() {
    // A full map ID can carry more than the template, so it is reduced before it is compared with
    // 1001 or 1006.
    return TAVMapInfo::getTemplateID(CWorld::instance()->getMapID());
}

int32_t idAt(int place) {
    const CBattleModel* fighter = TAVBattle::instance()->getModel(place);
    // An empty place gives 0, so it can be polled while the fighters change.
    return fighter ? fighter->getID() : 0;
}

}  // namespace

TEST_F(TeamOnTheWay, SeesAndFightsWhatItsLeaderMeets) {
    enter([](services::Player& player) { player.map = kForest; });
    servers().settle("栗子", withTwoPets);
    Visitor leader(servers(), "栗子");
    CPlayer* player = CWorld::instance()->getMyPlayer();

    leader.ask("22:2:" + std::to_string(CWorld::instance()->getMyModelID()));
    Screen::waitUntil([] { return ReqDataMgr::instance()->getReqCount() == 1; }, "the invitation");
    // Started before the invitation is accepted, so that joining the team has a path to end.
    FindPathMgr::instance()->startFindPath(kTown, {kItsMayor});
    ReqDataMgr::instance()->handleReqData(ReqDataMgr::instance()->getReqList().front());
    Screen::waitUntil([&] { return player->isTeamMember(); }, "the team");
    EXPECT_FALSE(FindPathMgr::instance()->isFindPath()) << "he would walk off by himself on the next map";

    leader.ask("10:0:1001:20:24");
    Screen::waitUntil([] { return mapID() == kVillage; }, "the village");
    // The request named map 1001 and cell 20, 24, and the member has to arrive on the very cell of
    // the leader.
    EXPECT_EQ(player->getGridPosition(), engine::Point(20, 24));
    leader.ask("10:0:1006:21:44");
    Screen::waitUntil([] { return mapID() == kForest; }, "the forest");

    // The fight is asked for by the index of the NPC on this map, which is not his id 261.
    const int index = CWorld::instance()->getNPCList(kMushroom).front()->getNPCIndex();
    leader.ask("17:0:" + std::to_string(kItsGroup) + ":" + std::to_string(index));
    // The scene alone is not enough: the button shows that the player can choose his action.
    Screen::waitUntil([] { return runningScene<TAVBattleScene>() && Screen::shows("确定"); }, "the fight");
    EXPECT_EQ(TAVBattle::instance()->getMyselfPos(), 13);
    EXPECT_EQ(idAt(kPlaceOfLeadersPet), 2);

    leader.ask("18:0:0700000003:");
    Screen::press("确定");
    Screen::press("确定");
    // The exchange is seen only after the leader's request and the player's own choices are in, so
    // it is waited for last.
    Screen::waitUntil([] { return idAt(kPlaceOfLeadersPet) == 3; }, "the other pet");
}
