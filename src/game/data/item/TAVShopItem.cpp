/*
 * Reads a shop offer from the server's bytes and prints it for logs. The type comes first in the
 * record, because it decides whether the exchange costs follow.
 */
#include "game/data/item/TAVShopItem.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"

std::string TAVShopItem::toString() {
    return RecordText()
        .add("m_type", m_type)
        .add("m_tag", m_tag)
        .add("m_itemID", m_itemID)
        .add("m_remainCount", m_remainCount)
        .add("m_consumeItemID1", m_consumeItemID1)
        .add("m_consumeItemCount1", m_consumeItemCount1)
        .add("m_consumeItemID2", m_consumeItemID2)
        .add("m_consumeItemCount2", m_consumeItemCount2)
        .add("m_fame", m_fame)
        .add("m_money1", m_money1)
        .add("m_money2", m_money2)
        .add("m_money3", m_money3)
        .add("m_gpoints", m_gpoints);
}

void TAVShopItem::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    m_type = in.readSignedByte();
    m_tag = in.readByte();
    m_itemID = in.readInt();
    m_remainCount = in.readInt();
    // Only exchange offers carry these five values. Reading them for another type would take the
    // money fields' bytes and shift all that follows. For other types the members keep what they
    // held, which is 0 in a new object.
    if (m_type == Exchange) {
        m_consumeItemID1 = in.readInt();
        m_consumeItemCount1 = in.readShort();
        m_consumeItemID2 = in.readInt();
        m_consumeItemCount2 = in.readShort();
        m_fame = in.readInt();
    }
    m_money1 = in.readInt();
    m_money2 = in.readInt();
    m_money3 = in.readInt();
    m_gpoints = in.readInt();
}
