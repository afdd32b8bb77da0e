/*
 * Follows a guild war from its declaration to the way home, and checks who may declare one. The
 * player enters as a member of an existing guild, and the window is opened through the action
 * manager. Declaring and entering go through the servers, while score and result are set in the
 * client, so the test need not fight the war.
 */
#include "game/view/guild/GuildBattleView.h"

#include "game/answers/push/TAVControlGuildBattle.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/data/guild/TAVGTerritory.h"
#include "game/data/world/TAVMapInfo.h"
#include "game/world/CWorld.h"
#include "services/Player.h"
#include "tests/support/InTheGame.h"

namespace {

constexpr int32_t kSmiths = 9;

/// Somebody of a guild of residents, before the window of the war.
class GuildWarWindow : public InTheGame {
protected:
    static void open(int32_t title) {
        enter([title](services::Player& player) {
            player.level = 20;
            player.guild = kSmiths;
            player.guildTitle = title;
        });
        // The window fills with an answer, so the name of a territory is the sign that it is
        // ready.
        TAVActionManager::instance()->addAction(TAVActionType::OpenGuildBattle);
        Screen::waitFor("弯弯桥");
    }
};

}  // namespace

TEST_F(GuildWarWindow, LeadsIntoTheWarAndBack) {
    constexpr int32_t kLeader = 1;
    open(kLeader);
    // Taken before the battlefield is entered, to compare with the map after leaving.
    const int64_t home = CWorld::instance()->getMapID();
    Screen::press("宣战");
    Screen::press("确定");
    Screen::waitFor("打铁同好会");
    Screen::picture("guild-war-declared");
    Screen::press("进入战场");
    Screen::waitFor("我方");
    Screen::picture("guild-war-battlefield");
    EXPECT_FALSE(Screen::shows("据点列表")) << "the window is gone";

    TAVGTerritory* war = CWorld::instance()->getTAVMapInfo()->guildBattleData;
    ASSERT_TRUE(war);
    // The new points come with the flag that tells the display to read them again.
    war->points2 = 150;
    war->pointsChanged = true;
    Screen::waitFor("150");
    // Runs the push of a result by hand. Its value is the ID of the winning guild, and the message
    // shows that guild's name.
    TAVControlGuildBattle end;
    end.op = TAVControlGuildBattle::Result;
    end.values = {kSmiths};
    end.execute();
    Screen::waitFor("打铁同好会获胜!");
    Screen::press("离开战场");
    Screen::waitUntil([home] { return CWorld::instance()->getMapID() == home; }, "the way back");
    // The score may vanish some frames after the map has changed, hence a wait of its own.
    Screen::waitUntil([] { return !Screen::shows("我方"); }, "the end of the score");
}

TEST_F(GuildWarWindow, LetsOnlyLeadersDeclareWar) {
    constexpr int32_t kMember = 9;
    open(kMember);
    EXPECT_FALSE(Screen::shows("宣战"));
    // Proves that the list is there, so the button for declaring is missing because of the title
    // and not because nothing was loaded.
    EXPECT_TRUE(Screen::shows("未占领"));
}
