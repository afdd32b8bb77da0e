/*
 * Shows three outcomes with two attacks: the player's blow is critical, and the monster's single
 * attack is dodged by the player and blocked by the pet.
 */
#include "devtools/battle/BattleAniCriticalMissBlockTest.h"

#include "devtools/battle/BattleAniSteps.h"
#include "game/battle/TAVAniControlGroup.h"

using namespace BattleAniSteps;

void BattleCriticalMissBlockTestLayer::setupControls() {
    constexpr int32_t kCalls = 10, kShield = 18, kBlood = 301;
    enum Call { Critical = 1, Miss, Block };
    addPlayer(13);
    addCharacter(14, TAVBattleModel::Pet, 20221);
    addCharacter(5, TAVBattleModel::Monster, 10031);
    // The pet's guard is begun without a wait and is held through the first blow. The monster's
    // attack has one atOnce() group as its only landing step, so dodge and block start together.
    play(inSequence({
        begins(14, BattleAni::Defend),
        plays(13, BattleAni::Attack,
              {inSequence(
                  {effect(5, kCalls, Critical), lastHit(5, 16, kBlood, TAVAniControlShowDamage::Critical)})}),
        stands(13),
        waitsUntilStanding(5),
        plays(5, BattleAni::Attack,
              {atOnce({
                  inSequence({effect(13, kCalls, Miss), plays(13, BattleAni::Dodge), stands(13)}),
                  inSequence({effect(14, kCalls, Block), effect(14, kShield, 0)}),
              })}),
        stands(5),
    }));
}
