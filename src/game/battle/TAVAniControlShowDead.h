/*
 * Declares the step for a death, which is found by position and does all its work in play.
 */
#pragma once

#include "game/battle/TAVFighterControl.h"

/// A fighter dies. His body stays on his position.
class TAVAniControlShowDead : public TAVInstantControl {
public:
    static TAVAniControlShowDead* create(int8_t position) {
        return engine::autoreleased(new TAVAniControlShowDead(position));
    }

    // A group with a death in it can't be skipped as a whole.
    bool canSkip() const override { return false; }

protected:
    const char* getName() const override { return "TAVAniControlShowDead"; }
    void play() override;

private:
    using TAVInstantControl::TAVInstantControl;
};
