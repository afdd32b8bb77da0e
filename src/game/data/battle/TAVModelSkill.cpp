/*
 * Reads a learned skill from text or bytes and finds its table row.
 */
#include "game/data/battle/TAVModelSkill.h"

#include "engine/util/QVStringUtil.h"
#include "game/data/tables/CGameData.h"

TAVSkill* TAVModelSkill::getSkill() const {
    // Looked up on each call, so a changed level leads to its own row.
    return CGameData::instance()->getSkill(m_skillID, m_skillLevel);
}

void TAVModelSkill::fromHashData(const std::map<std::string, std::string>& data) {
    m_skillID = QVStringUtil::getHashInt(data, "id", 1);
    // Only the low eight bits are kept: 256 would become 0.
    m_skillLevel = static_cast<uint8_t>(QVStringUtil::getHashInt(data, "level", 1));
    m_type = static_cast<uint8_t>(QVStringUtil::getHashInt(data, "type", 0));
}

void TAVModelSkill::fields(FieldVisitor& visit) {
    visit("m_skillID", m_skillID);
    visit("m_skillLevel", m_skillLevel);
    visit("m_type", m_type);
}
