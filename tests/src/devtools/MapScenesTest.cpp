/*
 * Checks the scenes that read, draw and walk on maps, by pressing their menus and tapping the
 * ground. World and camera are single shared objects, so the tests ask them directly for players,
 * zoom and target and don't rely on the picture alone. Walking and key presses take effect over
 * frames, which the tests run themselves.
 */
#include <gmock/gmock.h>

#include <set>

#include "devtools/map/CWorldTest.h"
#include "devtools/map/MapReadTest.h"
#include "devtools/map/MapRenderTest.h"
#include "devtools/map/MoveTestLayer.h"
#include "devtools/map/MovementTest.h"
#include "engine/graphics/QVCamera.h"
#include "engine/map/QVGameMapRenderer.h"
#include "engine/map/QVPathFinder.h"
#include "game/data/player/TAVAttrID.h"
#include "game/world/CModelMover.h"
#include "game/world/CPlayer.h"
#include "game/world/CWorld.h"
#include "game/world/QVMapRenderNode.h"
#include "platform/engine/input/KeyListener.h"
#include "tests/support/TestScenes.h"

using engine::TestDriver;

namespace {

class MapScenes : public TestScenes {
protected:
    // Needs a map on the screen, since the front render node is used without a check.
    static int mapOnShow() { return Screen::foremost<QVMapRenderNode>()->getGameMap()->mapID; }
};

}  // namespace

TEST_F(MapScenes, LeaveNothingBehind) {
    expectNothingStays([] {
        pressAll<MapReadTest>();
        pressAll<MapRenderTest>();
        pressAll<CWorldTest>();
        pressAll<MovementTest>();
    });
}

TEST_F(MapScenes, ShowTheMapThatWasChosenLast) {
    open<MapRenderTest>();
    Screen::press("Config");
    Screen::press("Change Map");
    std::set<int> maps;
    for (const char* map : {"map/1006.m", "map/2017.m", "map/7771.m", "map/7772.m"}) {
        Screen::press(map);
        // Cuts off "map/", so the picture of "map/1006.m" is named after "1006.m" and has no slash
        // in its name.
        Screen::picture(std::string("TestScenes MapRender ") + std::string(map).substr(4));
        // The insertion reports false for a number that is already in the set, so a press that
        // leaves the old map standing fails here.
        EXPECT_TRUE(maps.insert(mapOnShow()).second) << map << " shows the same as another one";
    }
    Screen::press("OK");
    EXPECT_FALSE(Screen::shows("OK"));
    const int last = mapOnShow();
    // A new scene has to start with the last map, so the choice must be kept outside the scene
    // that made it.
    open<MapRenderTest>();
    EXPECT_EQ(mapOnShow(), last);
}

TEST_F(MapScenes, ChangeHowAMapIsDrawn) {
    open<MapRenderTest>();
    Screen::press("Config");
    Screen::press("Visible");
    Screen::press("Toggle Block");
    Screen::picture("TestScenes MapRender blocks");
    Screen::press("Toggle Foreground");
    const QVGameMapRenderer* renderer = MapRenderTest::getRenderer();
    // Each layer was toggled once: the blocks started hidden and are now drawn, while the
    // foreground started visible and is now left out.
    EXPECT_TRUE(renderer->drawsBlockLayer);
    EXPECT_FALSE(renderer->drawsForeground);

    Screen::press("Config");
    Screen::press("Change Render Mode");
    EXPECT_FALSE(Screen::shows("Toggle Block")) << "one page at a time";
    Screen::press("Single Buffer");
    Screen::picture("TestScenes MapRender single buffer");
    EXPECT_TRUE(Screen::shows("Current Mode:Single Buffer"));
    Screen::press("Normal");
    EXPECT_TRUE(Screen::shows("Current Mode:Normal"));
}

TEST_F(MapScenes, GoFarWithTheBackKey) {
    open<MapRenderTest>();
    // Each press goes a step further out, and the fourth has to stay at the smallest zoom, 0.1.
    for (const float zoom : {0.8F, 0.3F, 0.1F, 0.1F}) {
        TestDriver::key(engine::kBackKey);
        TestDriver::frame();
        EXPECT_FLOAT_EQ(QVCamera::instance()->getZoom(), zoom);
    }
}

TEST_F(MapScenes, AddPlayersBesideTheOwnAndRemoveThem) {
    auto* scene = open<CWorldTest>();
    CWorld* world = CWorld::instance();
    const engine::Point place = world->getMyPlayer()->getGridPosition();
    for (int i = 0; i < 2; i++) Screen::press("[+]MapPlayer");
    // If a press on the menu also reached the map, the player would set off, and within these
    // frames that would show.
    TestDriver::frames(60);
    EXPECT_EQ(world->getMyPlayer()->getGridPosition(), place) << "walks where the menu was touched";
    Screen::picture("TestScenes CWorld");
    const std::vector<CModel*> players = world->getMapPlayerList();
    // Five players were there before, so the two new ones are the last in the list, at 5 and 6,
    // and have consecutive IDs.
    ASSERT_EQ(players.size(), 7);
    EXPECT_EQ(players[6]->getModelID(), players[5]->getModelID() + 1);
    for (CModel* added : {players[5], players[6]})
        EXPECT_EQ(added->getGridPosition(), world->getMyPlayer()->getGridPosition() + engine::Point(1, 1));

    // Eight removals for seven players, so the last one meets an empty list.
    for (int i = 0; i < 8; i++) scene->subTestSelected("[-]MapPlayer");
    EXPECT_TRUE(world->getMapPlayerList().empty());
}

TEST_F(MapScenes, WalkToTheFinger) {
    open<MovementTest>();
    CPlayer* player = Screen::foremost<MoveTestLayer>()->getPlayer();
    const engine::Point start = player->getGridPosition();
    Screen::picture("TestScenes Movement");
    TestDriver::tap(400, 300);
    EXPECT_FALSE(player->getMover()->isMoveDone());
    // Ends early once the player has arrived. The limit keeps a walk that never finishes from
    // hanging the test.
    for (int i = 0; i < 600 && !player->getMover()->isMoveDone(); i++) TestDriver::frame();
    Screen::picture("TestScenes Movement there");
    EXPECT_NE(player->getGridPosition(), start);

    TestDriver::tap(100, 600);
    leave();  // in the middle of the way
    // The camera outlives the scene, so it must not hold on to a player that went with it.
    EXPECT_FALSE(QVCamera::instance()->getTarget());
}
