/*
 * Queues two attacks on the monster at position 5 as a single sequence, the player's and then the
 * pet's, with the net's effects tied to the moment when each attack lands.
 */
#include "devtools/battle/BattleAniCatchPetTest.h"

#include "devtools/battle/BattleAniSteps.h"
#include "game/battle/TAVAniControlGroup.h"
#include "game/battle/TAVAniControlRemoveCharacter.h"

using namespace BattleAniSteps;

void BattleCatchPetTestLayer::setupControls() {
    constexpr int32_t kNet = 87;
    // Numbers of the animations in effect 87, so their order matters: 0, 1 and 2.
    enum NetMotion { Falls, Catches, Misses };
    addPlayer(13);
    addCharacter(14, TAVBattleModel::Pet, 20221);
    addCharacter(5, TAVBattleModel::Monster, 10003);
    play(inSequence({
        plays(13, BattleAni::Attack, {inSequence({wholeEffect(5, kNet, Falls), effect(5, kNet, Misses)})}),
        stands(13),
        plays(14, BattleAni::Attack,
              {inSequence({wholeEffect(5, kNet, Falls), effect(5, kNet, Catches),
                           TAVAniControlRemoveCharacter::create(5)})}),
        stands(14),
    }));
}
