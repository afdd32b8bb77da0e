/*
 * Reads pushed attribute changes from a stream into a list, and prints one as text.
 */
#include "game/data/player/TAVAlter.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"

std::string TAVAlter::toString() {
    return RecordText().add("m_op", m_op).add("m_attrID", m_attrID).add("m_value", m_value);
}

std::vector<engine::Ref<TAVAlter>> TAVAlter::readList(QVDataBlock& in, int count) {
    std::vector<engine::Ref<TAVAlter>> alters;
    // The stream is checked before each change, so the list can be shorter than `count`.
    for (int left = count; left > 0 && in.canReadNext(); --left) {
        auto alter = engine::adopt(new TAVAlter);
        alter->m_op = in.readByte();
        alter->m_attrID = in.readShort();
        alter->m_value = in.readInt();
        alters.push_back(alter);
    }
    return alters;
}
