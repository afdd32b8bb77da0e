#pragma once

#include "game/battle/TAVFighterControl.h"

/// A fighter runs to another one and stops in front of him. When the target is his own position, he runs
/// home.
class TAVAniControlMove : public TAVFighterControl {
public:
    static TAVAniControlMove* create(int8_t position, int8_t target);

    void init() override;
    void update(float seconds) override;

protected:
    const char* getName() const override { return "TAVAniControlMove"; }
    void addFields(RecordText& text) const override;

private:
    TAVAniControlMove(int8_t position, int8_t target) : TAVFighterControl(position), m_target(target) {}

    const int8_t m_target;
};
