/*
 * Reads the single field of a rename event, the new name.
 */
#include "game/world/event/node/QVRenameEvent.h"

#include "engine/util/QVDataBlock.h"

void QVRenameEvent::readData(QVDataBlock& in) {
    m_newName = in.readUTF8wL();
}
