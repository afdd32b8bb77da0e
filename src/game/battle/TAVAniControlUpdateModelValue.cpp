/*
 * Adds a change to one attribute of a fighter at the moment the step plays, so the record changes
 * in turn with the steps around it. Without a fighter the change is dropped.
 */
#include "game/battle/TAVAniControlUpdateModelValue.h"

#include "game/data/RecordText.h"

TAVAniControlUpdateModelValue* TAVAniControlUpdateModelValue::create(int8_t position, int16_t attributeID,
                                                                     int32_t value) {
    return engine::autoreleased(new TAVAniControlUpdateModelValue(position, attributeID, value));
}

void TAVAniControlUpdateModelValue::addFields(RecordText& text) const {
    TAVInstantControl::addFields(text);
    text.add("m_attributeID", m_attributeID).add("m_changeValue", m_changeValue);
}

void TAVAniControlUpdateModelValue::play() {
    if (m_fighter) m_fighter->addValue(m_attributeID, m_changeValue);
}
