/*
 * Undoes what TAVAniControlShowDead has done: play takes the body away and shows the hidden sprite
 * again, or adds the fighter if he has none.
 */
#pragma once

#include "game/battle/TAVFighterControl.h"

/// A dead fighter stands up again.
class TAVAniControlResurrect : public TAVInstantControl {
public:
    static TAVAniControlResurrect* create(int8_t position) {
        return engine::autoreleased(new TAVAniControlResurrect(position));
    }

protected:
    const char* getName() const override { return "TAVAniControlResurrect"; }
    void play() override;

private:
    using TAVInstantControl::TAVInstantControl;
};
