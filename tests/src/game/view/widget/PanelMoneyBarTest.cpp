/*
 * Checks that a money bar made before there is a player shows the player's money once the world
 * has one, and follows a later change.
 */
#include "game/view/widget/PanelMoneyBar.h"

#include <gmock/gmock.h>

#include "game/data/player/TAVAttrID.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/social/TAVTeam.h"
#include "game/data/world/TAVMapPlayer.h"
#include "game/world/CWorld.h"
#include "tests/support/ShownTexts.h"
#include "tests/support/ViewTest.h"

using engine::TestDriver;
using testing::Contains;

using PanelMoneyBarTest = ViewTest;

TEST_F(PanelMoneyBarTest, FollowsThePlayersMoney) {
    CWorld* world = CWorld::instance();
    // The world is a singleton, so it is emptied here and again at the end, lest a player carry
    // over from one test to another.
    world->cleanWorld(false);

    PanelMoneyBar* bar = PanelMoneyBar::createView();
    scene->addChild(bar);
    TestDriver::frame();
    const engine::Ref<TAVPlayer> player = engine::adopt(new TAVPlayer);
    player->set(TAVAttrID::Money1, 120);
    player->set(TAVAttrID::Money3, 4500);
    world->refreshWorld(1, player, {}, nullptr, {}, {});
    TestDriver::frame();
    EXPECT_THAT(shownTexts(bar), Contains("120"));
    EXPECT_THAT(shownTexts(bar), Contains("4500"));
    // The test doesn't tell the bar of this change; one frame must be enough for it to show.
    player->set(TAVAttrID::Money1, 119);
    TestDriver::frame();
    EXPECT_THAT(shownTexts(bar), Contains("119"));

    world->cleanWorld(false);
}
