/*
 * Checks what the blacksmith's window and its item panel show for a given player, bag and story,
 * with no server behind them. The fixture puts a sword and a coat on the player. Some tests then
 * open the whole window after completing missions, others put a single panel into the scene and
 * hand it an item. The bag is shared by the whole program, so it is emptied before and after each
 * test.
 */
#include "game/view/forge/TAVForgeView.h"

#include <gmock/gmock.h>

#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVItem.h"
#include "game/data/tables/CGameData.h"
#include "game/view/forge/PanelForgeItemInfo.h"
#include "tests/support/Screen.h"
#include "tests/support/VillageViews.h"

using testing::AllOf;
using testing::Contains;
using testing::HasSubstr;
using testing::Not;

namespace {

constexpr int32_t kSword = 100000, kCoat = 100002, kNextCoat = 100022, kNextHat = 100021;
constexpr int32_t kCloth = 300003, kDust = 300008, kGem = 530011;
constexpr int16_t kHatPlace = 0, kCoatPlace = 1, kSwordPlace = 3;
constexpr const char* kNothing = "点一下物品，看看能做什么。";

/// The blacksmith's window, without a server. Sword and coat are worn.
class TAVForgeViewTest : public VillageViews {
protected:
    TAVForgeViewTest() {
        player->m_formulaList = {kNextCoat, kNextHat};
        // Has to come before wear(), which puts the worn things into this same bag.
        TAVBag::instance()->clear();
        wear(kSword, kSwordPlace);
        wear(kCoat, kCoatPlace);
    }
    ~TAVForgeViewTest() override { TAVBag::instance()->clear(); }

    static TAVItem* row(int32_t item) { return CGameData::instance()->getItem(item); }
    static TAVPlayerItem* wear(int32_t item, int16_t place) {
        // The tests go on using the returned pointer when this local reference is gone, so they
        // rely on the bag to hold the item. Wearing something in a taken place replaces what was
        // there.
        const auto worn = engine::adopt(new TAVPlayerItem(row(item), 1, place));
        TAVBag::instance()->setItem(worn);
        return worn;
    }
    TAVForgeView* open(const std::vector<int>& missions) {
        // Missions are completed before the window is created, since they decide which pages it
        // gets.
        for (const int mission : missions) player->setMissionComplete(mission, true);
        auto* window = TAVForgeView::createView();
        scene->addChild(window);
        engine::TestDriver::frames(20);
        return window;
    }
    PanelForgeItemInfo* openPanel(int kind) {
        auto* panel = PanelForgeItemInfo::createView();
        panel->setKind(kind);
        scene->addChild(panel);
        return panel;
    }
};

}  // namespace

TEST_F(TAVForgeViewTest, OpensWithTheStory) {
    // This mission opens the page for gems but neither making nor improving.
    open({246});
    EXPECT_TRUE(Screen::shows("镶嵌") && Screen::shows("枫叶上衣")) << "the page shows by itself";
    EXPECT_FALSE(Screen::shows("锻造") || Screen::shows("强化"));
    Screen::press("背包");
    EXPECT_TRUE(Screen::shows(kNothing));
}

TEST_F(TAVForgeViewTest, OffersEquipmentThatIsBetterThanWhatIsWorn) {
    // The formulas known here are for a coat and a hat only, so the first page has nothing to
    // offer.
    TAVForgeView* window = open({202});
    EXPECT_TRUE(Screen::shows(kNothing)) << "no gem is known";
    Screen::press("装备");
    EXPECT_TRUE(Screen::shows("溪石上衣") && Screen::shows("溪石帽子"));
    // No hat is worn, and the new one is offered all the same. It takes the simpler hat as a
    // material.
    Screen::press("溪石帽子");
    EXPECT_TRUE(Screen::showsPart("枫叶帽子 x 1"));

    // The window learns of the new hat only through refreshItemList(). The chosen row disappears
    // with it, and the choice must not slip to the coat that is left.
    wear(kNextHat, kHatPlace);
    EXPECT_TRUE(window->isMakingEquipment());
    window->refreshItemList();
    engine::TestDriver::frame();
    EXPECT_FALSE(Screen::shows("溪石帽子"));
    EXPECT_TRUE(Screen::shows("溪石上衣"));
    EXPECT_TRUE(Screen::shows(kNothing)) << "nobody has chosen the coat";
}

TEST_F(TAVForgeViewTest, TellsWhatImprovingAddsAndCosts) {
    PanelForgeItemInfo* panel = openPanel(PanelForgeItemInfo::Improve);
    // A fresh sword takes the place of the one from the constructor.
    TAVPlayerItem* sword = wear(kSword, kSwordPlace);
    const int best = row(kSword)->getMaxImprovedLV();
    // One step below the highest level the panel still shows a gain and a price. The price is
    // looked up by the level to be reached, best, not by the present one.
    sword->improveLevel = static_cast<int8_t>(best - 1);
    panel->refreshViewByPlayerItem(sword);
    EXPECT_THAT(shownTexts(panel),
                AllOf(Contains(HasSubstr(" -> (+")), Contains("95%"), Contains("（不可交易）"),
                      Contains(std::to_string(row(kSword)->getImproveCost(best)))));

    // At the highest level the gain, the percentage and the price give way to a single remark.
    sword->improveLevel = static_cast<int8_t>(best);
    panel->refreshViewByPlayerItem(sword);
    EXPECT_THAT(shownTexts(panel), AllOf(Not(Contains(HasSubstr(" -> (+"))), Not(Contains("95%")),
                                         Contains("这件装备不能再强化了。")));

    // With no item the panel falls back to its two hints and must not keep anything of the sword.
    panel->refreshViewByPlayerItem(nullptr);
    EXPECT_THAT(shownTexts(panel), testing::ElementsAre(kNothing, HasSubstr("图纸")))
        << "nothing can be done to it";
}

TEST_F(TAVForgeViewTest, LetsImportantPlayersBuyWhatIsMissing) {
    // The coat takes eight cloth and four dust, so three dust are missing.
    TAVBag::instance()->addItem(row(kCloth), 8);
    TAVBag::instance()->addItem(row(kDust), 1);
    const auto coat = engine::adopt(new TAVPlayerItem(row(kNextCoat), 1));
    // The coat is not in the bag. It stands for the thing to be made, and formulaID tells by which
    // formula.
    coat->formulaID = kNextCoat;
    PanelForgeItemInfo* panel = openPanel(PanelForgeItemInfo::Make);
    const auto isOffered = [&] {
        // The panel notices a new VIP level or new material only when it is refreshed.
        panel->refreshViewByPlayerItem(coat);
        return Screen::shows("补齐锻造");
    };
    player->m_vipLevel = 4;
    // The offer begins at VIP level 5, where it replaces the plain button for making.
    EXPECT_FALSE(isOffered());
    EXPECT_TRUE(Screen::shows("锻造"));
    player->m_vipLevel = 5;
    EXPECT_TRUE(isOffered());
    EXPECT_FALSE(Screen::shows("锻造"));
    player->m_vipLevel = 7;
    // The panel has not been refreshed since level 5, so this presses the button drawn then. The
    // question names the price before anything is bought.
    Screen::press("补齐锻造");
    Screen::waitFor("您的材料不足，是否花费9钻石、240银币将现有的材料直接锻造成该物品？");
    TAVBag::instance()->addItem(row(kDust), 3);
    EXPECT_FALSE(isOffered()) << "nothing is missing";
}

TEST_F(TAVForgeViewTest, LetsGemsBeTakenOutWhenThereIsNoOtherOne) {
    TAVPlayerItem* sword = wear(kSword, kSwordPlace);
    // The only gem sits in the sword and the bag holds none.
    sword->setGem(0, kGem);
    openPanel(PanelForgeItemInfo::Gems)->refreshViewByPlayerItem(sword);
    EXPECT_TRUE(Screen::shows("Lv10"));
    const std::vector<engine::Button*> sockets = Screen::all<engine::Button>();
    // The sockets are tapped by index below, so the number of buttons on the screen has to be the
    // expected one.
    ASSERT_EQ(sockets.size(), 6u);
    // The second socket is empty and there is nothing to put in, so only a message appears. The
    // first one must still open the choice that takes its gem out.
    engine::TestDriver::tap(sockets[1]);
    Screen::waitFor("你没有任何宝石");
    engine::TestDriver::tap(sockets[0]);
    engine::TestDriver::frames(20);
    EXPECT_TRUE(Screen::shows("卸下宝石"));
}
