/*
 * Fills an NPC definition from a data block and gives a few views of it. fromBytes stops just
 * before the flag for the event, which QVNPCReader::read takes from the same block next, so even a
 * field that nobody needs must still be read.
 */
#include "game/world/npc/QVNPCData.h"

#include <algorithm>

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/world/event/QVGameEvent.h"

// Both are defined here, where QVGameEvent is complete, for the sake of the Ref member.
QVNPCData::QVNPCData() = default;
QVNPCData::~QVNPCData() = default;

void QVNPCData::fromBytes(QVDataBlock& in) {
    m_npcID = in.readShort();
    m_npcType = in.readSignedByte();
    m_icon = in.readShort();
    m_rangeX = in.readSignedByte();
    m_rangeY = in.readSignedByte();
    m_triggerType = in.readSignedByte();
    m_viewType = in.readSignedByte();
    m_name = in.readUTF8wL();
    m_welcomeMessage = in.readUTF8wL();
    // A braced list is evaluated from left to right, so the first text in the data becomes entry
    // 0. There are two entries even when the texts are empty.
    m_whisperMessage = {in.readUTF8wL(), in.readUTF8wL()};
    m_reqMissionCondition1 = in.readSignedByte();
    m_reqMissionID1 = in.readShort();
    m_reqMissionCondition2 = in.readSignedByte();
    m_reqMissionID2 = in.readShort();
    m_startTime = in.readSignedByte();
    m_endTime = in.readSignedByte();
}

std::string QVNPCData::toString() const {
    return RecordText()
        .add("m_npcID", m_npcID)
        .add("m_icon", m_icon)
        .add("m_npcType", m_npcType)
        .add("m_rangeX", m_rangeX)
        .add("m_rangeY", m_rangeY)
        .add("m_triggerType", m_triggerType)
        .add("m_viewType", m_viewType)
        .add("m_reqMissionID1", m_reqMissionID1)
        .add("m_reqMissionCondition1", m_reqMissionCondition1)
        .add("m_reqMissionID2", m_reqMissionID2)
        .add("m_reqMissionCondition2", m_reqMissionCondition2);
}

int QVNPCData::getWhisperMessageCount() const {
    // The texts "" and "Hi" give 1, although "Hi" stands at index 1. The result is therefore no
    // limit for an index into the vector.
    return static_cast<int>(
        std::ranges::count_if(m_whisperMessage, [](auto& text) { return !text.empty(); }));
}

void QVNPCData::setGameEvent(QVGameEvent* event) {
    // The Ref keeps the event alive when the caller's own is a temporary, as in QVNPCReader::read.
    m_gameEvent = event;
}
