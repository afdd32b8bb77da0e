/*
 * Moves two monsters in while a pet and a third monster wait, then lets those two flee one after
 * the other.
 */
#include "devtools/battle/BattleAniMoveInAndEscapeTest.h"

#include "devtools/battle/BattleAniSteps.h"
#include "game/battle/TAVAniControlCharacterEscape.h"
#include "game/battle/TAVAniControlGroup.h"
#include "game/battle/TAVAniControlMove.h"
#include "game/battle/TAVAniControlRemoveCharacter.h"

using namespace BattleAniSteps;

void BattleMoveInAndEscapeTestLayer::setupControls() {
    using Escape = TAVAniControlCharacterEscape;
    addPlayer(13);
    addCharacter(14, TAVBattleModel::Pet, 20221);
    addCharacter(5, TAVBattleModel::Monster, 10031);
    addCharacter(8, TAVBattleModel::Monster, 10032);
    addCharacter(9, TAVBattleModel::Monster, 10033);
    // The run is begun without a wait, so that the figure is running during the move; stands()
    // then ends the run.
    const auto runsIn = [](int8_t position) {
        return inSequence({begins(position, BattleAni::Run), TAVAniControlMove::create(position, position),
                           stands(position)});
    };
    // Positions 14 and 5 turn to RunBack only once 9 has arrived. Each escape comes before the
    // removal, which would otherwise take the figure away before it could run.
    play(inSequence({
        atOnce({
            runsIn(8),
            inSequence({runsIn(9), begins(14, BattleAni::RunBack), begins(5, BattleAni::RunBack)}),
        }),
        Escape::create(14, Escape::StaysAsItIs),
        TAVAniControlRemoveCharacter::create(14),
        Escape::create(5, Escape::TurnsRound),
        TAVAniControlRemoveCharacter::create(5),
    }));
}
