/*
 * Runs two exchanges between the players at 13 and 5.
 */
#include "devtools/battle/BattleAniGeneralActionTest.h"

#include "devtools/battle/BattleAniSteps.h"
#include "game/battle/TAVAniControlGroup.h"

using namespace BattleAniSteps;

void BattleGeneralActionTestLayer::setupControls() {
    constexpr int32_t kBlood = 301, kShield = 18;
    addPlayer(13);
    addPlayer(5);
    // The first hit is tied to the landing of the blow, while the blood, the loss and the shield
    // of the second follow the end of the attack motion.
    play(inSequence({
        getsReady(13),
        plays(13, BattleAni::Attack, {lastHit(5, 16, kBlood)}),
        begins(13, BattleAni::Defend),
        getsReady(5),
        waitsUntilStanding(5),
        plays(5, BattleAni::Attack),
        skillEffect(13, kBlood),
        loses(13, 300, 30),
        effect(13, kShield, 0),
        stands(5),
        stands(13),
    }));
}
