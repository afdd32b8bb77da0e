#pragma once

#include <cstdint>
#include <initializer_list>

#include "game/battle/TAVAniControlShowDamage.h"
#include "game/battle/TAVBattleAniMapper.h"

class TAVAniControl;
class TAVAniControlGroup;

/// Short names for the steps of a fight, so that a fight reads like a story. The position says which fighter
/// acts. Motions have the numbers of people's figures, which are the same as in BattleAni::CharacterAniType:
///
///     inSequence({plays(13, BattleAni::Attack, {lastHit(5, 16, kSpark)}), stands(13)})
namespace BattleAniSteps {

using Steps = std::initializer_list<TAVAniControl*>;

TAVAniControlGroup* inSequence(Steps steps);
TAVAniControlGroup* atOnce(Steps steps);

// Motions
TAVAniControl* begins(int8_t position, int motion);  ///< The next step doesn't wait.
/// Plays the motion to its end. Each time a blow lands, the next one of the steps begins.
TAVAniControl* plays(int8_t position, int motion, Steps whenItLands = {});
TAVAniControl* stands(int8_t position);
TAVAniControl* getsReady(int8_t position);
TAVAniControl* waitsUntilStanding(int8_t position);
TAVAniControl* runsTo(int8_t position, int8_t target);
TAVAniControl* runsHome(int8_t position);

// Effects
TAVAniControl* skillEffect(int8_t position, int32_t file);
TAVAniControl* effect(int8_t position, int32_t file, int animation);
TAVAniControl* wholeEffect(int8_t position, int32_t file, int animation);  ///< The next step waits.
TAVAniControl* hit(int8_t position, int32_t change, int32_t skillFile);
TAVAniControl* lastHit(int8_t position, int32_t change, int32_t skillFile,
                       TAVAniControlShowDamage::Weight weight = TAVAniControlShowDamage::Normal);
TAVAniControl* loses(int8_t position, int32_t pointsBefore, int32_t change);  ///< With a bar and a number.

}  // namespace BattleAniSteps
