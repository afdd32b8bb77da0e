/*
 * Lets the player and his pet cast on each other in turn, each showing a number and an effect on
 * the other.
 */
#include "devtools/battle/BattleAniRecoverHPMPTest.h"

#include "devtools/battle/BattleAniSteps.h"
#include "game/battle/TAVAniControlGroup.h"
#include "game/battle/TAVAniControlShowNumber.h"

using namespace BattleAniSteps;

void BattleRecoverHPMPTestLayer::setupControls() {
    using Number = TAVAniControlShowNumber;
    constexpr int32_t kHealing = 5, kMagic = 6;
    addPlayer(13);
    addCharacter(14, TAVBattleModel::Pet, 20221);
    addCharacter(5, TAVBattleModel::Monster, 10031);
    // wholeEffect() holds up the sequence, so a caster stands again only after the effect on the
    // other one has ended.
    play(inSequence({
        plays(13, BattleAni::Cast),
        Number::create(14, 135, Number::Healing),
        wholeEffect(14, kHealing, 0),
        stands(13),
        plays(14, BattleAni::Cast),
        Number::create(13, 68, Number::Magic),
        wholeEffect(13, kMagic, 0),
        stands(14),
    }));
}
