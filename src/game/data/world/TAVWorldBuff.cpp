/*
 * Turns a table row into a running world buff, with its remaining time in milliseconds, and lists
 * the fields that a visitor sees.
 */
#include "game/data/world/TAVWorldBuff.h"

#include "engine/util/QVStringUtil.h"
#include "engine/util/QVTimeUtil.h"
#include "game/data/battle/TAVBuffModel.h"
#include "platform/engine/base/Log.h"

constexpr int64_t millisPerMinute = 60000;

TAVWorldBuff::TAVWorldBuff(const TAVBuffModel& row) : m_id(row.id) {
    if (row.deadline > 0) m_expireTime = row.deadline * millisPerMinute;
    // A fixed end replaces the minutes: a deadline of 5 first gives 300000, then an end 90000 ms
    // ahead of the clock makes it 90000.
    const int64_t fixedEnd = QVStringUtil::longValue(row.expireTime.c_str());
    if (fixedEnd > 0) m_expireTime = fixedEnd - QVTimeUtil::currentTimeMillis();
}

void TAVWorldBuff::fields(FieldVisitor& visit) {
    visit("m_id", m_id);
    visit("m_expireTime", m_expireTime);
}

void TAVWorldBuff::fromBytes(const uint8_t* bytes, uint32_t length) {
    engine::log("TAVWorldBuff::fromByte: size=%u", length);
    WireRecord::fromBytes(bytes, length);
}
