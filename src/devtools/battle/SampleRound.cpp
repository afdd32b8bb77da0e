/*
 * Builds the animation records of one fixed round from text, then logs and returns them.
 */
#include "devtools/battle/SampleRound.h"

#include "devtools/mock/TAVMockBattle.h"
#include "platform/engine/base/Log.h"

TAVControlCreator::AnimList createSampleRound() {
    TAVControlCreator::AnimList records;
    // A line with "actor=" starts a strike, and the "target=" lines after it hold its effects.
    // Here 12 strikes 2, which changes attribute 16 of 2 by -20, and after the "~" 2 strikes back
    // for -10.
    TAVMockBattle::createAnimPlanList(
        records, {"actor=12 target=2 planType=1 status=1 msg= dialog=顺劈斩[USE_SKILL] actorReadyAniID=7 "
                  "actorSkillReadySprID=206 actorMoveType=1 actorAttackAniID=5 actorAtkColType=0",
                  "target=12 attrID=17 changeValue=-66 atkEffSprID=0 targetColSprID=0 atkHitType=0",
                  "target=2 attrID=16 changeValue=-20 atkEffSprID=0 targetColSprID=301 atkHitType=0", "~",
                  "actor=2 target=12 planType=1 status=1 msg= dialog=顺劈斩[USE_SKILL] actorReadyAniID=7 "
                  "actorSkillReadySprID=206 actorMoveType=1 actorAttackAniID=5 actorAtkColType=0",
                  "target=12 attrID=16 changeValue=-10 atkEffSprID=0 targetColSprID=301 atkHitType=0"});
    engine::log("====== PLAN =======");
    for (const engine::Ref<QVAnim>& record : records) engine::log("%s", record->toString().c_str());
    return records;
}
