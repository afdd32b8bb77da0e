/*
 * Declares the instant step that holds one attribute and the amount to add to it.
 */
#pragma once

#include "game/battle/TAVFighterControl.h"

/// Writes an effect into the fighter's record.
class TAVAniControlUpdateModelValue : public TAVInstantControl {
public:
    static TAVAniControlUpdateModelValue* create(int8_t position, int16_t attributeID, int32_t value);

    // The amount reaches the record through play() alone, so skipping the step would leave the
    // fighter with a wrong value.
    bool canSkip() const override { return false; }

protected:
    const char* getName() const override { return "TAVAniControlUpdateModelValue"; }
    void addFields(RecordText& text) const override;
    void play() override;

private:
    TAVAniControlUpdateModelValue(int8_t position, int16_t attributeID, int32_t value)
        : TAVInstantControl(position), m_attributeID(attributeID), m_changeValue(value) {}

    const int16_t m_attributeID;
    // A difference and not the new value: playing the step twice would count it twice.
    const int32_t m_changeValue;
};
