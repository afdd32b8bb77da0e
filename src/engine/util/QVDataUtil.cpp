/*
 * Builds 32-bit numbers from two 16-bit halves and those from bytes, high part first, so the
 * result doesn't depend on the machine's byte order. Each writer passes its end position on to the
 * next.
 */
#include "engine/util/QVDataUtil.h"

uint8_t* QVDataUtil::writeInt(int32_t value, uint8_t* out) {
    out = writeShort(static_cast<int16_t>(value >> 16), out);
    return writeShort(static_cast<int16_t>(value), out);
}

uint8_t* QVDataUtil::writeShort(int16_t value, uint8_t* out) {
    out = writeByte(static_cast<int8_t>(value >> 8), out);
    return writeByte(static_cast<int8_t>(value), out);
}

uint8_t* QVDataUtil::writeByte(int8_t value, uint8_t* out) {
    *out = static_cast<uint8_t>(value);
    return out + 1;
}

int32_t QVDataUtil::readInt(const uint8_t* bytes, int offset) {
    // Without the unsigned casts, a low half such as 0xFFFE would extend its sign and overwrite
    // the high half with ones.
    const uint32_t high = static_cast<uint16_t>(readShort(bytes, offset));
    const uint32_t low = static_cast<uint16_t>(readShort(bytes, offset + 2));
    return static_cast<int32_t>(high << 16 | low);
}

int16_t QVDataUtil::readShort(const uint8_t* bytes, int offset) {
    return static_cast<int16_t>(bytes[offset] << 8 | bytes[offset + 1]);
}

void QVDataUtil::dataToMap(std::map<std::string, std::string>& row, int columns, char** names,
                           char** values) {
    row.clear();
    for (int i = 0; i < columns; ++i) {
        // Columns without a name are left out, and of two with the same name the later one stays.
        if (names[i]) row[names[i]] = values[i] ? values[i] : "";
    }
}
