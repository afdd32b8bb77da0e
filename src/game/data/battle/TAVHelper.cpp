/*
 * Reads a hired helper, prints it and tells whether its time is over.
 */
#include "game/data/battle/TAVHelper.h"

#include "engine/util/QVDataBlock.h"
#include "engine/util/QVTimeUtil.h"
#include "game/data/RecordText.h"

bool TAVHelper::isExpire() const {
    // The end itself still counts as hired: with 5000, the helper has expired from 5001 on.
    return m_expireTime > 0 && QVTimeUtil::currentTimeMillis() > m_expireTime;
}

std::string TAVHelper::toString() {
    return RecordText()
        .add("m_id", m_id)
        .add("m_modelID", m_modelID)
        .add("m_name", m_name)
        .add("helperType", helperType)
        .add("m_spriteID", m_spriteID)
        .add("m_level", m_level)
        .add("m_hpMax", m_hpMax)
        .add("m_mpMax", m_mpMax)
        .add("m_info", m_info)
        .add("expireTime", m_expireTime);
}

// Doesn't call TAVMonster::fromBytes, because the layout differs: helperType stands between name
// and sprite, and the combat values are absent. Those members keep their earlier values.
void TAVHelper::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    m_id = in.readInt();
    m_modelID = in.readInt();
    m_name = in.readUTF8wL();
    helperType = in.readByte();
    m_spriteID = in.readInt();
    m_level = in.readByte();
    m_hpMax = in.readInt();
    m_mpMax = in.readInt();
    m_info = in.readUTF8wL();
    m_expireTime = in.readLong();
}
