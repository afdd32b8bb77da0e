/*
 * Chooses the path and size for a new status icon and leaves the showing to
 * TAVAniControlStatusIcon.
 */
#pragma once

#include "game/battle/TAVAniControlStatusIcon.h"

/// The icon of a new status drops onto a fighter.
class TAVAniControlAddStatus : public TAVAniControlStatusIcon {
public:
    static TAVAniControlAddStatus* create(int8_t position, char status) {
        return engine::autoreleased(new TAVAniControlAddStatus(position, status));
    }

protected:
    const char* getName() const override { return "TAVAniControlAddStatus"; }
    void play() override {
        constexpr float kNatural = 1;
        // The order matters: the icon starts above and ends on the fighter, at its natural size.
        showIcon(ABOVE, ON_THE_FIGHTER, kNatural);
    }

private:
    using TAVAniControlStatusIcon::TAVAniControlStatusIcon;
};
