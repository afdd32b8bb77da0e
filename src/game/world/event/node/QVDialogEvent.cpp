/*
 * Reads a spoken line and works out whose name and which reply belong to it.
 */
#include "game/world/event/node/QVDialogEvent.h"

#include "engine/util/QVDataBlock.h"

void QVDialogEvent::readData(QVDataBlock& in) {
    m_message = in.readUTF8wL();
    m_icon = in.readUTF8wL();
    m_name = in.readUTF8wL();
    m_dialogType = in.readByte();
}

bool QVDialogEvent::useNPCName() const {
    return m_dialogType != LeftPortrait && m_dialogType != RightPortrait && m_dialogType != Narration;
}

std::string QVDialogEvent::getSpeakerName() const {
    // For NpcAsks, m_name holds the player's answer, so it becomes the reply instead.
    return m_dialogType == NpcAsks ? "" : m_name;
}

std::string QVDialogEvent::getReplyMsg() const {
    return m_dialogType == NpcAsks ? m_name : "请继续 ";
}
