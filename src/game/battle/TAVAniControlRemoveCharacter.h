#pragma once

#include "game/battle/TAVFighterControl.h"

/// A fighter goes from the stage, standing or fallen.
class TAVAniControlRemoveCharacter : public TAVInstantControl {
public:
    static TAVAniControlRemoveCharacter* create(int8_t position) {
        return engine::autoreleased(new TAVAniControlRemoveCharacter(position));
    }

    bool canSkip() const override { return false; }

protected:
    const char* getName() const override { return "TAVAniControlRemoveCharacter"; }
    void play() override {
        if (m_fighter) m_fighter->removeSprites();
    }

private:
    using TAVInstantControl::TAVInstantControl;
};
