/*
 * Checks the skill pages of a pet: ordering skills by dragging, raising them with books and
 * switching the automatic ones. The fixture gives the first pet two known skills and opens its
 * page; drags and taps then go to places in the skill row. A new order first lives on the page and
 * reaches the servers when the player goes back. Several tests delay or cut off an answer, so that
 * it meets another page, a missing pet or no game at all.
 */
#include <gmock/gmock.h>

#include "game/data/pet/TAVPetModel.h"
#include "game/data/player/TAVPlayer.h"
#include "game/net/TAVNetwork.h"
#include "game/view/TAVLoadingBar.h"
#include "game/view/login/TAVLoginScene.h"
#include "game/view/pet/PanelPetSkillInfo.h"
#include "platform/engine/base/Clock.h"
#include "services/Player.h"
#include "tests/support/InThePetWindow.h"
#include "tests/support/RetryInterval.h"
#include "tests/support/SkillRow.h"

using engine::TestDriver;
using services::Player;
using testing::ElementsAre;

namespace {

constexpr engine::Point kOnCard{240, 600};

/// The page of a pet that knows two skills for fights, opened by a tap on its row.
class PetSkillPages : public InThePetWindow, public SkillRow<268> {
protected:
    // The change runs last, so a test can override the level, skills or items set here.
    static void openPage(const std::function<void(Player&)>& change = [](Player&) {}) {
        enter([&change](Player& player) {
            services::Pet& rabbit = player.pets.front();
            rabbit.model = 10110011;
            rabbit.name = "月兔";
            rabbit.level = 16;
            rabbit.skills = {{.id = kLick, .level = 1}, {.id = kHiccup, .level = 1}};
            change(player);
        });
        openPets();
    }
    static void openPets() {
        openWindow();
        tapFirstRow();
    }
    /// While an answer is awaited, nothing can be pressed.
    static void goBackTo(const std::string& text) {
        // The back button is pressed again on each try, because a press during a pending answer is
        // lost.
        const auto arrives = [&text] {
            if (Screen::shows(text)) return true;
            Screen::press("返回");
            return false;
        };
        Screen::waitUntil(arrives, text);
    }

    static TAVPet& pet() { return *player().getPet(InThePetWindow::pet(0)); }

    static constexpr int32_t kLick = 1604, kHiccup = 1603;
};

}  // namespace

TEST_F(PetSkillPages, LetAFingerOrderTheSkills) {
    openPage();
    const std::vector<int32_t> before = order();
    // Four places, of which the first two hold the skills in the order they were given; the rest
    // are empty.
    ASSERT_EQ(before.size(), 4U);
    ASSERT_THAT(std::vector(before.begin(), before.begin() + 2), ElementsAre(kLick, kHiccup));
    std::vector<int32_t> swapped = before;
    std::swap(swapped[0], swapped[1]);

    drag(place(0), place(1));
    EXPECT_EQ(order(), swapped);
    EXPECT_FALSE(Screen::shows("升级需求:")) << "a drag is no tap";
    // The swap hasn't been sent yet, so a refresh restores the stored order.
    runningScene<TAVPetScene>()->refreshSkill();
    EXPECT_EQ(order(), before) << "another answer of the server brings back the order that it keeps";
    drag(place(0), place(1));
    EXPECT_EQ(order(), swapped);

    // An empty place and the card are no targets: the skill returns to where it was.
    for (const engine::Point& elsewhere : {place(3), kOnCard}) {
        drag(place(0), elsewhere);
        EXPECT_EQ(order(), swapped);
    }
    drag(place(3), place(0));  // nothing to be moved there
    EXPECT_EQ(order(), swapped);

    // Caught on its way home, a skill still finds its place; and so it does when the finger is taken away.
    hold(place(1), kOnCard);
    TestDriver::touchUp(kOnCard.x, kOnCard.y);
    // Six frames are too few for the skill to get home, so the next hold catches it in flight.
    TestDriver::frames(6);
    hold(place(1), kOnCard);
    TestDriver::touchCancel();
    TestDriver::frames(20);
    EXPECT_EQ(order(), swapped);

    Screen::press("返回");
    // Going back sends the order. The player comes back only after it has arrived, so the last
    // check reads what the servers kept.
    Screen::waitUntil([] { return pet().getAutoSkill(0) == kHiccup; }, "the order that the servers keep");
    comeBack();
    openPets();
    EXPECT_EQ(order(), swapped);
}

/// The answer would never come, and the title would wait for it.
TEST_F(PetSkillPages, AskNothingWhenThePlayerLeavesTheGame) {
    constexpr int kAttempts = 5;
    const RetryInterval interval(10);
    openPage();
    TestDriver::tap(place(0).x, place(0).y);
    // Each of the five attempts is cut off, after which the game offers to leave.
    servers().order(services::Trouble::hungUp(), "d=14:", kAttempts);
    Screen::press("升级");
    Screen::waitFor("退出");
    Screen::press("退出");
    waitForScene<TAVLoginScene>("the title");
    // An idle network shows that no request was left waiting when the title appeared.
    EXPECT_TRUE(TAVNetwork::instance()->isIdle());
}

TEST_F(PetSkillPages, ShowASkillInPlaceOfTheCard) {
    openPage();
    EXPECT_TRUE(Screen::shows("放生"));
    TestDriver::tap(place(0).x, place(0).y);
    EXPECT_TRUE(Screen::shows("舔舔伤口") && Screen::shows("需要宠物的图画书0/1本"));
    EXPECT_FALSE(Screen::shows("放生"));
    TestDriver::tap(kOnCard.x, kOnCard.y);  // reaches neither the card nor the list
    // The first step back returns from the skill to the card, the second from the card to the
    // list.
    Screen::press("返回");
    EXPECT_TRUE(Screen::shows("放生"));
    Screen::press("返回");
    EXPECT_TRUE(Screen::shows("增加宠物栏"));
}

TEST_F(PetSkillPages, RaiseASkillWithBooks) {
    openPage([](Player& player) { player.items = {{.slot = 20, .id = 310020, .count = 3}}; });
    TestDriver::tap(place(1).x, place(1).y);
    EXPECT_TRUE(Screen::shows("需要宠物的图画书3/1本"));
    Screen::press("升级");
    // The text gives books owned and needed: one of three is spent, and the next level needs
    // three, so 3/1 becomes 2/3.
    Screen::waitFor("需要宠物的图画书2/3本");
    EXPECT_FALSE(Screen::shows("放生")) << "the skill stays open";

    // The answer finds another page than the one that asked, or none, and a pet that is gone
    engine::Clock::advanceMillis(2000);
    servers().order(services::Trouble::slow(std::chrono::milliseconds(300)), "d=14:");
    Screen::press("升级");
    TAVLoadingBar::hide();  // as any other answer does: the next press gets through
    goBackTo("增加宠物栏");
    // With two books of three the request is refused, and the message must appear even though the
    // page that asked is closed.
    Screen::waitFor("要有3本“宠物的图画书”才行。");
    tapFirstRow();
    TestDriver::tap(place(0).x, place(0).y);
    player().removePet(pet().m_id);
    runningScene<TAVPetScene>()->refreshSkill();
    // The other skill is still at its first level and needs one book. The open page keeps showing
    // it after its pet has gone.
    EXPECT_TRUE(Screen::shows("需要宠物的图画书2/1本"));
    Screen::press("返回");
    Screen::press("返回");
    Screen::waitFor("当前宠物栏:0/10");
}

TEST_F(PetSkillPages, LightWhatThePetUsesOnItsOwn) {
    openPage([](Player& player) {
        player.pets.front().level = 4;
        // Leaves only the first skill, so the pet has nothing to put in the other places.
        player.pets.front().skills.pop_back();
    });
    PanelPetSkillInfo* panel = PanelPetSkillInfo::createView();
    panel->setData(&pet(), TAVSkill::Active);
    runningScene<TAVPetScene>()->addChild(panel);
    // The lights are 97 apart: number 0 is at x = 144, number 2 at 338 and number 3 at 435.
    const auto tapLight = [](int number) { TestDriver::tap(144 + 97 * static_cast<float>(number), 166); };
    tapLight(2);
    Screen::waitFor("技能未开启");
    tapLight(3);
    Screen::waitFor("没有该技能");
    // Neither refused tap has changed the first place.
    EXPECT_EQ(pet().getAutoSkill(0), kLick);
    tapLight(0);
    panel->removeFromParent();
    // Switching the light off leaves 0 in the first place, which means no skill.
    Screen::waitUntil([] { return pet().getAutoSkill(0) == 0; }, "a pet that does nothing on its own");
}
