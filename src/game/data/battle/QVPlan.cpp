/*
 * Turns a command into bytes, back again, and into log text. The type comes first, then whatever
 * fields the subclass lists in getFields, so a new command needs no code here.
 */
#include "game/data/battle/QVPlan.h"

#include "engine/util/QVDataBlock.h"
#include "engine/util/QVStringUtil.h"
#include "game/data/RecordText.h"

std::vector<uint8_t> QVPlan::toBytes() {
    std::vector<uint8_t> bytes = {static_cast<uint8_t>(m_type)};
    // Highest byte first: the int16_t 258 is appended as 1, then 2.
    const auto append = [&](const auto* value) {
        for (size_t left = sizeof(*value); left > 0; --left) {
            bytes.push_back(static_cast<uint8_t>(*value >> 8 * (left - 1)));
        }
    };
    for (const Field& field : getFields()) std::visit(append, field.value);
    return bytes;
}

std::string QVPlan::toByteHex() {
    const std::vector<uint8_t> bytes = toBytes();
    return QVStringUtil::byteToHex(bytes.data(), static_cast<int>(bytes.size()));
}

// The type byte replaces m_type but not the class. The fields read are those of the object's own
// class, so the caller must have picked the matching one.
void QVPlan::fromBytes(QVDataBlock& in) {
    struct {
        QVDataBlock& in;
        void operator()(int8_t* value) const { *value = in.readSignedByte(); }
        void operator()(int16_t* value) const { *value = in.readShort(); }
        void operator()(int32_t* value) const { *value = in.readInt(); }
    } const read{in};
    read(&m_type);
    // The variants point into this object, so reading through them sets its members.
    for (const Field& field : getFields()) std::visit(read, field.value);
}

std::string QVPlan::toString() {
    RecordText text;
    text.add("m_type", m_type).add("m_actor", m_actor);
    for (const Field& field : getFields()) {
        std::visit([&](const auto* value) { text.add(field.name, *value); }, field.value);
    }
    return getName() + std::string(text);
}
