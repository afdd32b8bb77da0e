#pragma once

#include <vector>

#include "platform/engine/base/Ref.h"

class QVDataBlock;
class QVGameEvent;
class QVNPCData;

/// Reads the file of all NPCs, with the stories that they tell.
///
/// Nothing in it has a length. Behind an event of an unknown type the reader no longer knows where it is, and
/// what follows makes no sense.
class QVNPCReader {
public:
    explicit QVNPCReader(QVDataBlock& in) : m_in(in) {}

    std::vector<engine::Ref<QVNPCData>> readNPCList();
    engine::Ref<QVNPCData> read();  ///< One NPC.
    /// An event and all below it; null for an unknown type. Stories that are deeper than any real one end the
    /// reading.
    engine::Ref<QVGameEvent> readGameEvent(int depth = 1);

private:
    QVDataBlock& m_in;
};
