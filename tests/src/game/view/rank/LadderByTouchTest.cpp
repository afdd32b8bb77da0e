#include "game/battle/TAVBattle.h"
#include "game/scene/LadderBattleScene.h"
#include "game/scene/TAVRankScene.h"
#include "game/scene/TAVWorldBossScene.h"
#include "tests/support/InTheGame.h"

using LadderByTouch = InTheGame;

TEST_F(LadderByTouch, LeadsThroughAFightAndItsReplay) {
    enter([](services::Player& player) { player.level = 60; });
    TAVMsgHelper::sendBrowseChallengeLadder();
    waitForScene<TAVRankScene>("the ladder");
    Screen::waitFor("25/25");
    Screen::press("挑战");
    waitForScene<LadderBattleScene>("the fight");
    Screen::waitForPart("获得声望:20");
    waitForScene<TAVRankScene>("the ladder after the fight");
    Screen::waitFor("24/25");
    EXPECT_EQ(player().getLadderRank(), 20);
    EXPECT_TRUE(Screen::shows("我的声望:20"));

    Screen::press("排行榜");
    Screen::waitFor("我的排名:20");
    Screen::press("记录");
    Screen::waitForPart("排名升为20");
    for (const std::string& text : shownTexts(engine::Director::instance()->runningScene()))
        if (text.find("排名升为20") != std::string::npos) Screen::press(text);
    waitForScene<LadderBattleScene>("the replay");
    Screen::waitUntil([] { return TAVBattle::instance()->getRound() > 0; }, "the first round");
    auto* skip = Screen::foremost<engine::Button>();
    ASSERT_TRUE(skip);
    engine::TestDriver::tap(skip);
    waitForScene<TAVRankScene>("the ladder after the replay");
    Screen::waitForPart("排名升为20");
}

TEST_F(LadderByTouch, ShowsWhoHasHurtTheWorldBoss) {
    enter([](services::Player& player) {
        player.daysWork = {.day = services::today(), .worldBossDamage = 7000};
    });
    TAVSceneManager::gotoWolrdBossScene();
    waitForScene<TAVWorldBossScene>("the ranking");
    Screen::waitFor("我的伤害:7000");
    EXPECT_TRUE(Screen::shows(std::string("角色名:") + kName));
}
