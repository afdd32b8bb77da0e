/*
 * Puts two fighters on the stage and plays one melee turn as a sequence: position 10 gets ready,
 * runs to position 0, hits it three times and runs home.
 */
#include "devtools/battle/BattleAniTestMeleeSkill.h"

#include "devtools/battle/BattleAniSteps.h"
#include "game/battle/TAVAniControlGroup.h"

using namespace BattleAniSteps;

void BattleAniTestMeleeSkillLayer::setupControls() {
    constexpr int32_t kSkill = 509, kBlood = 301;
    addPlayer(10);
    addPlayer(0);
    play(inSequence({
        getsReady(10),
        runsTo(10, 0),
        plays(10, BattleAni::FrontAttack,
              {inSequence({skillEffect(0, kSkill), hit(0, 15, kBlood)}), hit(0, 16, kBlood),
               lastHit(0, 16, kBlood)}),
        runsHome(10),
    }));
}
