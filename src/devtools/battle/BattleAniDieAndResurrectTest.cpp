/*
 * Lets the player at 5 strike down the one at 14, whom the one at 13 then raises, all in one
 * sequence.
 */
#include "devtools/battle/BattleAniDieAndResurrectTest.h"

#include "devtools/battle/BattleAniSteps.h"
#include "game/battle/TAVAniControlGroup.h"
#include "game/battle/TAVAniControlResurrect.h"
#include "game/battle/TAVAniControlShowDead.h"

using namespace BattleAniSteps;

void BattleDieAndResurrectTestLayer::setupControls() {
    constexpr int32_t kEnemyGathers = 202, kSpell = 26, kFriendGathers = 206, kRise = 101;
    addPlayer(13);
    addPlayer(14);
    addPlayer(5);
    // The first attack has no landing steps, so its spell appears after the motion has ended. The
    // second one carries the rising as a landing step, so 14 gets up when the blow lands.
    play(inSequence({
        skillEffect(5, kEnemyGathers),
        getsReady(5),
        plays(5, BattleAni::Attack),
        skillEffect(14, kSpell),
        loses(14, 600, 100),
        plays(14, BattleAni::Hurt),
        TAVAniControlShowDead::create(14),
        stands(5),
        skillEffect(13, kFriendGathers),
        getsReady(13),
        plays(13, BattleAni::Attack,
              {inSequence({skillEffect(14, kRise), TAVAniControlResurrect::create(14), stands(14)})}),
        stands(13),
    }));
}
