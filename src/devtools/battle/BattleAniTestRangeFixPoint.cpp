/*
 * Plays one attack by position 10 in which three targets are hit at once, with no launch control
 * before the hits.
 */
#include "devtools/battle/BattleAniTestRangeFixPoint.h"

#include <cstdlib>

#include "devtools/battle/BattleAniSteps.h"
#include "game/battle/TAVAniControlGroup.h"

using namespace BattleAniSteps;

void BattleAniTestRangeFixPointLayer::setupControls() {
    constexpr int32_t kGathers = 202, kSpell = 26;
    constexpr int8_t kTargets[] = {0, 3, 5};
    constexpr int32_t kMostDamage = 90;
    addPlayer(10);
    for (const int8_t target : kTargets) addPlayer(target);
    TAVAniControlGroup* hits = atOnce({});
    // The remainder keeps each damage from 0 to 89, so a hit of 0 can occur.
    for (const int8_t target : kTargets)
        hits->addControl(lastHit(target, static_cast<int32_t>(lrand48() % kMostDamage), kSpell));
    play(inSequence({
        skillEffect(10, kGathers),
        getsReady(10),
        plays(10, BattleAni::Attack, {hits}),
        stands(10),
    }));
}
