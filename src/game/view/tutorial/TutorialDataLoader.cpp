/*
 * Holds the table of the tutorials and turns an entry into a TutorialData object.
 * createTutorialData looks the number up, copies the condition and adds the steps that have a
 * text. The table is constant, and each successful call gives a new object with its own current
 * step. TutorialDataMgr builds its shared set this way, and TutorialMgr gets a separate copy for
 * the hint.
 */
#include "game/view/tutorial/TutorialDataLoader.h"

#include <algorithm>

#include "game/view/tutorial/TutorialData.h"
#include "platform/engine/base/ReleasePool.h"

namespace {

// Plain enough for a constexpr table; the TutorialStep with its std::string is made from it at run
// time.
struct Step {
    engine::Point point;
    const char* text = nullptr;  // null after the last step
};

struct Tutorial {
    TutorialData::TutorialID id;
    TutorialData::Condition condition;
    // Room for five steps, which PetImprove2 and MakeItem2 fill completely. A longer tutorial
    // doesn't compile until this number is raised.
    Step steps[5];
};

// A condition names just the parts that count: Test has none, so it can start at any time until it
// counts as done, and FindPath1 to FindPath3 tell three states of mission 101 apart. The texts
// have an effect, too: TutorialMgr::windowHasClosed looks for 离开 at their start, so a step that
// asks the player to leave must keep this beginning, and other steps must not get it.
constexpr Tutorial kTutorials[] = {
    {TutorialData::Test, {}, {{{100, 100}, "step1"}, {{200, 200}, "step2"}, {{300, 300}, "step3"}}},

    // The way to the next mission
    {TutorialData::FindPath1, {.mission = 101}, {{{238, 74}, "点击进行寻路"}}},
    {TutorialData::FindPath2, {.mission = 101, .accepted = true}, {{{238, 74}, "点击进行寻路"}}},
    {TutorialData::FindPath3, {.mission = 101, .completed = true}, {{{238, 74}, "点击进行寻路"}}},

    // Fights
    {TutorialData::BattleAttack,
     {.battleGroup = 1},
     {{{57, 70}, "点击进行攻击。"}, {{65, 425}, "选中一个目标。"}, {{408, 165}, "确认攻击！"}}},
    {TutorialData::BattleAutoAttack, {.battleGroup = 1}, {{{240, 220}, "点这里,我们可以采取自动战斗。"}}},
    {TutorialData::PetSetBattle, {.mission = 103, .accepted = true}, {}},
    {TutorialData::CatchPet,
     {.battleGroup = 185},
     {{{407, 70}, "点击这里使用宠物球捕捉宠物。"},
      {{70, 420}, "选择目标。"},
      {{408, 163}, "确认捕捉！"},
      {{408, 163}, "确认攻击!"}}},

    // Windows: first how to open them, then what to do there
    {TutorialData::PetImprove1,
     {.mission = 120, .completed = true},
     {{{120, 50}, "你有宠物可以进化了，点击宠物图标可进入进化界面"}}},
    {TutorialData::PetImprove2,
     {.prerequisite = TutorialData::PetImprove1},
     {{{238, 651}, "选择要进化的宠物"},
      {{377, 103}, "点击“进化”按钮，进入进化界面"},
      {{238, 124}, "点击“进化”按钮，开始进化"},
      {{425, 704}, "离开进化界面"},
      {{460, 775}, "离开宠物界面"}}},

    {TutorialData::MakeItem1,
     {.mission = 202, .completed = true},
     {{{50, 693}, "我们可以去人物界面或铁匠界面进行锻造，点击打开人物界面"}}},
    {TutorialData::MakeItem2,
     {.prerequisite = TutorialData::MakeItem1},
     {{{82, 728}, "点击\"属性\"按钮"},
      {{80, 485}, "选择要锻造的装备"},
      {{186, 85}, "点击锻造,进入锻造界面"},
      {{382, 282}, "确认对该装备进行锻造"},
      {{460, 775}, "离开"}}},

    {TutorialData::UsePetEgg1,
     {.mission = 111, .completed = true},
     {{{50, 693}, "恭喜你获得宠物蛋，点击打开人物界面打开背包"}}},
    {TutorialData::UsePetEgg2,
     {.prerequisite = TutorialData::UsePetEgg1},
     {{{57, 295}, "选择宠物蛋"}, {{400, 428}, "点击使用按钮，可获得宠物"}, {{460, 775}, "离开"}}},
    {TutorialData::UsePetEgg3,
     {.prerequisite = TutorialData::UsePetEgg2},
     {{{117, 50}, "点击打开宠物界面，可设置宠物出战"}}},
    {TutorialData::UsePetEgg4,
     {.prerequisite = TutorialData::UsePetEgg3},
     {{{358, 732}, "要设置宠物出战，我们要去到‘布阵’界面"},
      {{120, 495}, "点击一个空位"},
      {{240, 547}, "选择要出战的宠物"},
      {{460, 775}, "离开"}}},

    {TutorialData::LearnSkill1,
     {.mission = 149, .completed = true},
     {{{50, 693}, "你有技能可以学习，点击人物图标可进入技能界面"}}},
    {TutorialData::LearnSkill2,
     {.prerequisite = TutorialData::LearnSkill1},
     {{{396, 730}, "打开技能界面"}, {{390, 447}, "点击\"学习\"按钮，学习技能"}, {{460, 775}, "离开"}}},

    {TutorialData::UsePrayTicket1, {.mission = 203, .completed = true}, {{{120, 50}, "点击打开祝福界面"}}},
    {TutorialData::UsePrayTicket2,
     {.mission = 204, .prerequisite = TutorialData::UsePrayTicket1},
     {{{360, 730}, "点击\"祷告\"按钮，我们要去到‘祷告’界面"},
      {{135, 380}, "点这里进行祷告"},
      {{340, 312}, "确认进行祷告"}}},
};

}  // namespace

TutorialDataLoader* TutorialDataLoader::instance() {
    static TutorialDataLoader loader;
    return &loader;
}

TutorialData* TutorialDataLoader::createTutorialData(int id) const {
    const auto* found = std::ranges::find(kTutorials, id, [](const Tutorial& each) { return each.id; });
    if (found == std::end(kTutorials)) return nullptr;
    // The object goes away with the release pool unless the caller keeps it in a Ref.
    auto* data = engine::autoreleased(new TutorialData(found->id, found->condition));
    // Unused places have a null text and are skipped, so CatchPet, with four texts, gets the steps
    // 0 to 3.
    int index = 0;
    for (const Step& step : found->steps) {
        if (step.text) data->addStep(index++, step.point, step.text);
    }
    return data;
}
