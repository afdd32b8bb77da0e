#pragma once

#include "game/battle/TAVFighterControl.h"

/// A number that rises from a fighter, ever slower, and fades. It lives on by itself.
class TAVAniControlRisingNumber : public TAVInstantControl {
protected:
    /// A colon stands before it: the pictures have a sign there, behind the nine, and no minus.
    TAVAniControlRisingNumber(int8_t position, int32_t value) : TAVInstantControl(position), m_value(value) {}

    void addFields(RecordText& text) const override;

    struct Look {
        const char* picture;
        float scale;
        int z;
        float secondsBefore;  ///< It begins to fade.
        float secondsToFade;
    };
    void showNumber(const Look& look, const engine::Point& offset) const;
    static float between(float low, float high);  ///< Somewhere there, so that numbers don't hide each other.

private:
    const int32_t m_value;
};
