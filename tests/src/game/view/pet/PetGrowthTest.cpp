/*
 * Checks the ways to raise a pet: fruits, pills, potions, listed items and other pets, along with
 * the popups that offer them. Most tests prepare the player's data, open the pet window and press
 * buttons by their text. Using an item is settled by the servers, so a test waits until the count
 * in the bag has dropped before it looks at the pet. The clock is moved by hand, because the
 * buttons ignore a press that follows too soon. Other popups are opened through the action
 * manager, some of them for a pet that doesn't exist.
 */
#include <cmath>

#include "game/data/TAVAction.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/data/config/TAVGameCfg.h"
#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVItem.h"
#include "game/data/player/AttackType.h"
#include "game/data/player/TAVPlayer.h"
#include "game/view/item/ItemIcon.h"
#include "game/view/pet/PanelNewPetInfo.h"
#include "game/view/pet/PanelPetInfoViewBig.h"
#include "game/view/pet/PetMenuView.h"
#include "game/view/pet/PetPopupView.h"
#include "game/view/pet/PetUseItemPopupView.h"
#include "game/view/pet/TAVPetFruitPopupView.h"
#include "game/view/widget/TAVBar.h"
#include "platform/engine/base/Clock.h"
#include "services/Player.h"
#include "tests/support/InThePetWindow.h"
#include "tests/support/PetOfKind.h"

namespace {

constexpr int32_t kHpFruit = 64640202, kSmallPill = 64740001, kSyrup = 50020, kDearSyrup = 50021;

class PetGrowth : public InThePetWindow {
protected:
    /// On the page of the sheep, with these in the bag. The story has gone far enough for all of it.
    static void openPage(const std::vector<services::Item>& items, int32_t level) {
        // The items are added to those the player already has, and all of it is set before the
        // window opens.
        enter([&](services::Player& player) {
            player.nextMission = 655;
            player.pets.front().level = level;
            player.items.insert(player.items.end(), items.begin(), items.end());
        });
        openWindow();
        tapFirstRow();
    }

    static TAVPet* sheep() { return player().getPet(pet(0)); }

    // The action is only handed to the manager here; the two frames let it be carried out before
    // the caller looks at the screen.
    static void order(int action, int32_t petID) {
        TAVActionManager::instance()->addAction(new TAVAction(action, petID));
        engine::TestDriver::frames(2);
    }

    static int left(int32_t itemID) { return TAVBag::instance()->getItemCountFromBag(itemID); }

    /// As soon as the page listens again.
    static void pressAgain(const std::string& text) {
        // Without the step of 1.5 seconds the press could fall into the pause after the last one
        // and be ignored, as FruitsRaiseAPetUntilItIsFull shows by turning the clock back.
        engine::Clock::advanceMillis(1500);
        Screen::press(text);
    }
};

}  // namespace

TEST_F(PetGrowth, FruitsRaiseAPetUntilItIsFull) {
    // Two separate stacks of the same fruit, 1 + 60, must be counted together as 61.
    openPage({{.slot = 40, .id = kHpFruit, .count = 1}, {.slot = 45, .id = kHpFruit, .count = 60}}, 12);
    Screen::press("果实");
    const int32_t maximum = sheep()->get(TAVAttrID::MaxFruitHpMax);
    const int32_t strength = sheep()->get(TAVAttrID::HpMax);
    ASSERT_GT(maximum, 0);
    EXPECT_TRUE(Screen::shows("HP:0/" + std::to_string(maximum)));
    EXPECT_TRUE(Screen::shows("61")) << "of both stacks";

    pressAgain("喂果实");
    const int64_t pressed = engine::Clock::nowMillis();
    Screen::waitUntil([] { return left(kHpFruit) == 60; }, "the first fruit eaten");
    EXPECT_GT(sheep()->get(TAVAttrID::HpMax), strength);
    // Back to the moment of the press, so that the next tap comes too soon however long the wait
    // for the first fruit took.
    engine::Clock::setMillis(pressed);
    for (engine::Button* button : Screen::all<engine::Button>())
        if (button->title() == "喂果实") engine::TestDriver::tap(button);  // too soon
    engine::TestDriver::frames(30);
    // Thirty frames later the count is still 60, so the early tap has used nothing.
    EXPECT_EQ(left(kHpFruit), 60);

    while (!Screen::shows("HP:已满级")) {
        const int before = left(kHpFruit);
        // Ends the test instead of looping on if the fruits run out before the pet is full.
        ASSERT_GT(before, 0);
        pressAgain("喂果实");
        // Waiting for the count to drop keeps the rounds apart: each press is answered before the
        // next one.
        Screen::waitUntil([=] { return left(kHpFruit) < before; }, "one more eaten");
        engine::TestDriver::frame();
    }
    const int rest = left(kHpFruit);
    pressAgain("喂果实");
    engine::TestDriver::frames(60);
    // A request sent by mistake would have been answered by now, so an unchanged count means that
    // no fruit was taken.
    waitForServers();
    EXPECT_EQ(left(kHpFruit), rest) << "none is wasted on a pet that is full";

    // The second icon stands for a fruit that isn't in the bag.
    engine::TestDriver::tap(Screen::all<ItemIcon>().at(1));
    pressAgain("喂果实");
    Screen::waitFor("你没有这种果实哦!");
}

TEST_F(PetGrowth, FruitsFitTheKindOfAttack) {
    constexpr AttackType kNeither{};
    openPage({}, 1);
    Screen::press("果实");
    auto* popup = Screen::foremost<TAVPetFruitPopupView>();
    ASSERT_TRUE(popup);
    // The first element gives the list its type, so the others can be plain braces. One popup is
    // given a new pet each round, so a line left over from the previous kind of attack would fail
    // the check.
    for (const auto& [attackType, melee, magic] :
         {std::tuple(MeleeAttack, true, false), {MagicAttack, false, true}, {kNeither, false, false}}) {
        TAVPet* other = petOfKind(1, 50);
        other->set(TAVAttrID::AtkType, attackType);
        popup->setPet(other);
        EXPECT_EQ(Screen::showsPart("物攻:0/"), melee) << attackType;
        EXPECT_EQ(Screen::showsPart("魔攻:0/"), magic) << attackType;
    }

    TAVPet* weak = petOfKind(1, 1);
    weak->set(TAVAttrID::BaseSpeed, 0);  // too little for any fruit
    popup->setPet(weak);
    EXPECT_TRUE(Screen::shows("速度:0/0"));
    // The maximum is 0 here, and a plain division of 0 by 0 would give a percentage that is not a
    // number.
    for (const TAVBar* bar : Screen::all<TAVBar>()) EXPECT_TRUE(std::isfinite(bar->getBarPercent()));
    // The count keeps the loop above from passing merely because no bar was found.
    EXPECT_EQ(Screen::all<TAVBar>().size(), 9u);
}

TEST_F(PetGrowth, PillsRaiseTheTalent) {
    openPage({{.slot = 40, .id = kSmallPill, .count = 2}}, 40);
    const int32_t talent = sheep()->getTalent();
    Screen::press("资质");
    // Read before any pill is used, so the popup must show the bonus that the pet has at this
    // point.
    const std::string bonus = std::to_string(sheep()->get(TAVAttrID::TalentHpMax));
    EXPECT_TRUE(Screen::shows(bonus));
    pressAgain("使用");
    Screen::waitUntil([] { return left(kSmallPill) == 1; }, "a pill used");
    // The popup gets a frame to show the new talent, which is compared with its text below.
    engine::TestDriver::frame();
    EXPECT_GT(sheep()->getTalent(), talent);
    EXPECT_TRUE(Screen::showsPart(std::to_string(sheep()->getTalent()) + "/"));

    // The third icon is a pill that the bag lacks; the refusal must leave the other kind
    // untouched, at 1.
    engine::TestDriver::tap(Screen::all<ItemIcon>().at(2));
    pressAgain("使用");
    Screen::waitFor("你没有这种资质丹哦!");
    EXPECT_EQ(left(kSmallPill), 1);
}

TEST_F(PetGrowth, AnAnswerMayComeAfterThePopupHasClosed) {
    openPage({{.slot = 40, .id = kSmallPill, .count = 2}}, 40);
    Screen::press("资质");
    // The delay must be ordered before the press. It leaves 200 milliseconds in which the popup
    // closes and the pet is removed, so the answer finds neither.
    servers().order(services::Trouble::slow(std::chrono::milliseconds(200)), "d=8:4:");
    pressAgain("使用");
    Screen::foremost<TAVBasePopupView>()->onClose();
    player().removePet(pet(0));  // and the pet is gone, too
    // The drop from 2 to 1 proves that the answer was handled; the frames after it give leftover
    // work on the closed popup a chance to show up.
    Screen::waitUntil([] { return left(kSmallPill) == 1; }, "a pill used");
    engine::TestDriver::frames(5);
}

TEST_F(PetGrowth, PotionsGiveExperience) {
    openPage({{.slot = 40, .id = kSyrup, .count = 2}}, 20);
    const int32_t experience = sheep()->getExp();
    const int16_t level = sheep()->m_level;

    Screen::press("喂养");
    pressAgain("星星糖浆");
    Screen::waitUntil([] { return left(kSyrup) == 1; }, "a potion drunk");
    // Either sign will do, since a pet that reaches a new level may be left with less experience
    // than before.
    EXPECT_TRUE(sheep()->getExp() > experience || sheep()->m_level > level);
    auto* potions = Screen::foremost<PetUseItemPopupView>();
    ASSERT_TRUE(potions);
    potions->onClose();
    EXPECT_FALSE(Screen::foremost<PetUseItemPopupView>());

    Screen::press("喂养");
    potions = Screen::foremost<PetUseItemPopupView>();
    ASSERT_TRUE(potions);
    // Takes the page away while the popup is still open, so that onClose has to manage without it.
    Screen::foremost<PanelPetInfoViewBig>()->gotoPetListVeiw();
    engine::TestDriver::frame();
    potions->onClose();
    EXPECT_FALSE(Screen::foremost<PetUseItemPopupView>()) << "it closes without its page, too";
}

TEST_F(PetGrowth, NoPotionTakesThePlaceOfOneThatIsUsedUp) {
    // The two potions lie side by side, and a single press is expected to use up the first.
    openPage({{.slot = 40, .id = kSyrup}, {.slot = 41, .id = kDearSyrup, .count = 2}}, 20);
    Screen::press("喂养");
    pressAgain("星星糖浆");
    Screen::waitUntil([] { return left(kSyrup) == 0; }, "the last one drunk");
    // The entry that was used up can still be pressed under its old name. It must answer that
    // nothing is left and not draw on the dearer potion, whose count stays 2.
    pressAgain("星星糖浆");
    Screen::waitFor("背包里已经没有这个了。");
    EXPECT_EQ(left(kDearSyrup), 2);
}

TEST_F(PetGrowth, ItemsOfAListAreUsedAtOnce) {
    constexpr int32_t kFruit = 50006;
    openPage({{.slot = 40, .id = kFruit, .count = 77}}, 60);
    order(TAVActionType::ShowPetImprove, sheep()->m_id);
    // The name comes from the game data, so the test doesn't depend on its wording.
    const std::string name = CGameData::instance()->getItem(kFruit)->name;
    EXPECT_TRUE(Screen::shows("77"));
    Screen::press(name);
    Screen::waitFor("76");
}

TEST_F(PetGrowth, OtherPetsRaiseAPet) {
    constexpr engine::Point kPlaces[] = {{110, 388}, {240, 388}, {370, 388}};
    // After this pet(0) is the sheep, pet(1) is of kind 6 and pet(2) of kind 20.
    enterWith({6, 20});
    player().getPet(pet(1))->m_quality = 3;
    player().getPet(pet(2))->m_quality = 4;  // a pity
    const auto choose = [&](int place, const std::string& name) {
        engine::TestDriver::tap(kPlaces[place].x, kPlaces[place].y);
        // A failed ASSERT leaves only this lambda; the test itself goes on after the call.
        ASSERT_TRUE(Screen::foremost<PetMenuView>());
        Screen::press(name);
        EXPECT_FALSE(Screen::foremost<PetMenuView>());
    };
    order(TAVActionType::ShowPetLevelUp, sheep()->m_id);
    Screen::press("升级");
    Screen::waitFor("要先选择宠物哦~");

    const auto kindName = [](int32_t kind) { return CGameData::instance()->getPetModel(kind)->name; };
    choose(0, kindName(6));
    EXPECT_TRUE(Screen::shows("第6"));
    const engine::LogCapture log = engine::TestDriver::captureLog();
    Screen::press("升级");
    engine::TestDriver::frames(2);
    // With the pet of quality 3 alone the request goes out unasked. Once the one of quality 4 is
    // added below, a question comes first.
    EXPECT_TRUE(log.has("ActionDoPetUpLevel !!!! petID=" + std::to_string(sheep()->m_id)));

    choose(1, kindName(20));
    // Of three pets one is being raised and two are chosen, so nobody is left for the third place.
    engine::TestDriver::tap(kPlaces[2].x, kPlaces[2].y);
    Screen::waitFor("已经没有可以选择的宠物！ ");
    Screen::press("升级");
    Screen::waitFor("材料宠物将会消失，继续吗？ ");
    Screen::press("取消");

    // Set after the materials were chosen: at the highest level the press must be refused before
    // the question about them appears.
    sheep()->m_level = static_cast<int16_t>(TAVGameCfg::MAX_PLAYER_LEVEL);
    Screen::press("升级");
    Screen::waitFor(sheep()->m_name + "已经满级咯~");
}

TEST_F(PetGrowth, EachPopupOpensFromTheValues) {
    enterWith({});
    auto* popup = PetPopupView::create();
    popup->setData(sheep());
    runningScene<TAVPetScene>()->addChild(popup);
    for (const char* button : {"强化", "还童", "升级", "恢复", "激发资质"}) {
        Screen::press(button);
        engine::TestDriver::frames(2);
        auto* opened = Screen::foremost<TAVBasePopupView>();
        ASSERT_NE(opened, popup) << button;
        EXPECT_TRUE(Screen::showsPart(sheep()->m_name));
        // Closing brings the first popup to the front again, where the next button is found.
        opened->onClose();
    }

    const engine::LogCapture log = engine::TestDriver::captureLog();
    Screen::press("激发资质");
    Screen::press("激发11次");
    engine::TestDriver::frames(2);
    // The log line shows that the request was made; its outcome isn't checked here.
    EXPECT_TRUE(log.has("ActionDoPetResetTalent11 !!!!"));
    Screen::foremost<TAVBasePopupView>()->onClose();
    Screen::press("还童");
    // The first press opens the popup, the second one is on the button inside it, and then the
    // question has to be confirmed.
    Screen::press("还童");
    Screen::press("确定");
    engine::TestDriver::frames(2);
    EXPECT_TRUE(log.has("ActionDoPetReset !!!! petID="));
}

TEST_F(PetGrowth, PopupsStayEmptyForAPetThatIsGone) {
    constexpr int32_t kNobody = 999999;
    enterWith({});
    // Remembered as the floor: whatever popup lies above it belongs to the round and is closed at
    // its end.
    const auto* window = Screen::foremost<TAVBasePopupView>();
    for (const int action :
         {TAVActionType::ShowPetImprove, TAVActionType::ShowPetReset, TAVActionType::ShowPetLevelUp,
          TAVActionType::ShowPetRecover, TAVActionType::ShowPetTalentReset}) {
        order(action, kNobody);
        ASSERT_NE(Screen::foremost<TAVBasePopupView>(), window) << action;
        // Every button with a title is tapped, to show that none of them needs a pet. Such a tap
        // may open or close popups, hence the loop below instead of one onClose.
        for (engine::Button* button : shown<engine::Button>(Screen::foremost<TAVBasePopupView>()))
            if (!button->title().empty()) engine::TestDriver::tap(button);
        while (Screen::foremost<TAVBasePopupView>() != window)
            Screen::foremost<TAVBasePopupView>()->onClose();
    }
    order(TAVActionType::ShowPet, kNobody);
    Screen::press("放生");
    Screen::press("确定");
    Screen::press("返回");
    EXPECT_FALSE(Screen::foremost<PanelNewPetInfo>());
}

TEST_F(PetGrowth, AllAboutAPetLiesOverTheWindow) {
    enterWith({});
    // Looks the page up anew at each call, since it is closed and opened again during the test.
    const auto page = [] { return Screen::foremost<PanelNewPetInfo>(); };
    order(TAVActionType::ShowPet, sheep()->m_id);
    ASSERT_TRUE(page());
    // The tap lands where the first row of the covered list lies. One info view means that the
    // page kept the touch to itself.
    engine::TestDriver::tap(kFirstRow.x, kFirstRow.y);
    EXPECT_EQ(Screen::all<PanelPetInfoViewBig>().size(), 1u) << "the list beneath opened a pet";
    Screen::press("返回");
    EXPECT_FALSE(page());
    EXPECT_TRUE(Screen::shows("宠物"));

    order(TAVActionType::ShowPet, sheep()->m_id);
    Screen::foremost<PanelPetInfoViewBig>()->gotoPetListVeiw();
    EXPECT_FALSE(page());
    EXPECT_TRUE(Screen::shows("宠物")) << "only the page has closed";
}
