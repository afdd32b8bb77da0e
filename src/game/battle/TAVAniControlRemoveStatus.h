/*
 * Lets a status icon leave a fighter: play asks the inherited showIcon for a way from
 * ON_THE_FIGHTER to ABOVE, with 0.1 as the tiny value. Position and status pass through the
 * inherited constructor.
 */
#pragma once

#include "game/battle/TAVAniControlStatusIcon.h"

/// The icon of a status rises from a fighter and disappears.
class TAVAniControlRemoveStatus : public TAVAniControlStatusIcon {
public:
    static TAVAniControlRemoveStatus* create(int8_t position, char status) {
        return engine::autoreleased(new TAVAniControlRemoveStatus(position, status));
    }

protected:
    const char* getName() const override { return "TAVAniControlRemoveStatus"; }
    void play() override {
        constexpr float kTiny = 0.1f;
        showIcon(ON_THE_FIGHTER, ABOVE, kTiny);
    }

private:
    using TAVAniControlStatusIcon::TAVAniControlStatusIcon;
};
