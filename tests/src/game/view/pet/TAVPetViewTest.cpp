/*
 * Checks the pet window against the servers: buying places, releasing a pet, setting up the battle
 * line and opening the encyclopaedia. Battle orders go through the action manager, other steps
 * through buttons. Nearly every step ends in a wait for a text or a position, because the result
 * comes with an answer. Refusals are checked as well, by their message and by the state that must
 * stay as it was.
 */
#include "game/view/pet/TAVPetView.h"

#include <gmock/gmock.h>

#include "game/data/TAVAction.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/data/config/TAVGameCfg.h"
#include "game/data/item/TAVBag.h"
#include "game/data/player/TAVPlayer.h"
#include "game/view/pet/PanelPetInfoViewBig.h"
#include "game/view/pet/PanelPetList.h"
#include "game/world/pet/PetWikiMgr.h"
#include "services/Player.h"
#include "tests/services/Notes.h"
#include "tests/services/Visitor.h"
#include "tests/support/InThePetWindow.h"

using testing::Contains;

namespace {

constexpr int32_t kMain = TAVPlayer::MainBattlePosition;

class PetWindow : public InThePetWindow {
protected:
    // The second number is the battle position for SetBattlePet and stays 0 for actions that don't
    // need one. No frames are run here, so the caller has to wait for the effect.
    static void order(int action, int32_t petID, int32_t second = 0) {
        auto* order = new TAVAction(action, petID);
        order->intParams[1] = second;
        TAVActionManager::instance()->addAction(order);
    }

    /// The page of a pet, as it lies over the list.
    static engine::Node* openPage(TAVPet* pet) {
        engine::Layer* page = engine::Layer::create();
        page->setTag(1001);
        auto* card = PanelPetInfoViewBig::createView();
        card->setPet(pet);
        page->addChild(card);
        PanelPetList* list = runningScene<TAVPetScene>()->getView()->getPetList();
        // The list is hidden before the page is added, otherwise the page would be hidden with it.
        for (engine::Node* child : list->children()) child->setVisible(false);
        list->addChild(page);
        return page;
    }
};

}  // namespace

TEST_F(PetWindow, SellsPlacesForDiamonds) {
    enterWith({1}, 60);
    Screen::waitFor("当前宠物栏:2/10");
    EXPECT_TRUE(Screen::shows("花环羊") && Screen::shows("第1"));
    Screen::press("增加宠物栏");
    Screen::press("确定");
    Screen::waitFor("当前宠物栏:2/11");
    // The player started with 60, so the place cost 50, and the 10 left can't pay for another.
    EXPECT_EQ(player().getMoney1(), 10);

    Screen::press("增加宠物栏");
    Screen::press("确定");
    Screen::waitFor("钻石不够。");
    EXPECT_TRUE(Screen::shows("当前宠物栏:2/11"));

    // At the limit the refusal comes straight away, without a question to confirm.
    player().m_maxPetCount = TAVGameCfg::MAX_PET_SLOT_COUNT;
    Screen::press("增加宠物栏");
    Screen::waitFor("已经达到最大宠物栏数量");
}

TEST_F(PetWindow, LetsAPetGoForAReward) {
    Visitor neighbour(servers(), "栗子");
    enterWith({});
    neighbour.ask("13:0");
    const int32_t bread = 50013;
    const int32_t before = player().getBag()->getItemCountFromBag(bread);
    // The reference keeps the page alive after it has left the stage, so that it can still be
    // asked below.
    const engine::Ref<engine::Node> page = openPage(player().getPet(pet(0)));
    EXPECT_TRUE(Screen::shows("0/100"));
    Screen::press("喂养");
    Screen::waitFor("没有可用的经验药哦!");

    Screen::press("放生");
    Screen::press("取消");
    EXPECT_TRUE(page->isOnStage());
    Screen::press("放生");
    Screen::press("确定");
    Screen::waitFor("当前宠物栏:0/10");
    EXPECT_FALSE(page->isOnStage());
    EXPECT_EQ(player().getBag()->getItemCountFromBag(bread), before + 1);
    // The released pet was the main fighter, and its position must be empty, too.
    EXPECT_EQ(player().getMainBattlePetID(), 0);
    EXPECT_THAT(notes::of(neighbour.ask("13:0")), Contains("123")) << "it no longer walks along";
}

TEST_F(PetWindow, LetsPetsFightAsFarAsTheLeadershipGoes) {
    constexpr int32_t kFirst = 0, kLast = 9;
    // pet(0) is the sheep in the main place, pet(1) the dragon, pet(2) a second sheep and pet(3)
    // of kind 20.
    enterWith({10, 40210001, 20});
    const auto standsAt = [](int32_t position, int32_t id) {
        // Copies both numbers, since the condition is called after standsAt has returned.
        return [=] { return player().getBattlePetIDByPos(position) == id; };
    };
    order(TAVActionType::SetBattlePet, pet(1), kFirst);
    Screen::waitUntil(standsAt(kFirst, pet(1)), "the dragon");
    order(TAVActionType::SetBattlePet, pet(2), kLast);
    // Refused because the first sheep is already in the line.
    Screen::waitFor("同一种宠物只能上阵一只。");
    order(TAVActionType::SetBattlePet, pet(3), kLast);
    Screen::waitFor("领导力不够。");
    EXPECT_EQ(player().getBattlePetIDByPos(kLast), 0);

    order(TAVActionType::SetBattlePet, pet(1), kMain);
    Screen::waitUntil(standsAt(kMain, pet(1)), "the dragon in the place of the sheep");
    EXPECT_FALSE(player().isBattlePet(pet(0)));
    // Moving to the main place frees the old one: the dragon never stands in two places, and the
    // sheep drops out.
    EXPECT_EQ(player().getBattlePetIDByPos(kFirst), 0);
    order(TAVActionType::RestPet, pet(1));
    Screen::waitUntil(standsAt(kMain, 0), "nobody");
}

TEST_F(PetWindow, OpensTheEncyclopaediaWithWhatTheServerTells) {
    constexpr int kAllRaces = 0;
    enter([](services::Player& player) { player.nextMission = 655; });
    openWindow();
    Screen::press("图鉴");
    // The total comes from the manager, so the test holds however many kinds the tables list.
    Screen::waitFor("1/" + std::to_string(PetWikiMgr::instance()->getMaxPetWikiCountByRace(kAllRaces)));
}
