/*
 * Reads NPC records, each with an optional tree of events. QVNPCData takes its own fields, then a
 * flag byte tells whether a tree follows, and readGameEvent calls itself for the children. They
 * share one cursor, so a tree must be consumed to its end before the next NPC.
 */
#include "game/world/npc/QVNPCReader.h"

#include "engine/util/QVDataBlock.h"
#include "game/world/condition/QVConditionGroup.h"
#include "game/world/event/QVGameEventFactory.h"
#include "game/world/npc/QVNPCData.h"
#include "platform/engine/base/Log.h"

using engine::Ref;

namespace {

// Bounds the recursion, so that damaged data can't exhaust the stack. The root has depth 1; depth
// 200 is still read, 201 is refused.
constexpr int kDeepestEvent = 200;

}  // namespace

std::vector<Ref<QVNPCData>> QVNPCReader::readNPCList() {
    std::vector<Ref<QVNPCData>> npcs;
    for (int32_t left = m_in.readInt(); left > 0 && m_in.canReadNext(); --left) npcs.push_back(read());
    return npcs;
}

Ref<QVNPCData> QVNPCReader::read() {
    auto npc = engine::adopt(new QVNPCData);
    npc->fromBytes(m_in);
    const bool hasEvent = m_in.readByte() != 0;
    if (hasEvent) npc->setGameEvent(readGameEvent());
    return npc;
}

Ref<QVGameEvent> QVNPCReader::readGameEvent(int depth) {
    if (depth > kDeepestEvent) {
        engine::log("[Error]QVNPCReader::readGameEvent, the file is damaged: events nest too deeply");
        // Skips all that is left, which makes the canReadNext loops of the callers end too.
        m_in.shiftData(m_in.available());
        return nullptr;
    }
    const Ref<QVGameEvent> event = QVGameEventFactory::createGameEvent(m_in.readShort());
    if (!event) return nullptr;
    event->setConditionGroup(QVConditionGroup::readConditionGroup(m_in));
    event->setTitle(m_in.readUTF8wL());
    event->readData(m_in);
    for (int left = m_in.readShort(); left > 0 && m_in.canReadNext(); --left) {
        if (const Ref<QVGameEvent> child = readGameEvent(depth + 1)) event->addEvent(child);
    }
    return event;
}
