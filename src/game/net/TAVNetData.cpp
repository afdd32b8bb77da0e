/*
 * Holds the bytes of one message and its number; for a request, the text is completed first and
 * then copied into those bytes.
 */
#include "game/net/TAVNetData.h"

#include "platform/engine/base/Log.h"

void TAVNetData::setData(int32_t sn, const uint8_t* bytes, int32_t length) {
    m_sn = sn;
    if (bytes && length > 0) {
        m_data.assign(bytes, bytes + length);
    } else {
        m_data.clear();
    }
}

const uint8_t* TAVNetData::getData(int* length) const {
    *length = static_cast<int>(m_data.size());
    return m_data.empty() ? nullptr : m_data.data();
}

void TAVNetData::updateData(int32_t sn, int32_t timeStamp) {
    // With time stamp 50 and number 7, "p=1" becomes "p=1&t=50&sn=7".
    text += engine::formatted("&t=%d&sn=%d", timeStamp, sn);
    setData(sn, reinterpret_cast<const uint8_t*>(text.data()), static_cast<int32_t>(text.size()));
}
