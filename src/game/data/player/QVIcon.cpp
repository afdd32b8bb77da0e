/*
 * Reads a look from a byte stream and gives access to its slots by number. Both readers end in the
 * one-argument `fromBytes`, where a table maps the order of the stream to the slot numbers.
 */
#include "game/data/player/QVIcon.h"

#include "engine/util/QVDataBlock.h"
#include "platform/engine/base/Log.h"

/// The slots in the order of the bytes. The bytes have no second weapon.
constexpr size_t slotsOnTheWire[] = {1, 2, 3, 4, 6, 7, 9, 10, 5, 8, 11, 13, 14, 15};

void QVIcon::fromBytes(QVDataBlock& in) {
    // The order isn't ascending: the fifth int goes to slot 6 and the ninth to slot 5. Slot 12
    // keeps its old value.
    for (const size_t slot : slotsOnTheWire) m_slots[slot] = in.readInt();
}

void QVIcon::fromBytesWithLen(QVDataBlock& in) {
    int32_t length = 0;
    const uint8_t* bytes = in.readDataBlock(&length);
    if (!bytes) return;
    QVDataBlock slots(bytes, static_cast<uint32_t>(length));
    fromBytes(slots);
}

void QVIcon::set(int32_t slot, int32_t value) {
    if (slot >= 1 && slot <= 15) m_slots[static_cast<size_t>(slot)] = value;
}

int32_t QVIcon::get(int32_t slot) const {
    if (slot >= 1 && slot <= 15) return m_slots[static_cast<size_t>(slot)];
    engine::log("[Error]QVIcon::get, Invalid attribute ID:%i", slot);
    return 0;
}

std::string QVIcon::toString() const {
    std::string text;
    for (size_t slot = 0; slot < m_slots.size(); ++slot) {
        text += std::to_string(slot) + "=" + std::to_string(m_slots[slot]) + " ";
    }
    return text;
}
