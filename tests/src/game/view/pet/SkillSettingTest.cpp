/*
 * Checks the views that show, choose and forget a pet's skills. The fixture builds a pet without a
 * player or server and teaches it exactly three skills; each test hands it, or rows of the skill
 * table, to one view. The tests press entries by name and then compare the texts on the screen
 * with the lists kept by the pet or the view.
 */
#include <gmock/gmock.h>

#include "game/view/pet/PanelAutoSkill.h"
#include "game/view/pet/PanelPetSelectSkillList.h"
#include "game/view/pet/PanelPetSkillList.h"
#include "game/view/pet/PanelSetSkillSelect.h"
#include "game/view/pet/TAVSetSkillSelectPopupView.h"
#include "tests/support/GameTables.h"
#include "tests/support/LearnedSkill.h"
#include "tests/support/PetOfKind.h"
#include "tests/support/Screen.h"
#include "tests/support/ViewTest.h"

using engine::TestDriver;
using testing::ElementsAre;

namespace {

constexpr int32_t kBite = 1601, kLick = 1604, kFur = 1605;

/// The views that set what a pet does in fights, with a pet that knows two skills for them and one that
/// always works.
class SkillSetting : public ViewTest {
protected:
    SkillSetting() {
        // Drops whatever skills the pet was created with, so that the lists hold just these three.
        pet->m_skillHash.clear();
        for (const int32_t id : {kBite, kLick, kFur}) learn(id);
    }

    void learn(int32_t id, uint8_t type = 0) const {
        TAVModelSkill* skill = learnedSkill(id, 2);
        skill->m_type = type;
        pet->addSkill(skill);
    }

    template <class View>
    View* add(View* view) const {
        view->setPosition(45, 150);
        scene->addChild(view);
        TestDriver::frame();
        return view;
    }

    // Declared before the pet, so the tables are loaded when petOfKind runs.
    const GameTables tables;
    const engine::Ref<TAVPet> pet = petOfKind(40210001, 30);
};

}  // namespace

TEST_F(SkillSetting, EmptiesAPlaceOfAutomaticFights) {
    // The second one isn't learned, and there is no fourth place.
    pet->m_autoSkillList = {kLick, kFur + 1, 0};
    PanelAutoSkill* places = add(PanelAutoSkill::createView());
    places->setModel(pet);
    // The view is named as its own listener: after a skill is taken down, the text must vanish
    // without the test refreshing it.
    places->setNeedRefreshView(places);
    places->refreshView();
    EXPECT_THAT(shownTexts(places), ElementsAre("舔舔伤口"));

    Screen::press("舔舔伤口");
    EXPECT_TRUE(Screen::shows("选择技能"));
    Screen::press("取下");
    EXPECT_FALSE(Screen::shows("选择技能"));
    EXPECT_THAT(shownTexts(places), ElementsAre());
    // The place is set to 0 and not erased, so the others keep their positions.
    EXPECT_THAT(pet->m_autoSkillList, ElementsAre(0, kFur + 1, 0));
}

TEST_F(SkillSetting, ChoosesAmongSkillsOfOneKind) {
    TAVSetSkillSelectPopupView* choice = TAVSetSkillSelectPopupView::create();
    choice->setData(pet, PanelSetSkillSelect::ActiveSkill, 0);
    scene->addChild(choice);
    EXPECT_TRUE(Screen::shows("咬一口") && Screen::shows("LV2"));
    EXPECT_FALSE(Screen::shows("厚厚的毛")) << "it always works";
    Screen::press("设置");
    EXPECT_FALSE(Screen::shows("选择技能"));
}

TEST_F(SkillSetting, ListsWhatCanBeForgotten) {
    // Type 1 sets this skill apart: it is listed like the others, but forgetting it isn't offered.
    learn(kLick, 1);
    PanelPetSkillList* list = add(PanelPetSkillList::createView());
    list->setPet(pet);
    list->refreshView();
    EXPECT_TRUE(Screen::shows("咬一口") && Screen::shows("遗忘"));
    // The offset is counted from where add() put the view, which gives 193, 541 on the screen.
    TestDriver::tap(45 + 148, 150 + 391);  // the second place
    EXPECT_TRUE(Screen::shows("舔舔伤口"));
    EXPECT_FALSE(Screen::shows("遗忘"));
    Screen::press("被动");
    EXPECT_TRUE(Screen::shows("厚厚的毛"));
    Screen::press("遗忘");
    EXPECT_TRUE(Screen::shows("确认遗忘技能吗？"));
    Screen::press("取消");
    Screen::press("自动");
    EXPECT_FALSE(Screen::shows("厚厚的毛"));
}

TEST_F(SkillSetting, SelectsTwoOfFour) {
    PanelPetSelectSkillList* list = add(PanelPetSelectSkillList::createView());
    CGameData* rows = CGameData::instance();
    list->setSkillMap(
        {{0, rows->getSkill(kBite, 1)}, {1, rows->getSkill(kLick, 1)}, {2, rows->getSkill(kFur, 1)}});
    list->refreshView();
    EXPECT_EQ(list->getIndex(rows->getSkill(kLick, 1)), 1);
    // The level counts as well as the id: the same skill at level 2 isn't in the map.
    EXPECT_EQ(list->getIndex(rows->getSkill(kLick, 2)), -1);
    for (const char* name : {"咬一口", "舔舔伤口", "厚厚的毛"}) Screen::press(name);
    // Two can be selected at most. The third press pushes out the oldest, 0, and leaves 1 and 2.
    EXPECT_TRUE(!list->isSelected(0) && list->getSelectSkill(0) == 1 && list->getSelectSkill(1) == 2);
    Screen::press("舔舔伤口");
    EXPECT_FALSE(list->isSelected(1));
    // Pressing a selected skill drops it, and the remaining one moves up to the first position.
    EXPECT_EQ(list->getSelectSkill(0), 2);
}
