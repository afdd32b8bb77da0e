#include <cmath>

#include "game/TAVActionManager.h"
#include "game/data/pet/TAVPet.h"
#include "game/scene/TAVPetScene.h"
#include "game/view/pet/PanelNewPetInfo.h"
#include "game/view/pet/PanelPetInfoViewBig.h"
#include "game/view/pet/PetMenuView.h"
#include "game/view/pet/PetPopupView.h"
#include "game/view/pet/TAVPetFruitPopupView.h"
#include "game/view/widget/TAVBar.h"
#include "tests/support/InTheGame.h"
#include "tests/support/PetOfKind.h"

using services::Item;
using services::Player;

namespace {

class PetGrowth : public InTheGame {
protected:
    /// With these in the bag, and one more pet of each kind.
    static void enterWith(const std::vector<Item>& items, int32_t petLevel,
                          const std::vector<int32_t>& kinds = {}) {
        enter([&](Player& player) {
            player.pets.front().level = petLevel;
            player.items.insert(player.items.end(), items.begin(), items.end());
            for (const int32_t kind : kinds) {
                player.pets.push_back(player.pets.front());
                player.pets.back().model = kind;
                player.pets.back().name = "第" + std::to_string(kind);
            }
        });
        TAVSceneManager::gotoPet();
        Screen::waitUntil([] { return runningScene<TAVPetScene>() != nullptr; }, "the pets");
    }

    static TAVPet* pet(size_t number = 0) {
        std::vector<engine::Ref<TAVPet>> pets;
        CWorld::instance()->getMyPlayerData()->getPetList(pets);
        return pets.at(number);
    }

    template <class Popup>
    static Popup* open() {
        Popup* popup = Popup::create();
        popup->setPet(pet());
        runningScene<TAVPetScene>()->addChild(popup);
        return popup;
    }

    static void order(int action, int32_t petID) {
        TAVActionManager::instance()->addAction(new TAVAction(action, petID));
        engine::TestDriver::frames(2);
    }
};

}  // namespace

TEST_F(PetGrowth, FruitsFitTheKindOfAttack) {
    constexpr int32_t kMelee = 1, kMagic = 2, kNeither = 0;
    enterWith({}, 1);
    auto* popup = open<TAVPetFruitPopupView>();
    for (const auto& [attackType, melee, magic] :
         {std::tuple(kMelee, true, false), {kMagic, false, true}, {kNeither, false, false}}) {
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
    for (const TAVBar* bar : Screen::all<TAVBar>()) EXPECT_TRUE(std::isfinite(bar->getBarPercent()));
    EXPECT_EQ(Screen::all<TAVBar>().size(), 9u);
}

TEST_F(PetGrowth, OtherPetsRaiseAPet) {
    constexpr engine::Point kPlaces[] = {{110, 388}, {240, 388}, {370, 388}};
    enterWith({}, 5, {6, 20});
    pet(1)->m_quality = 3;
    pet(2)->m_quality = 4;  // a pity
    const auto choose = [&](int place, const std::string& name) {
        engine::TestDriver::tap(kPlaces[place].x, kPlaces[place].y);
        ASSERT_TRUE(Screen::foremost<PetMenuView>());
        EXPECT_FALSE(Screen::foremost<PetMenuView>() && shownTexts(Screen::foremost<PetMenuView>()).empty());
        Screen::press(name);
        EXPECT_FALSE(Screen::foremost<PetMenuView>());
    };
    order(TAVActionType::ShowPetLevelUp, pet()->m_id);
    Screen::press("升级");
    Screen::waitFor("要先选择宠物哦~");

    const auto kindName = [](int32_t kind) { return CGameData::instance()->getPetModel(kind)->name; };
    choose(0, kindName(6));
    EXPECT_TRUE(Screen::shows("第6"));
    const engine::LogCapture log = engine::TestDriver::captureLog();
    Screen::press("升级");
    engine::TestDriver::frames(2);
    EXPECT_TRUE(log.has("ActionDoPetUpLevel !!!! petID=" + std::to_string(pet()->m_id)));

    choose(1, kindName(20));
    engine::TestDriver::tap(kPlaces[2].x, kPlaces[2].y);
    Screen::waitFor("已经没有可以选择的宠物！ ");
    Screen::press("升级");
    Screen::waitFor("材料宠物将会消失，继续吗？ ");
    Screen::press("取消");

    pet()->m_level = static_cast<int16_t>(TAVGameCfg::MAX_PLAYER_LEVEL);
    Screen::press("升级");
    Screen::waitFor(pet()->m_name + "已经满级咯~");
}

TEST_F(PetGrowth, EachPopupOpensFromTheValues) {
    enterWith({}, 5);
    auto* popup = PetPopupView::create();
    popup->setData(pet());
    runningScene<TAVPetScene>()->addChild(popup);
    for (const char* button : {"强化", "还童", "升级", "恢复", "激发资质"}) {
        Screen::press(button);
        engine::TestDriver::frames(2);
        auto* opened = Screen::foremost<TAVBasePopupView>();
        ASSERT_NE(opened, popup) << button;
        EXPECT_TRUE(Screen::showsPart(pet()->m_name));
        opened->onClose();
    }

    const engine::LogCapture log = engine::TestDriver::captureLog();
    Screen::press("激发资质");
    Screen::press("激发11次");
    engine::TestDriver::frames(2);
    EXPECT_TRUE(log.has("ActionDoPetResetTalent11 !!!!"));
    Screen::foremost<TAVBasePopupView>()->onClose();
    Screen::press("还童");
    Screen::press("还童");
    Screen::press("确定");
    engine::TestDriver::frames(2);
    EXPECT_TRUE(log.has("ActionDoPetReset !!!! petID="));
}

TEST_F(PetGrowth, PopupsStayEmptyForAPetThatIsGone) {
    constexpr int32_t kNobody = 999999;
    enterWith({}, 5);
    const auto* window = Screen::foremost<TAVBasePopupView>();
    for (const int action :
         {TAVActionType::ShowPetImprove, TAVActionType::ShowPetReset, TAVActionType::ShowPetLevelUp,
          TAVActionType::ShowPetRecover, TAVActionType::ShowPetTalentReset}) {
        order(action, kNobody);
        ASSERT_NE(Screen::foremost<TAVBasePopupView>(), window) << action;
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
    constexpr engine::Point kFirstRow{238, 651};
    enterWith({}, 5);
    const auto page = [] { return Screen::foremost<PanelNewPetInfo>(); };
    order(TAVActionType::ShowPet, pet()->m_id);
    ASSERT_TRUE(page());
    engine::TestDriver::tap(kFirstRow.x, kFirstRow.y);
    EXPECT_EQ(Screen::all<PanelPetInfoViewBig>().size(), 1u) << "the list beneath opened a pet";
    Screen::press("返回");
    EXPECT_FALSE(page());
    EXPECT_TRUE(Screen::shows("宠物"));

    order(TAVActionType::ShowPet, pet()->m_id);
    Screen::foremost<PanelPetInfoViewBig>()->gotoPetListVeiw();
    EXPECT_FALSE(page());
    EXPECT_TRUE(Screen::shows("宠物")) << "only the page has closed";
}
