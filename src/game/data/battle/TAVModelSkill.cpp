#include "game/data/battle/TAVModelSkill.h"

#include "engine/util/QVDataBlock.h"
#include "engine/util/QVStringUtil.h"
#include "game/data/RecordText.h"
#include "game/data/tables/CGameData.h"

TAVSkill* TAVModelSkill::getSkill() const {
    return CGameData::instance()->getSkill(m_skillID, m_skillLevel);
}

void TAVModelSkill::fromHashData(const std::map<std::string, std::string>& data) {
    m_skillID = QVStringUtil::getHashInt(data, "id", 1);
    m_skillLevel = static_cast<uint8_t>(QVStringUtil::getHashInt(data, "level", 1));
    m_type = static_cast<uint8_t>(QVStringUtil::getHashInt(data, "type", 0));
}

std::string TAVModelSkill::toString() {
    return RecordText().add("m_skillID", m_skillID).add("m_skillLevel", m_skillLevel).add("m_type", m_type);
}

void TAVModelSkill::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    m_skillID = in.readInt();
    m_skillLevel = in.readByte();
    m_type = in.readByte();
}
