/*
 * Turns text records of an action into an animation plan, and the plan into a group of controls,
 * and logs both. The first record describes the action itself, and each later one a change to an
 * attribute of one fighter. The positions in the records refer to the battle that SampleBattle
 * creates before each case. Nothing is checked, so the two logged blocks have to be compared by
 * eye.
 */
#include <UnitTest++/UnitTest++.h>

#include "devtools/mock/TAVMock.h"
#include "devtools/mock/TAVMockBattle.h"
#include "game/battle/QVAnimPlan.h"
#include "game/battle/TAVAniControlGroup.h"
#include "game/battle/TAVBattle.h"
#include "game/battle/TAVControlCreator.h"
#include "platform/engine/base/Log.h"

using engine::log;

// Which steps are made from the server's record of an action.
SUITE(ControlCreator) {
    namespace {

    struct SampleBattle {
        SampleBattle() {
            TAVMock::setupWorld();
            TAVMockBattle::createByPosition(15, {2, 4, 6, 8});
            // Comes after the fighters are created, as it works on those that are in the battle.
            TAVBattle::instance()->updateAllDisplayValue();
            log("%s", TAVBattle::instance()->toString().c_str());
        }
    };

    void logControls(const std::vector<std::string>& lines) {
        const TAVMockBattle::Plan plan = TAVMockBattle::createAnimPlan(lines);
        log("====== PLAN =======\n%s\n", plan->toString().c_str());
        TAVAniControlGroup* group = TAVAniControlGroup::create();
        // Fills the group from the plan, so the group is logged only after this call.
        TAVControlCreator::addControlByAnim(group, plan);
        log("==== CONTROL =====\n%s\n", group->toString(0).c_str());
    }

    }  // namespace

    TEST(Hello) {
        log("Hello ControlCreator");
    }

    // The body is empty because the fixture's constructor already creates the battle and logs it.
    TEST_FIXTURE(SampleBattle, SampleBattle) {}

    TEST_FIXTURE(SampleBattle, Fireball) {
        // The first two literals have no comma between them and form one record; a comma there
        // would split the action in two. The space at the end of the first literal keeps the two
        // keys apart. That makes five records: the action and four changes, of which the last two
        // take 584 and 30, together 614, from attribute 16 of the fighter on 8.
        logControls({
            "actor=15 target=8 planType=1 status=1 msg= dialog=火球术[USE_SKILL] actorReadyAniID=7 "
            "actorSkillReadySprID=202 actorMoveType=0 actorAttackAniID=5 actorAtkColType=1",
            "target=15 attrID=17 changeValue=-20 atkEffSprID=0 targetColSprID=0 atkHitType=0",
            "target=8 attrID=59 changeValue=2 atkEffSprID=0 targetColSprID=0 atkHitType=0",
            "target=8 attrID=16 changeValue=-584 atkEffSprID=503 targetColSprID=304 atkHitType=0",
            "target=8 attrID=16 changeValue=-30 atkEffSprID=0 targetColSprID=304 atkHitType=0",
        });
    }

    TEST_FIXTURE(SampleBattle, Melee) {
        logControls({
            "actor=15 target=8 planType=1 status=1 msg= dialog=顺劈斩[USE_SKILL] actorReadyAniID=7 "
            "actorSkillReadySprID=206 actorMoveType=1 actorAttackAniID=5 actorAtkColType=0",
            "target=15 attrID=17 changeValue=-66 atkEffSprID=0 targetColSprID=0 atkHitType=0",
            "target=2 attrID=16 changeValue=-471 atkEffSprID=0 targetColSprID=301 atkHitType=0",
        });
    }
}
