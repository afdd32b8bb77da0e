#pragma once

#include <vector>

#include "platform/engine/base/Ref.h"

class QVDataBlock;
class QVGameEvent;
class QVNPCData;

/// Reads the file of all NPCs, with the stories that they tell.
///
/// The records in the file have no lengths. After an event of an unknown type, the reader doesn't know where
/// the next record begins, and the rest makes no sense.
class QVNPCReader {
public:
    explicit QVNPCReader(QVDataBlock& in) : m_in(in) {}

    std::vector<engine::Ref<QVNPCData>> readNPCList();
    engine::Ref<QVNPCData> read();  ///< One NPC.
    /// An event and all below it; null for an unknown type. A story with too many levels ends the reading.
    engine::Ref<QVGameEvent> readGameEvent(int depth = 1);

private:
    QVDataBlock& m_in;
};
