#pragma once

#include <cstdint>
#include <map>
#include <string>

/// Writes and reads big-endian numbers in the caller's buffers, which must be large enough.
class QVDataUtil {
public:
    /// The writers return the place behind what they wrote.
    static uint8_t* writeInt(int32_t value, uint8_t* out);
    static uint8_t* writeShort(int16_t value, uint8_t* out);
    static uint8_t* writeByte(int8_t value, uint8_t* out);
    static int32_t readInt(const uint8_t* bytes, int offset);
    static int16_t readShort(const uint8_t* bytes, int offset);

    /// Whether all bits of the mask are set.
    static bool getFlag(int flags, int mask) { return (flags & mask) == mask; }
    /// One row of a database answer by column name; a null value becomes "".
    static void dataToMap(std::map<std::string, std::string>& row, int columns, char** names, char** values);
};
