/*
 * Reads the map as an int, then three single bytes, in fixed order.
 */
#include "game/world/event/node/QVJumpMapEvent.h"

#include "engine/util/QVDataBlock.h"

void QVJumpMapEvent::readData(QVDataBlock& in) {
    m_mapID = in.readInt();
    m_gx = in.readByte();
    m_gy = in.readByte();
    m_jumpType = in.readByte();
}
