/*
 * Declares the instant step that carries the outcome of an escape or a catch to the fighters
 * concerned. The actor is the fighter of the base class, and the target is held here.
 */
#pragma once

#include "game/battle/TAVFighterControl.h"

/// Writes into the records who has escaped, and who has been caught.
class TAVAniControlUpdateModelStatus : public TAVInstantControl {
public:
    static TAVAniControlUpdateModelStatus* create(int8_t actor, int8_t target, int8_t planType,
                                                  int8_t status);

    // If the step were left out, the mark would never be set.
    bool canSkip() const override { return false; }

protected:
    const char* getName() const override { return "TAVAniControlUpdateModelStatus"; }
    void addFields(RecordText& text) const override;
    void play() override;

private:
    TAVAniControlUpdateModelStatus(int8_t actor, int8_t target, int8_t planType, int8_t status);

    const int8_t m_target;
    const engine::Ref<CBattleModel> m_targetFighter;
    const int8_t m_planType;
    const int8_t m_status;
};
