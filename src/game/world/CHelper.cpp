/*
 * Replaces the helper in m_helper and the base class together, so both hold the same object.
 */
#include "game/world/CHelper.h"

void CHelper::setHelperData(TAVHelper* helper) {
    m_helper = helper;
    setData(helper);
}
