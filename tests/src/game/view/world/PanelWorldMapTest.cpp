/*
 * Walks through the map of the world as a player would: from the main screen to the map, into the
 * list of an area, on to a question and then out to the world scene. The player's level, VIP level
 * and starting map are set on entering and decide which question or refusal follows. ClosePopMgr
 * and FindPathMgr outlive a single test, so the fixture resets the one before and the other after
 * each.
 */
#include "game/view/world/PanelWorldMap.h"

#include "game/data/world/TAVMapInfo.h"
#include "game/view/popup/ClosePopMgr.h"
#include "game/view/world/MapAreaPopup.h"
#include "game/view/world/PanelCellMapArea.h"
#include "game/view/world/TAVWorldMapScene.h"
#include "game/view/world/TAVWorldScene.h"
#include "game/world/CPlayer.h"
#include "game/world/CWorld.h"
#include "game/world/FindPathMgr.h"
#include "platform/engine/input/KeyListener.h"
#include "services/Player.h"
#include "tests/support/InTheGame.h"

using engine::TestDriver;

namespace {

constexpr int kVillage = 1001, kForest = 1006, kTown = 1009;
constexpr int kPlains = 1, kLake = 2;  // areas

class WorldMap : public InTheGame {
protected:
    // The back key is ignored too soon after its last use. Setting the time to 0 forgets a press
    // made by an earlier test.
    WorldMap() { ClosePopMgr::instance()->lastTime = 0; }
    // A way still being followed would otherwise go on in the next test.
    ~WorldMap() override { FindPathMgr::instance()->resetFindPathData(); }

    /// From the main screen, for somebody of this level.
    static void open(int level, int vipLevel = 0, int map = kVillage) {
        enter([=](services::Player& player) {
            player.level = level;
            player.vipLevel = vipLevel;
            player.map = map;
        });
        TestDriver::tap(357, 50);
        Screen::waitUntil([] { return view() != nullptr; }, "the map of the world");
        TestDriver::frame();
    }
    static PanelWorldMap* view() {
        auto* scene = runningScene<TAVWorldMapScene>();
        return scene ? scene->getView() : nullptr;
    }
    static void choose(int area, const std::string& map) {
        TestDriver::tap(view()->childByTag(area));
        Screen::press(map);
        TestDriver::frame();
        EXPECT_TRUE(Screen::all<MapAreaPopup>().empty()) << "the list closes, whatever follows";
    }
    // The map's number alone isn't enough: somebody who starts in the village is there even while
    // the map of the world covers it. The world scene must be running too.
    static void waitForMap(int map) {
        Screen::waitUntil(
            [=] {
                return runningScene<TAVWorldScene>() &&
                       TAVMapInfo::getTemplateID(CWorld::instance()->getMapID()) == map;
            },
            "map " + std::to_string(map));
    }
    static void pressBack() {
        TestDriver::key(engine::kBackKey);
        TestDriver::frames(2);
    }
};

}  // namespace

TEST_F(WorldMap, ListsTheMapsOfAnArea) {
    open(1);
    EXPECT_TRUE(Screen::shows("晨风村")) << "where the player is";
    TestDriver::frames(15);
    EXPECT_GT(view()->childByTag(kPlains)->scaleX(), 1) << "this area pulses";
    EXPECT_EQ(view()->childByTag(kLake)->scaleX(), 1);

    TestDriver::tap(view()->childByTag(kPlains));
    TestDriver::frames(20);
    std::vector<std::vector<std::string>> rows;
    for (const PanelCellMapArea* row : Screen::all<PanelCellMapArea>()) rows.push_back(shownTexts(row));
    // The village and the forest make up this area; the town belongs to the other one.
    EXPECT_EQ(rows, (std::vector<std::vector<std::string>>{{"晨风村", "LV 1"}, {"红叶林", "LV 1"}}));
}

TEST_F(WorldMap, LetsNobodyGoWhereHeIsTooYoung) {
    // One level below the 5 that the town asks for, so a refusal must come in place of the
    // question.
    open(4);
    choose(kLake, "镜湖镇");
    Screen::waitFor("达到5级才能去该地图");
    EXPECT_FALSE(Screen::showsPart("确认"));
}

TEST_F(WorldMap, SendsThePlayerOnHisWay) {
    open(5);
    choose(kLake, "镜湖镇");
    Screen::waitFor("确认寻路到 镜湖镇 ?");
    // He joins the team while the question is open, so the confirmation itself has to check for a
    // leader.
    CWorld::instance()->getMyPlayer()->setTeamID(7);
    Screen::press("确定");
    Screen::waitFor("组队中，跟随的队员不能移动!");
    EXPECT_FALSE(FindPathMgr::instance()->isFindPath()) << "a follower";

    CWorld::instance()->getMyPlayer()->setTeamID(0);
    choose(kLake, "镜湖镇");
    Screen::press("确定");
    // He is in the village from the start, so this waits only for the world scene to return. That
    // he is really on his way shows in the next map, 1009.
    waitForMap(kVillage);
    Screen::waitUntil([] { return FindPathMgr::instance()->getNextMapID() == kTown; }, "the way out");
}

TEST_F(WorldMap, TakesVipsThereAtOnce) {
    open(5, 1);
    choose(kLake, "镜湖镇");
    Screen::waitFor("确认传送到 镜湖镇 ?");
    Screen::press("确定");
    waitForMap(kTown);
}

TEST_F(WorldMap, LeadsBackToTown) {
    // Going back to town leads to the village, 1001, and not to the map called kTown here.
    open(1, 0, kForest);
    Screen::press("回城");
    Screen::waitFor("确认回城 ?");
    Screen::press("确定");
    waitForMap(kVillage);
}

TEST_F(WorldMap, ClosesOneThingWithEachPressOfTheBackKey) {
    open(1);
    TestDriver::tap(view()->childByTag(kPlains));
    TestDriver::frame();
    pressBack();
    EXPECT_TRUE(Screen::all<MapAreaPopup>().empty());
    // This press follows the one that closed the list too closely and must do nothing. With the
    // time reset, the same key leaves the map.
    pressBack();
    EXPECT_TRUE(view()) << "too soon";
    ClosePopMgr::instance()->lastTime = 0;
    pressBack();
    waitForMap(kVillage);
}
