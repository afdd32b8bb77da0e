/*
 * Declares the step that gives a fighter its sprite, at its place or beyond the screen's edge.
 */
#pragma once

#include "game/battle/TAVFighterControl.h"

/// A fighter comes on the stage.
class TAVAniControlAddCharacter : public TAVInstantControl {
public:
    static TAVAniControlAddCharacter* create(int8_t position, bool fromOffScreen = false);

    // So finish still calls init, and the fighter appears in a skipped round too.
    bool canSkip() const override { return false; }

protected:
    const char* getName() const override { return "TAVAniControlAddCharacter"; }
    void play() override;

private:
    TAVAniControlAddCharacter(int8_t position, bool fromOffScreen);
    QVSprite* createSprite() const;
    void addCatchSign(QVSprite& sprite) const;

    const bool m_fromOffScreen;
};
