/*
 * Visits an owned mount's fields, after a leading byte that isn't kept.
 */
#include "game/data/player/TAVMount.h"

void TAVMount::fields(FieldVisitor& visit) {
    uint8_t unused = 0;
    visit.unprinted(unused);
    visit("m_mountId", m_mountId);
    visit("m_expireTime", m_expireTime);
}
