/*
 * Enters the game on the test's own servers and checks what the client then knows of its
 * character. The function given to enter() fills in the character on the side of the servers, and
 * the tests read the result through CWorld, bag and missions included.
 */
#include "tests/support/InTheGame.h"

#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVPlayerItem.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/player/TAVPlayer.h"
#include "game/net/msg/TAVMsgMission.h"
#include "game/net/requests/MissionRequests.h"
#include "game/world/CWorld.h"
#include "services/Player.h"

TEST_F(InTheGame, BeginsAnewWithEachCharacter) {
    enter([](services::Player& player) {
        player.level = 30;
        // The next mission also says what is done: 649 counts as complete because it comes before
        // 655, which does not.
        player.nextMission = 655;
        player.missions = {{.id = 1}};
        player.map = 1006;
        player.x = 21;
        player.y = 43;
        player.items.push_back({.slot = 24, .id = 50598, .count = 20});
    });
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    EXPECT_EQ(player->get(TAVAttrID::Level), 30);
    EXPECT_TRUE(player->isMissionComplete(649));
    EXPECT_FALSE(player->isMissionComplete(655));
    EXPECT_EQ(player->getNextMission(), 655);
    EXPECT_TRUE(player->isMissionAccept(1));
    EXPECT_EQ(player->getGx(), 21);
    EXPECT_EQ(player->getGy(), 43);
    EXPECT_EQ(player->getBag()->getPlayerItemBySlotPos(24)->itemCount, 20);

    enter([](services::Player& player) { player.map = 1006; });
    // Fetched again, as the pointer from above belongs to the first character.
    player = CWorld::instance()->getMyPlayerData();
    EXPECT_EQ(player->get(TAVAttrID::Level), 1);
    EXPECT_FALSE(player->isMissionComplete(649));
    EXPECT_EQ(player->getGy(), 49) << "where everybody arrives in the forest";
    EXPECT_EQ(player->getBag()->getPlayerItemBySlotPos(24), nullptr);
}

TEST_F(InTheGame, ShowsTheClientWhatMissionsGive) {
    enter([](services::Player& player) {
        player.level = 16;
        player.nextMission = 656;
    });
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    // Silver and free slots are noted before the requests go out, as the rewards can only be seen
    // as a difference.
    const int silver = player->get(TAVAttrID::Money3);
    const int freeSlots = player->getBag()->getFreePosSize();

    MissionRequests::sendMission(TAVMsgMission::Accept, 656);
    MissionRequests::sendMission(TAVMsgMission::Complete, 656);
    // Neither request waits for its answer. The completed mission is the sign that both have been
    // dealt with.
    Screen::waitUntil([&] { return player->isMissionComplete(656); }, "the end of the mission");
    EXPECT_GT(player->get(TAVAttrID::Exp), 0);
    EXPECT_GT(player->get(TAVAttrID::Money3), silver);
    EXPECT_LT(player->getBag()->getFreePosSize(), freeSlots);
}
