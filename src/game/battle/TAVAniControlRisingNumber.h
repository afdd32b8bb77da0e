#pragma once

#include "game/battle/TAVFighterControl.h"

/// A number that rises from a fighter, slows down and fades. The step ends at once; the number plays on.
class TAVAniControlRisingNumber : public TAVInstantControl {
protected:
    /// The text begins with a colon. The pictures of the digits have the number's sign in the place of the
    /// colon, after the nine. They have no minus.
    TAVAniControlRisingNumber(int8_t position, int32_t value) : TAVInstantControl(position), m_value(value) {}

    void addFields(RecordText& text) const override;

    struct Look {
        const char* picture;
        float scale;
        int z;
        float secondsBefore;  ///< Until it begins to fade.
        float secondsToFade;
    };
    void showNumber(const Look& look, const engine::Point& offset) const;
    static float between(float low, float high);  ///< A random value, so that numbers don't hide each other.

private:
    const int32_t m_value;
};
