/*
 * Plays the ladder and the world boss ranking in the running game, mostly by pressing what is
 * written on the screen. Each test first enters with a player whose level, fame or place it has
 * set, then opens a scene by a request or a direct call. Answers and scene changes take some
 * frames, so a wait for a scene or a text comes before the step that relies on it. The checks
 * compare shown texts with the player's rank, bag or stored damage.
 */
#include "game/battle/TAVBattle.h"
#include "game/data/item/TAVBag.h"
#include "game/data/player/TAVPlayer.h"
#include "game/net/requests/LadderRequests.h"
#include "game/view/battle/LadderBattleScene.h"
#include "game/view/battle/TAVBattleScene.h"
#include "game/view/rank/TAVRankScene.h"
#include "game/view/scene/TAVSceneManager.h"
#include "game/view/worldboss/TAVWorldBossScene.h"
#include "game/world/CNPC.h"
#include "game/world/CWorld.h"
#include "platform/engine/control/EditBox.h"
#include "services/Clock.h"
#include "services/Player.h"
#include "services/parts/DaysWork.h"
#include "tests/support/InTheGame.h"

using LadderByTouch = InTheGame;

TEST_F(LadderByTouch, LeadsThroughAFightAndItsReplay) {
    enter([](services::Player& player) { player.level = 60; });
    LadderRequests::sendBrowseChallengeLadder();
    waitForScene<TAVRankScene>("the ladder");
    Screen::waitFor("25/25");
    Screen::press("挑战");
    waitForScene<LadderBattleScene>("the fight");
    Screen::waitForPart("获得声望:20");
    Screen::picture("ladder-fight");
    waitForScene<TAVRankScene>("the ladder after the fight");
    Screen::waitFor("24/25");
    // Rank and fame are separate values that both come to 20 here: the fight raises the rank to 20
    // and earns 20 fame.
    EXPECT_EQ(player().getLadderRank(), 20);
    EXPECT_TRUE(Screen::shows("我的声望:20"));

    Screen::press("排行榜");
    Screen::waitFor("我的排名:20");
    Screen::press("记录");
    Screen::waitForPart("排名升为20");
    // The row holds more than the searched words, and the press gets the whole text, so the loop
    // looks up the full wording first.
    for (const std::string& text : shownTexts(engine::Director::instance()->runningScene()))
        if (text.find("排名升为20") != std::string::npos) Screen::press(text);
    waitForScene<LadderBattleScene>("the replay");
    // The skip button is looked up only once a round has begun, as the foremost button before that
    // may be another one.
    Screen::waitUntil([] { return TAVBattle::instance()->getRound() > 0; }, "the first round");
    auto* skip = Screen::foremost<engine::Button>();
    ASSERT_TRUE(skip);
    engine::TestDriver::tap(skip);
    waitForScene<TAVRankScene>("the ladder after the replay");
    Screen::waitForPart("排名升为20");
}

TEST_F(LadderByTouch, ExchangesFameForASaddleWhenThePlayerIsSure) {
    constexpr int kSaddle = 100018, kPrice = 1200;
    enter([](services::Player& player) {
        player.level = 40;
        // Enough for one saddle with 30 left over: 1230 is shown before the exchange, and 1230 -
        // 1200 = 30 after it.
        player.fame = kPrice + 30;
    });
    LadderRequests::sendBrowseChallengeLadder();
    waitForScene<TAVRankScene>("the ladder");
    Screen::press("兑换");
    Screen::waitFor("声望:1200(当前1230)");
    Screen::picture("ladder-exchange");
    // Tab and button share a title, so the height decides: only a button whose origin lies below
    // 200 in world coordinates is tapped.
    const auto pressExchange = [] {  // the tab says the same
        for (engine::Button* button : Screen::all<engine::Button>())
            if (button->title() == "兑换" && button->toWorldSpace({}).y < 200)
                engine::TestDriver::tap(button);
    };
    auto* box = Screen::foremost<engine::EditBox>();
    // Counts below one must not reach the question. -65533 is there because cut to 16 bits it
    // becomes 3, which would look like a valid count.
    for (const char* count : {"0", "-2", "-65533"}) {
        box->setText(count);
        pressExchange();
        EXPECT_FALSE(Screen::showsPart("确定要兑换新坐骑吗")) << count;
    }
    Screen::waitFor("购买数量必须大于0！");
    box->setText("1");
    pressExchange();
    Screen::waitForPart("确定要兑换新坐骑吗");
    Screen::press("确定");
    Screen::waitFor("声望:1200(当前30)");
    EXPECT_EQ(TAVBag::instance()->getItemCountFromBag(kSaddle), 1);
}

TEST_F(LadderByTouch, LeadsFromTheDragonToWhoHasHurtItMost) {
    constexpr int kTown = 1009, kDragon = 309, kGroup = 1010;
    enter([](services::Player& player) {
        player.level = 30;
        player.map = kTown;
        player.x = 34;
        player.y = 23;
        // The damage is stored under today's date, and the ranking is expected to show the same
        // 7000 as the player's own.
        player.part<services::DaysWork>() = {.day = services::today(), .worldBossDamage = 7000};
    });
    Screen::picture("world-boss-by-the-lake");
    CWorld* world = CWorld::instance();
    const std::vector<CNPC*> dragon = world->getNPCList(kDragon);
    // Stops the test here if the dragon is missing, since front() on an empty list is undefined.
    ASSERT_EQ(dragon.size(), 1);
    world->toMonsterBattle(kGroup, dragon.front()->getNPCIndex());
    waitForScene<TAVBattleScene>("the fight");
    engine::TestDriver::frames(120);
    Screen::picture("world-boss-fight");

    TAVSceneManager::gotoWolrdBossScene();
    waitForScene<TAVWorldBossScene>("the ranking");
    Screen::waitFor("我的伤害:7000");
    EXPECT_TRUE(Screen::shows(std::string("角色名:") + kName));
}
