/*
 * Plays the blacksmith's window against the test servers: making things, setting and removing
 * gems, and improving equipment. Every test fills the player's record first, enters the game and
 * opens the window. Presses go to the action bar of the page in front, and the tests then wait for
 * a change in the bag, the silver or the texts, since answers arrive some frames later.
 */
#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVItem.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/tables/CGameData.h"
#include "game/view/TAVLoadingBar.h"
#include "game/view/forge/PanelForgeGemActionBar.h"
#include "game/view/forge/PanelForgeImproveActionBar.h"
#include "game/view/forge/PanelForgeMakeActionBar.h"
#include "game/view/forge/TAVForgeScene.h"
#include "game/view/scene/TAVSceneManager.h"
#include "services/Player.h"
#include "tests/support/InTheGame.h"

namespace {

constexpr int32_t kCoat = 100022, kCloth = 300003, kDust = 300008;
constexpr int32_t kGem = 530011, kLargerGem = 530012;
constexpr int16_t kCoatPlace = 1, kSwordPlace = 3;

/// At the blacksmith's, with all of his pages open.
class ForgeByTouch : public InTheGame {
protected:
    static void enterWith(const std::vector<services::Item>& items, int32_t silver) {
        // The record is changed before the player enters. Items are added to those already there,
        // so the sword the player starts with stays in place 3, where the later tests need it.
        enter([&](services::Player& player) {
            player.level = 10;
            player.nextMission = 655;
            player.silver = silver;
            player.formulas = {kCoat, kLargerGem};
            player.items.insert(player.items.end(), items.begin(), items.end());
        });
        openWindow();
    }
    static void openWindow() {
        TAVSceneManager::gotoForge();
        waitForScene<TAVForgeScene>("the blacksmith");
    }

    static TAVPlayerItem* worn(int16_t place) { return TAVBag::instance()->getPlayerItemBySlotPos(place); }
    /// The first button of what can be done to the chosen thing. A tab may say the same.
    template <class Bar>
    static void pressIn() {
        // A page just chosen needs some frames before its bar can be found and tapped. If there is
        // none, the assertion ends this helper but not the test.
        engine::TestDriver::frames(20);
        auto* bar = Screen::foremost<Bar>();
        ASSERT_TRUE(bar) << Screen::texts();
        engine::TestDriver::tap(shown<engine::Button>(bar).front());
    }
    static void make() { pressIn<PanelForgeMakeActionBar>(); }
    static void improve() { pressIn<PanelForgeImproveActionBar>(); }
    static void pressFirstSocket() { pressIn<PanelForgeGemActionBar>(); }
};

}  // namespace

TEST_F(ForgeByTouch, MakesThingsThatLast) {
    // Exactly enough for one larger gem and one coat: three gems go into the first, cloth and dust
    // into the second.
    enterWith({{.slot = 40, .id = kCloth, .count = 8},
               {.slot = 41, .id = kDust, .count = 4},
               {.slot = 42, .id = kGem, .count = 3}},
              100'000);
    make();
    Screen::waitUntil([] { return TAVBag::instance()->getItemCountFromBag(kLargerGem) == 1; }, "the gem");
    EXPECT_EQ(TAVBag::instance()->getItemCountFromBag(kGem), 0);

    Screen::press("装备");
    make();
    Screen::waitFor("锻造出了溪石上衣！");
    // The finished coat is put on at once. That also takes it off the list, which offers only what
    // is better than the worn piece.
    EXPECT_EQ(worn(kCoatPlace)->itemID, kCoat);
    EXPECT_FALSE(Screen::shows("溪石上衣")) << "it is no longer offered";

    comeBack();
    EXPECT_EQ(worn(kCoatPlace)->itemID, kCoat);
    openWindow();
    // The three gems were used up before, so all three are missing now.
    make();
    Screen::waitForPart("材料不够，还差3个");
}

TEST_F(ForgeByTouch, ChangesGemsAndImproves) {
    enterWith({{.slot = 42, .id = kGem}}, 100'000);
    Screen::press("镶嵌");
    Screen::press("枫叶长剑");
    // An empty socket offers the gems of the bag. The same socket, once filled, offers to take its
    // gem out.
    pressFirstSocket();
    Screen::press(CGameData::instance()->getItem(kGem)->name);
    Screen::waitFor("Lv10");
    EXPECT_EQ(worn(kSwordPlace)->getGemID1(), kGem);
    pressFirstSocket();
    Screen::press("卸下宝石");
    Screen::waitUntil([] { return TAVBag::instance()->getItemCountFromBag(kGem) == 1; }, "the gem back");

    Screen::press("强化");
    Screen::press("枫叶长剑");
    // An attempt may fail, so it is repeated until the level rises, at most 50 times. The price is
    // paid either way, which makes the drop in silver the sign that an answer has come.
    for (int tries = 0; tries < 50 && worn(kSwordPlace)->improveLevel == 0; tries++) {
        const int silver = player().getMoney3();
        improve();
        Screen::waitUntil([=] { return player().getMoney3() < silver; }, "the price");
    }
    Screen::waitForPart("强化LV:1/");
    // The other page has to show the new level too, not the one it had before.
    Screen::press("镶嵌");
    Screen::waitForPart("强化LV:1/");
}

/// The player has closed the window, or looks at another page, when the answer comes.
TEST_F(ForgeByTouch, TakesLateAnswers) {
    enterWith({}, 100'000);
    Screen::press("强化");
    // Leaving for the world comes second, because the window is gone after it and the first round
    // still needs it.
    for (const bool closes : {false, true}) {
        // The delay of 200 ms gives the test time to change the page or the scene before the
        // answer arrives.
        servers().order(services::Trouble::slow(std::chrono::milliseconds(200)), "d=40:");
        improve();
        TAVLoadingBar::hide();  // as any other answer does: the next press gets through
        // Read after the press but before the delayed answer, so it is still the amount before the
        // price was paid.
        const int silver = player().getMoney3();
        if (closes)
            TAVSceneManager::gotoWorld();
        else
            Screen::press("镶嵌");
        Screen::waitUntil([=] { return player().getMoney3() < silver; }, "the answer");
        // Some more frames let whatever is open now deal with the answer.
        engine::TestDriver::frames(10);
        if (!closes) Screen::press("强化");
    }
}
