/*
 * Fills one group with launches from position 10 and another with hits, then puts both in sequence
 * inside the attack, so the hits follow the flights.
 */
#include "devtools/battle/BattleAniTestRange.h"

#include "devtools/battle/BattleAniSteps.h"
#include "game/battle/TAVAniControlGroup.h"
#include "game/battle/TAVAniControlSkillLaunch.h"

using namespace BattleAniSteps;

void BattleAniTestRangeLayer::setupControls() {
    constexpr int32_t kGathers = 203, kBall = 513, kFrost = 306;
    constexpr int8_t kTargets[] = {0, 2, 4, 6};
    addPlayer(10);
    for (const int8_t target : kTargets) addPlayer(target);
    // Both groups start empty; a new entry in kTargets adds a fighter, a flight and a hit
    // together.
    TAVAniControlGroup* flights = atOnce({});
    TAVAniControlGroup* hits = atOnce({});
    for (const int8_t target : kTargets) {
        flights->addControl(TAVAniControlSkillLaunch::create(10, target, kBall));
        hits->addControl(lastHit(target, 56, kFrost));
    }
    play(inSequence({
        skillEffect(10, kGathers),
        getsReady(10),
        plays(10, BattleAni::Attack, {inSequence({flights, hits})}),
        stands(10),
    }));
}
