/*
 * Puts the record's three fields into one log line.
 */
#include "game/data/TAVAlter.h"

#include "game/data/RecordText.h"

std::string TAVAlter::toString() {
    return RecordText().add("m_op", m_op).add("m_attrID", m_attrID).add("m_value", m_value);
}
