/*
 * Opens the developers' scenes of the game's screens in three groups and selects every tag that
 * each scene lists. After each tag the scene must still be the running one, and after the last tag
 * the network must be idle, since no server answers here. A separate test taps through portraits
 * and looks for their text.
 */
#include "devtools/screen/BlessingTest.h"
#include "devtools/screen/CellNearbyPlayerListTest.h"
#include "devtools/screen/ChatViewTest.h"
#include "devtools/screen/ConfirmViewTest.h"
#include "devtools/screen/DungeonViewTest.h"
#include "devtools/screen/EventGUITest.h"
#include "devtools/screen/ForgeTest.h"
#include "devtools/screen/GuildTest.h"
#include "devtools/screen/ItemSearchTest.h"
#include "devtools/screen/ItemUITest.h"
#include "devtools/screen/MissionAniTest.h"
#include "devtools/screen/MissionViewTest.h"
#include "devtools/screen/NewWorldViewTest.h"
#include "devtools/screen/OnlineRewardTest.h"
#include "devtools/screen/PetEvolutionAniTest.h"
#include "devtools/screen/PetViewTest.h"
#include "devtools/screen/PetWikiTest.h"
#include "devtools/screen/PlayerItemInfoTest.h"
#include "devtools/screen/PlayerViewTest.h"
#include "devtools/screen/PrayAniTest.h"
#include "devtools/screen/RanklistTest.h"
#include "devtools/screen/SNSTest.h"
#include "devtools/screen/ScheduleTest.h"
#include "devtools/screen/SettingViewTest.h"
#include "devtools/screen/ShopTest.h"
#include "devtools/screen/SpeakerTest.h"
#include "devtools/screen/TradeViewTest.h"
#include "devtools/screen/TutorialsTest.h"
#include "devtools/screen/WorldMapTest.h"
#include "tests/support/TestScenes.h"

namespace {

class ScreenTests : public TestScenes {
protected:
    // The fold over the comma works from left to right: each scene is opened and gone through
    // before the next one replaces it. That keeps the raw pointer good for as long as pressAll
    // uses it.
    template <class... Scenes>
    static void pressAllOf() {
        (pressAll(open<Scenes>(), Scenes::getName()), ...);
    }

private:
    // Within this class the name hides the pressAll template of TestScenes.
    static void pressAll(BaseTest* scene, const std::string& name) {
        for (const std::string& tag : tagsOf(scene)) {
            scene->subTestSelected(tag);
            engine::TestDriver::frames(2);
            // The loop goes on with the same pointer, so a tag that leads to another scene would
            // break the tags after it. The name and the tag tell which one did.
            EXPECT_EQ(engine::Director::instance()->runningScene(), scene) << name << ": " << tag;
        }
        EXPECT_TRUE(TAVNetwork::instance()->isIdle()) << name << " asks a server that isn't there";
    }
};

}  // namespace

TEST_F(ScreenTests, ShowPetsAndPlayers) {
    pressAllOf<PetViewTest, PetWikiTest, PlayerViewTest, ItemUITest, PlayerItemInfoTest, PrayAniTest,
               PetEvolutionAniTest>();
}

TEST_F(ScreenTests, ShowTheWorldAndItsMissions) {
    pressAllOf<TutorialsTest, EventGUITest, MissionViewTest, MissionAniTest, DungeonViewTest, ScheduleTest,
               OnlineRewardTest, WorldMapTest, NewWorldViewTest, ConfirmViewTest, CellNearbyPlayerListTest>();
}

TEST_F(ScreenTests, ShowTradeAndCompany) {
    pressAllOf<BlessingTest, ForgeTest, TradeViewTest, ItemSearchTest, ShopTest, SettingViewTest,
               ChatViewTest, SpeakerTest, SNSTest, GuildTest, RanklistTest>();
}

TEST_F(ScreenTests, GoOnWithTheNextPortraitWhenTouched) {
    open<EventGUITest>()->subTestSelected("MugshotTouch");
    for (int i = 0; i < 2; i++) {
        engine::TestDriver::frame();
        engine::TestDriver::tap(100, 100);
        // Checked after both taps, so one touch must not end the text: the next portrait has to
        // bring it again.
        EXPECT_TRUE(Screen::showsPart("测试内容"));
    }
}
