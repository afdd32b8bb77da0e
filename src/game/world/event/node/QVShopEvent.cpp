/*
 * Reads the shop's type, id and icon; only the id is an int.
 */
#include "game/world/event/node/QVShopEvent.h"

#include "engine/util/QVDataBlock.h"

void QVShopEvent::readData(QVDataBlock& in) {
    m_shopType = in.readByte();
    m_shopID = in.readInt();
    m_icon = in.readByte();
}
