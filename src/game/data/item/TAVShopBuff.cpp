#include "game/data/item/TAVShopBuff.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"

std::string TAVShopBuff::toString() {
    return RecordText()
        .add("m_buffID", m_buffID)
        .add("m_money1", m_money1)
        .add("m_money2", m_money2)
        .add("m_money3", m_money3);
}

void TAVShopBuff::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    fromBytes(in);
}

void TAVShopBuff::fromBytes(QVDataBlock& in) {
    m_buffID = in.readInt();
    m_money1 = in.readInt();
    m_money2 = in.readInt();
    m_money3 = in.readInt();
}
