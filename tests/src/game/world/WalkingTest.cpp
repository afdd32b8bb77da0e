/*
 * Leads the own player over the maps, by taps on the screen and by FindPathMgr, and checks where
 * he ends. A tap is given as a cell, which becomes a place in the world and then, through the
 * camera, one on the screen. Most walks are waited for by their result, as their length differs; a
 * fixed number of frames is used where something has to settle or where nothing may happen.
 */
#include "engine/graphics/QVCamera.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/world/TAVMapInfo.h"
#include "game/data/world/TAVMapPlayer.h"
#include "game/net/requests/TravelRequests.h"
#include "game/view/tutorial/TutorialMgr.h"
#include "game/world/CNPC.h"
#include "game/world/CPlayer.h"
#include "game/world/CWorld.h"
#include "game/world/FindPathMgr.h"
#include "services/Player.h"
#include "tests/services/Visitor.h"
#include "tests/support/InTheGame.h"

namespace {

constexpr int kVillage = 1001;
constexpr int kForest = 1006;

/// The own player, led by touches over the packed maps.
class Walking : public InTheGame {
protected:
    static std::pair<int, int> cell() {
        CPlayer* player = CWorld::instance()->getMyPlayer();
        return {player->get(TAVAttrID::GridX), player->get(TAVAttrID::GridY)};
    }
    static engine::Point onScreen(int gx, int gy) {
        float x = CModel::gridXToPixelX(gx);
        float y = CModel::gridYToPixelY(gy);
        // Overwrites x and y with the place on the screen.
        QVCamera::instance()->worldToGL(x, y);
        return {x, y};
    }
    static void tapCell(int gx, int gy) {
        waitForServers();
        // Worked out only after the wait, as the camera may have moved meanwhile and the tap would
        // hit another cell.
        const engine::Point place = onScreen(gx, gy);
        engine::TestDriver::tap(place.x, place.y);
    }
    static void waitForMap(int mapID) {
        Screen::waitUntil([&] { return TAVMapInfo::getTemplateID(CWorld::instance()->getMapID()) == mapID; },
                          std::to_string(mapID));
        // The map ID changes before everything has come to rest, so a second's worth of frames
        // follows before anybody taps.
        engine::TestDriver::frames(60);
    }
    static float nameOver(CModel* model) { return model->getInfoNode()->y(); }
    static auto at(int gx, int gy) {
        // Captures by value, as the function is called long after at() has returned.
        return [=] { return cell() == std::pair(gx, gy); };
    }
};

}  // namespace

TEST_F(Walking, GoesWhereAFingerPoints) {
    enter([](services::Player& player) {
        player.level = 30;  // idle newcomers are shown where to press, and nothing else can be touched then
        player.map = kVillage;
        player.x = 20;
        player.y = 25;
    });
    tapCell(17, 23);
    Screen::waitUntil(at(17, 23), "the cell that was tapped");

    engine::TestDriver::frames(120);  // the camera arrives, too
    tapCell(13, 30);
    // Nothing is to happen here, so there is no result to wait for and a fixed time has to do.
    engine::TestDriver::frames(120);
    EXPECT_EQ(cell(), std::pair(17, 23)) << "nobody walks into the river";

    waitForServers();
    const engine::Point ahead = onScreen(20, 20);
    engine::TestDriver::touchDown(ahead.x, ahead.y);
    engine::TestDriver::frames(240);
    const auto [x, y] = cell();
    // The finger stays at one place on the screen while the camera follows the player, so ever
    // farther cells come to lie below it. Had he stopped at the first one, y would be 20.
    EXPECT_LT(y, 20) << "who follows a finger goes beyond the cell that was first below it";
    engine::TestDriver::touchUp(ahead.x, ahead.y);
}

TEST_F(Walking, LeavesTheLogToWhatHappens) {
    enter([](services::Player& player) {
        player.map = kVillage;
        player.x = 20;
        player.y = 25;
    });
    constexpr unsigned kFrames = 100;
    // The hints are on for the first hundred frames, so that what they write is counted too.
    TutorialMgr::instance()->setHintEnabled(true);
    const engine::LogCapture log;
    engine::TestDriver::frames(kFrames);
    // Switched off before the tap, as a hint could keep the touch from the map.
    TutorialMgr::instance()->setHintEnabled(false);
    tapCell(17, 23);
    engine::TestDriver::frames(kFrames);
    // 200 frames have to leave fewer than 50 lines, so anything that writes in every frame is
    // noticed.
    EXPECT_LT(log.texts().size(), kFrames / 2) << testing::PrintToString(log.texts());
}

TEST_F(Walking, LeavesTheMapByAWayOutAndComesBack) {
    enter([](services::Player& player) {
        player.map = kVillage;
        player.x = 20;
        player.y = 3;
    });
    tapCell(20, 1);
    waitForMap(kForest);
    const auto there = [] {
        FindPathMgr::instance()->startFindPath(kVillage, 20, 4);
        waitForMap(kVillage);
        // waitForMap() returns once the map is there, perhaps before the cell is reached. The path
        // is ended so that the next one does not meet a rest of it.
        FindPathMgr::instance()->endFindPath();
    };
    const auto back = [] {
        FindPathMgr::instance()->startFindPath(kForest, 20, 40);
        waitForMap(kForest);
        FindPathMgr::instance()->endFindPath();
    };
    there();
    back();
    // Counted after a first round trip, which may create what is then kept. Only what the second
    // one adds would pile up with each change of map.
    const int before = engine::TestDriver::liveObjects();
    there();
    back();
    const int oneOrTwoActions = 4;
    EXPECT_NEAR(engine::TestDriver::liveObjects(), before, oneOrTwoActions);
}

TEST_F(Walking, LeavesTheHallOfTheGuildToWhereThePlayerCameFrom) {
    constexpr int32_t kSmiths = 9, kHall = 3001;
    enter([](services::Player& player) {
        player.level = 30;
        player.map = kForest;
        player.guild = kSmiths;
        player.guildTitle = 9;
    });
    TravelRequests::sendJumpInGuild(kSmiths);
    waitForMap(kHall);
    Screen::picture("guild-hall");
    // The way out of the hall leads to the forest because the player was there before.
    tapCell(14, 34);
    waitForMap(kForest);

    TravelRequests::sendJumpInGuild(kSmiths);
    waitForMap(kHall);
    // The second time nobody taps the way out: the path has to lead out of the hall by itself and
    // go on to the cell in the forest.
    FindPathMgr::instance()->startFindPath(kForest, 20, 40);
    Screen::waitUntil(at(20, 40), "the cell that was asked for in the hall");
}

TEST_F(Walking, CrossesTheVillageToSomebodyInTheTown) {
    enter([](services::Player& player) { player.map = kForest; });
    FindPathMgr::instance()->startFindPath(1009, {301});
    // The way from the forest to the town leads through the village, so both maps have to come up
    // in this order.
    waitForMap(kVillage);
    waitForMap(1009);
    // Somebody is the target here, and the path ends by itself once he is reached.
    Screen::waitUntil([] { return !FindPathMgr::instance()->isFindPath(); }, "the mayor of the town");
    CNPC* mayor = CWorld::instance()->getNPCList(301).front();
    EXPECT_TRUE(CWorld::instance()->getMyPlayer()->isCollideGridWith(mayor));
}

TEST_F(Walking, EndsInTheCellOfWhoIsTapped) {
    constexpr int32_t kBaker = 102;
    enter([](services::Player& player) { player.map = kVillage; });
    CNPC* baker = CWorld::instance()->getNPCList(kBaker).front();
    // Puts the player diagonally beside the baker, near enough that one might think he need not
    // walk at all.
    CWorld::instance()->getMyPlayer()->setPositionByGrid(baker->getGX() + 1, baker->getGY() + 1);
    // Given in the world's coordinates, so the camera plays no part here.
    CWorld::instance()->onMapTouch(baker->getWorldX(), baker->getWorldY() - 1);
    Screen::waitUntil(at(baker->getGX(), baker->getGY()), "the baker, who stood beside the player");
}

TEST_F(Walking, GoesOnFromOnePlaceToTheNextOnTheSameMap) {
    constexpr int32_t kBaker = 102;
    enter([](services::Player& player) {
        player.map = kVillage;
        player.x = 20;
        player.y = 25;
    });
    // Takes either a cell or a list of NPCs and hands it on to the fitting overload.
    const auto lead = [](auto... target) { FindPathMgr::instance()->startFindPath(kVillage, target...); };
    lead(17, 23);
    Screen::waitUntil(at(17, 23), "the first place");
    engine::TestDriver::frames(10);
    lead(20, 23);
    Screen::waitUntil(at(20, 23), "the second place");

    lead(std::vector{kBaker});
    CNPC* baker = CWorld::instance()->getNPCList(kBaker).front();
    engine::TestDriver::frames(10);
    EXPECT_EQ(FindPathMgr::instance()->getTargetNPC(), baker);
    // A cell as the new target has to clear the NPC of the path before.
    lead(17, 23);
    EXPECT_EQ(FindPathMgr::instance()->getTargetNPC(), nullptr) << "he would be spoken to on the way";
    FindPathMgr::instance()->startFindPath(kForest, 17, 40);
    EXPECT_EQ(FindPathMgr::instance()->getMode(), FindPathMgr::OnThisMap) << "a shared column is enough";
    lead(20, 23);
    Screen::waitUntil(at(20, 23), "another place, while he was on his way");
    lead(17, 23);
    Screen::waitUntil(at(17, 23), "a place in place of somebody");
    engine::TestDriver::frames(10);
    // A path to a cell remains set after arrival, so the tap that follows has something to end.
    EXPECT_TRUE(FindPathMgr::instance()->isFindPath());
    tapCell(20, 23);
    engine::TestDriver::frames(2);
    EXPECT_FALSE(FindPathMgr::instance()->isFindPath()) << "the player goes his own way";
}

TEST_F(Walking, IsForgottenWithTheCharacter) {
    enter([](services::Player& player) { player.map = kForest; });
    // The path is still under way when the next character enters.
    FindPathMgr::instance()->startFindPath(1009, {301});
    engine::TestDriver::frames(30);
    enter([](services::Player& player) {
        player.map = kVillage;
        player.x = 20;
        player.y = 25;
    });
    // Time enough to leave the cell if the old path were still followed.
    engine::TestDriver::frames(60);
    EXPECT_EQ(cell(), std::pair(20, 25));
    EXPECT_FALSE(FindPathMgr::instance()->isFindPath());
}

TEST_F(Walking, MeetsOthers) {
    enter([](services::Player& player) { player.map = kVillage; });
    const auto others = [] { return CWorld::instance()->getMapPlayerList(); };
    {
        // He lives only in this block. That he leaves at its end is what the last wait looks for.
        Visitor chestnut(servers(), "栗子");
        Screen::waitUntil([&] { return others().size() == 1; }, "who arrives");
        const int from = others().front()->get(TAVAttrID::GridX);
        // Neither was given a cell, so both stand where everybody arrives. Without that the
        // comparison of the names would show nothing.
        ASSERT_EQ(cell(), std::pair(from, others().front()->get(TAVAttrID::GridY)));
        engine::TestDriver::frame();
        EXPECT_GT(std::abs(nameOver(others().front()) - nameOver(CWorld::instance()->getMyPlayer())), 25)
            << "names of those who stand on one cell can be read";
        // Asks for the next column to the left, so the change of GridX shows the walk.
        chestnut.ask("9:65602537:" + std::to_string(from - 1) + ":25");
        Screen::waitUntil([&] { return others().front()->get(TAVAttrID::GridX) != from; }, "who walks");
    }
    Screen::waitUntil([&] { return others().empty(); }, "who leaves");
}
