/*
 * Reads the two dungeon ids, one byte each, normal first.
 */
#include "game/world/event/node/QVDungeonEvent.h"

#include "engine/util/QVDataBlock.h"

void QVDungeonEvent::readData(QVDataBlock& in) {
    m_normalID = in.readByte();
    m_heroID = in.readByte();
}
