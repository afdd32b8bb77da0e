#pragma once

#include "game/battle/TAVAniControlStatusIcon.h"

/// A status rises from a fighter and is gone.
class TAVAniControlRemoveStatus : public TAVAniControlStatusIcon {
public:
    static TAVAniControlRemoveStatus* create(int8_t position, char status) {
        return engine::autoreleased(new TAVAniControlRemoveStatus(position, status));
    }

protected:
    const char* getName() const override { return "TAVAniControlRemoveStatus"; }
    void play() override { showIcon(0, 100, 0.1f); }

private:
    using TAVAniControlStatusIcon::TAVAniControlStatusIcon;
};
