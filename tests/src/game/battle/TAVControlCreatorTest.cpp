/*
 * Battle records are turned into steps by TAVControlCreator, and the list of steps is compared as
 * a line of words without playing any of them. stepsOf() gets that line from the text a
 * TAVAniControlGroup prints about itself, so the tests depend on the format of toString(). What
 * comes out depends on the battle as well as on the record: who has fallen, how much HP is left
 * and what the actor looks like. The HP is already counted while the steps are made.
 */
#include "game/battle/TAVControlCreator.h"

#include <gmock/gmock.h>

#include <sstream>

#include "game/battle/TAVAniControlGroup.h"
#include "tests/support/InABattle.h"

namespace {

enum HitType : int8_t { Normal = 0, Missed = 1, Critical = 2 };

class TAVControlCreatorTest : public InABattle {
protected:
    /// The steps that a record becomes, a word each: "SetAni9" is a motion. What hangs on a blow stands
    /// behind it.
    static std::string stepsOf(QVAnim* record) {
        TAVAniControlGroup* group = TAVAniControlGroup::create();
        TAVControlCreator::addControlByAnimList(group, {record});
        // Each step is expected on a line of its own, beginning with its class name; reading it as
        // a word skips the indentation. Lines with another beginning and message toasts are left
        // out.
        std::istringstream lines(group->toString(0));
        std::string steps;
        for (std::string line; std::getline(lines, line);) {
            std::istringstream words(line);
            std::string name;
            words >> name;
            const std::string prefix = "TAVAniControl";
            if (!name.starts_with(prefix) || name.ends_with("MsgToast")) continue;
            steps += (steps.empty() ? "" : " ") + name.substr(prefix.size());
            // The blank in front keeps a longer field name with the same ending from matching.
            // std::stoi stops at the first character after the number, so the rest of the line
            // does no harm.
            const std::string motion = " m_animationID=";
            if (const size_t at = line.find(motion); at != std::string::npos) {
                steps += std::to_string(std::stoi(line.substr(at + motion.size())));
            }
        }
        return steps;
    }

    static QVAnimPlan::Plan planWith(QVAnimPlan::Plan plan, const std::vector<QVAnimAffect>& effects,
                                     int8_t status = 0) {
        for (const QVAnimAffect& each : effects) plan->addAnimAffect(each);
        plan->setStatus(status);
        return plan;
    }
};

}  // namespace

TEST_F(TAVControlCreatorTest, EveryActionHasItsSteps) {
    constexpr int8_t kStays = 0, kFlies = 1, kSucceeds = 1;
    constexpr int32_t kArrow = 502;
    const auto hit = effect(0, TAVAttrID::Hp, -10);
    // A copy, so that the plain hit used by the sword stays without a flying sprite.
    QVAnimAffect shot = hit;
    shot.setAtkEffectSpriteID(kArrow);
    struct Case {
        const char* name;
        QVAnimPlan::Plan plan;
        const char* steps;
    };
    // The cases are best read in pairs. The sword moves there and back, while the bow stays and
    // launches something instead. Monsters strike with motion 12 where the player uses 9. Without
    // effects there is no UpdateModelValue, status 1 decides whether an escape or a catch
    // succeeds, and an actor with no HP gets no steps at all. Defending does not return to motion
    // 0.
    const Case cases[] = {
        {"sword", planWith(QVAnimPlan::createAnimPlanAttack(15, 0, 1, Normal, 0), {hit}),
         "SetAni8 Move SetAni9 BlendHPBar ShowDamage SkillEffect SetAni6 SetAni3 ChangeHP "
         "SetAni4 Move SetAni0 UpdateModelStatus UpdateModelValue"},
        {"bow", planWith(QVAnimPlan::createAnimPlanAttack(15, 0, kStays, Normal, kFlies), {shot}),
         "SetAni9 SkillLaunch BlendHPBar ShowDamage SkillEffect SetAni6 SetAni3 ChangeHP "
         "SetAni0 UpdateModelStatus UpdateModelValue"},
        {"spell", planWith(QVAnimPlan::createAnimPlanUseSkill(15, 0, 7, 202, kStays, 5, 0, kFlies), {shot}),
         "SkillEffect SetAni7 SetAni5 SkillLaunch BlendHPBar ShowDamage SkillEffect SetAni6 SetAni3 ChangeHP "
         "SetAni0 UpdateModelStatus UpdateModelValue"},
        {"beast", planWith(QVAnimPlan::createAnimPlanAttack(0, 15, 1, Normal, 0), {}),
         "SetAni8 Move SetAni12 SetAni4 Move SetAni0 UpdateModelStatus"},
        {"food", planWith(QVAnimPlan::createAnimPlanUseItem(15, 15), {effect(15, TAVAttrID::Hp, 10)}),
         "SetAni6 ShowSpecialEffectAni0 ShowNumber ChangeHP SetAni0 UpdateModelStatus UpdateModelValue"},
        {"defence", QVAnimPlan::createAnimPlanDefend(15), "ShowSpecialEffectAni3 SetAni1 UpdateModelStatus"},
        {"escape", planWith(QVAnimPlan::createAnimPlanEscape(15), {}, kSucceeds),
         "ShowSpecialEffectAni4 SetAni4 CharacterEscape RemoveCharacter UpdateModelStatus"},
        {"no escape", QVAnimPlan::createAnimPlanEscape(15),
         "ShowSpecialEffectAni4 SetAni4 SetAni0 UpdateModelStatus"},
        {"caught", planWith(QVAnimPlan::createAnimPlanCatchPet(15, 0), {}, kSucceeds),
         "SetAni6 ShowSpecialEffectAni0 ShowSpecialEffectAni1 RemoveCharacter SetAni0 UpdateModelStatus"},
        {"not caught", QVAnimPlan::createAnimPlanCatchPet(15, 0),
         "SetAni6 ShowSpecialEffectAni0 ShowSpecialEffectAni2 SetAni0 UpdateModelStatus"},
        {"nothing", QVAnimPlan::createAnimPlanNoAction(15), "UpdateModelStatus"},
        {"fallen", planWith(QVAnimPlan::createAnimPlanAttack(9, 15, 1, Normal, 0), {hit}), ""},
    };
    for (const Case& each : cases) {
        // A new battle for each case, because the hits of one case would otherwise lower the HP
        // for the next.
        begin({myself(), fighter(0, 801), fighter(9, 802, TAVBattleModel::Monster, 0)});
        EXPECT_EQ(stepsOf(each.plan), each.steps) << each.name;
    }
}

TEST_F(TAVControlCreatorTest, WhoWearsACostumeCastsAsBeastsDo) {
    constexpr int32_t kCostume = 10001;
    const auto dressed = myself();
    // The costume is put on before begin() builds the battle from the record. Motions 10 and 8
    // then take the place of the 7 and 5 that open the spell of an undressed player.
    dressed->icon.set(QVIcon::Npc, kCostume);
    begin({dressed, fighter(0, 801)});
    EXPECT_EQ(stepsOf(QVAnimPlan::createAnimPlanUseSkill(15, 0, 7, 0, 0, 5, 0, 0)),
              "SetAni10 SetAni8 SetAni3 UpdateModelStatus");
}

TEST_F(TAVControlCreatorTest, EffectsTellWhoFallsAndWhoRises) {
    begin({myself(), fighter(0, 801, TAVBattleModel::Monster, 10)});
    struct Case {
        int32_t change;
        HitType hitType;
        const char* steps;
    };
    // One battle serves all cases, so their order matters. The fighter starts with 10 HP: the miss
    // leaves 10, the critical hit 7, and the 7 after that bring it to 0, hence ShowDead. The last
    // case adds 20 to a fallen fighter, hence Resurrect. Started afresh, -7 would leave 3 and
    // nobody would fall.
    const Case cases[] = {
        {0, Missed, "ShowSpecialEffectAni2 SetAni5 SetAni3 ChangeHP UpdateModelValue"},
        {-3, Critical,
         "BlendHPBar ShowDamage SetAni6 SetAni3 ShowSpecialEffectAni1 ChangeHP UpdateModelValue"},
        {-7, Normal, "BlendHPBar ShowDamage SkillEffect SetAni6 SetAni3 ChangeHP ShowDead UpdateModelValue"},
        {20, Normal, "ShowSpecialEffectAni0 ShowNumber ChangeHP Resurrect UpdateModelValue"},
    };
    for (const Case& each : cases) {
        const auto record =
            engine::adopt(new QVAnimAffect(effect(0, TAVAttrID::Hp, each.change, each.hitType)));
        EXPECT_EQ(stepsOf(record), each.steps) << each.change;
    }
}
