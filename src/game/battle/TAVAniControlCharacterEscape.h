/*
 * Holds the choice a leaving fighter needs, whether he turns round first, together with the
 * fighter himself, given by position or by battle model. The constructors are private, so callers
 * get the step from create.
 */
#pragma once

#include "game/battle/TAVFighterControl.h"

/// A fighter leaves over the nearer edge of the screen.
class TAVAniControlCharacterEscape : public TAVFighterControl {
public:
    enum Turning : bool { StaysAsItIs = false, TurnsRound = true };

    static TAVAniControlCharacterEscape* create(int8_t position, Turning turning);
    static TAVAniControlCharacterEscape* create(CBattleModel* fighter);  ///< He doesn't turn round.

    void init() override;
    void update(float seconds) override;

protected:
    const char* getName() const override { return "TAVAniControlCharacterEscape"; }

private:
    TAVAniControlCharacterEscape(int8_t position, Turning turning)
        : TAVFighterControl(position), m_turning(turning) {}
    // A fighter given by his model takes StaysAsItIs; turning round can be asked for by position
    // only.
    explicit TAVAniControlCharacterEscape(CBattleModel* fighter)
        : TAVFighterControl(fighter), m_turning(StaysAsItIs) {}

    const Turning m_turning;
};
