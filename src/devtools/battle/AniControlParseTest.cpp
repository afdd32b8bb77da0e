/*
 * Plays battle actions that are written as text records. A sample holds the line of the player's
 * action, its effects and the places of the monsters, and its menu entry joins action and effects
 * into lines. resetBattle() then clears the shared battle, puts in new fighters, turns the lines
 * into a plan and the plan into a group of steps, and hands that group to the processor. Battle
 * and processor are shared instances, so what the last sample left must go before the next one is
 * set up.
 */
#include "devtools/battle/AniControlParseTest.h"

#include "devtools/battle/BattleAniSceneLayer.h"
#include "devtools/mock/TAVMock.h"
#include "devtools/mock/TAVMockBattle.h"
#include "game/battle/TAVAniControlGroup.h"
#include "game/battle/TAVAniControlProcessor.h"
#include "game/battle/TAVBattle.h"
#include "game/battle/TAVControlCreator.h"
#include "game/data/item/TAVBag.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/tree/ColorLayer.h"

namespace {

// The player's position. The samples also write this 15 out in their effects and in the plans that
// don't come from skill(), so a change here must be made there too.
constexpr int kPlayer = 15;

struct Effect {
    int target, attrID, changeValue, atkEffSprID, targetColSprID, atkHitType;
};

// A place that an effect names must be the player's or be listed in monsters: the second sample
// hits 8 and 5, and so lists {8, 5}.
struct Sample {
    const char* label;
    std::string plan;
    std::vector<Effect> effects;
    std::vector<int> monsters;
};

// The player is the actor, and planType and status stay 1. For example, skill(6, "碎冰", 7, 203, 0,
// 5, 1) gives target=6, actorReadyAniID=7, actorSkillReadySprID=203, actorMoveType=0,
// actorAttackAniID=5 and actorAtkColType=1.
std::string skill(int target, const char* name, int ready, int readySprite, int move, int attack,
                  int collision) {
    return engine::formatted(
        "actor=%d target=%d planType=1 status=1 msg= dialog=%s[USE_SKILL] actorReadyAniID=%d "
        "actorSkillReadySprID=%d actorMoveType=%d actorAttackAniID=%d actorAtkColType=%d",
        kPlayer, target, name, ready, readySprite, move, attack, collision);
}

// The effect {8, 16, -584, 503, 304, 0} becomes "target=8 attrID=16 changeValue=-584
// atkEffSprID=503 targetColSprID=304 atkHitType=0".
std::string lineOf(const Effect& effect) {
    return engine::formatted(
        "target=%d attrID=%d changeValue=%d atkEffSprID=%d targetColSprID=%d atkHitType=%d", effect.target,
        effect.attrID, effect.changeValue, effect.atkEffSprID, effect.targetColSprID, effect.atkHitType);
}

// The effects have attributes that change no bar and no number: this test is only about the motions.
const std::vector<Sample>& samples() {
    // Static, because the menu handlers keep references to these elements after the constructor
    // has returned.
    static const std::vector<Sample> all = {
        {"火球术 ",
         skill(8, "火球术", 7, 202, 0, 5, 1),
         {{15, 17, -20, 0, 0, 0}, {8, 59, 2, 0, 0, 0}, {8, 16, -584, 503, 304, 0}, {8, 16, -30, 0, 304, 0}},
         {8}},
        {"火球术2 ",
         skill(8, "火球术", 7, 202, 0, 5, 1),
         {{15, 17, -20, 0, 0, 0},
          {8, 59, 2, 0, 0, 0},
          {8, 16, -1000, 503, 304, 0},
          {8, 16, -500, 0, 304, 0},
          {5, 16, -1000, 503, 304, 0},
          {5, 16, -500, 0, 304, 0}},
         {8, 5}},
        {"Arrow",
         skill(8, "箭", 7, 202, 0, 5, 1),
         {{15, 17, -20, 0, 0, 0},
          {8, 59, 2, 0, 0, 0},
          {8, 16, -1, 515, 304, 0},
          {5, 16, -1, 516, 304, 0},
          {3, 16, -1, 514, 304, 0},
          {8, 16, -30, 0, 304, 0}},
         {8, 5, 3}},
        {"碎冰 ",
         skill(6, "碎冰", 7, 203, 0, 5, 1),
         {{15, 17, -30, 0, 0, 0}, {6, 59, 6, 0, 0, 0}, {6, 16, -527, 518, 306, 0}},
         {6}},
        {"暴风雪 ",
         skill(4, "暴风雪", 7, 203, 0, 5, 0),
         {{15, 17, -15, 0, 0, 0},
          {2, 59, 16, 0, 0, 0},
          {2, 16, -425, 0, 11, 0},
          {4, 59, 16, 0, 0, 0},
          {4, 16, -425, 0, 11, 0},
          {6, 16, 0, 0, 11, 1}},
         {2, 4, 6}},
        {"顺劈斩 ",
         skill(8, "顺劈斩", 7, 206, 1, 5, 0),
         {{15, 17, -66, 0, 0, 0},
          {2, 59, 6, 0, 0, 0},
          {2, 16, -471, 0, 301, 0},
          {4, 59, 6, 0, 0, 0},
          {4, 16, -445, 0, 301, 0},
          {6, 59, 6, 0, 0, 0},
          {6, 16, -459, 0, 301, 0}},
         {2, 4, 6}},
        {"方阵守护 ",
         skill(8, "方阵守护", 0, 206, 0, 6, 0),
         {{15, 17, -120, 0, 0, 0}, {15, 59, 7, 0, 0, 0}},
         {8}},
        {"旋风斩 ",
         skill(6, "旋风斩", 7, 206, 1, 5, 0),
         {{15, 17, -15, 0, 0, 0},
          {4, 16, -560, 509, 301, 0},
          {6, 16, -784, 509, 301, 2},
          {8, 16, -547, 509, 301, 0}},
         {4, 6, 8}},
        {"抓宠成功 ", "actor=15 target=4 planType=5 status=1 msg= dialog=赤虫[CATCH_PET]", {}, {4}},
        {"抓宠失败 ", "actor=15 target=4 planType=5 status=0 msg= dialog=赤虫[CATCH_PET]", {}, {4}},
        {"使用物品 ",
         "actor=15 target=15 planType=2 status=1 msg= dialog=纱布[USE_ITEM]",
         {{15, 16, 250, 0, 0, 0}},
         {0}},
        {"逃跑成功 ", "actor=15 target=0 planType=4 status=1 msg= dialog=[ESCAPE]", {}, {0}},
        {"Normal Attack",
         "actor=15 target=0 planType=0 status=1 msg= dialog= actorReadyAniID=0 actorSkillReadySprID=0 "
         "actorMoveType=1 actorAttackAniID=0 actorAtkColType=0",
         {{0, 16, -70, 0, 0, 0}},
         {0}},
    };
    return all;
}

// The action must come first, as resetBattle() expects. A sample without effects, such as an
// escape, gives just that one line.
std::vector<std::string> linesOf(const Sample& sample) {
    std::vector<std::string> lines{sample.plan};
    for (const Effect& effect : sample.effects) lines.push_back(lineOf(effect));
    return lines;
}

}  // namespace

AniControlParseTest::AniControlParseTest() {
    createDisplayLayer();
    scheduleUpdate();
    std::vector<SubTest> tests;
    // Each handler captures a reference to an element of the static list, not to a copy in this
    // loop, so it is still valid when the entry is chosen later.
    for (const Sample& sample : samples())
        tests.push_back({sample.label, [&] { resetBattle(linesOf(sample), sample.monsters); }});
    createTestMenu(tests);
    setMenuHeight(325);  // below the player
}

// Starts one sample at once, so that the scene isn't empty before a choice. The text is that
// sample's label, including the space at its end.
void AniControlParseTest::onEnter() {
    BaseTest::onEnter();
    subTestSelected("使用物品 ");
}

void AniControlParseTest::resetBattle(const std::vector<std::string>& lines,
                                      const std::vector<int>& monsterPositions) {
    // This must come before the new stage and the new fighters: it cleans up the processor and
    // empties every position, so later it would take them away again.
    BattleAniSceneLayer::clearStage();
    addChildToDisplay(TAVBattleSceneLayer::create());
    TAVMock::setupWorld();
    engine::log("TAVBag:%s", TAVBag::instance()->toString().c_str());
    TAVMockBattle::createByPosition(kPlayer, monsterPositions);
    const TAVBattle* battle = TAVBattle::instance();
    battle->updateAllDisplayValue();

    // The group is filled completely before the processor gets it.
    TAVAniControlGroup* steps = TAVAniControlGroup::create();
    TAVControlCreator::addControlByAnim(steps, TAVMockBattle::createAnimPlan(lines));
    TAVAniControlProcessor::instance()->addControl(steps);
    battle->updateAllDisplayValue();
}
