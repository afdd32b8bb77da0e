#pragma once

#include <cstdint>
#include <stdexcept>
#include <string>

namespace pack {

/// Collects the bytes of one of the game's files or messages: numbers with the highest byte first.
class ByteWriter {
public:
    void byte(int value) { number(value, 1, -0x80, 0xFF); }  ///< Signed or unsigned.
    void shortInt(int value) { number(value, 2, -0x8000, 0x7FFF); }
    void integer(int32_t value) { number(value, 4, INT32_MIN, INT32_MAX); }
    void longInt(int64_t value) { number(value, 8, INT64_MIN, INT64_MAX); }
    void flag(bool value) { byte(value ? 1 : 0); }
    void text(const std::string& text) {  ///< Its length in bytes first.
        shortInt(static_cast<int>(text.size()));
        m_bytes += text;
    }
    void raw(const std::string& bytes) { m_bytes += bytes; }
    void section(const ByteWriter& inner) {  ///< A part with its length in front.
        integer(static_cast<int32_t>(inner.bytes().size()));
        m_bytes += inner.bytes();
    }

    const std::string& bytes() const { return m_bytes; }

private:
    void number(int64_t value, int width, int64_t lowest, int64_t highest) {
        if (value < lowest || value > highest)
            throw std::out_of_range(std::to_string(value) + " doesn't fit into " + std::to_string(width) +
                                    " bytes");
        for (int shift = (width - 1) * 8; shift >= 0; shift -= 8)
            m_bytes += static_cast<char>(value >> shift);
    }

    std::string m_bytes;
};

/// A list: how many records there are, and then the records. Most of the game's data files are such lists.
class RecordList {
public:
    ByteWriter& add() {
        m_count++;
        return m_records;
    }

    std::string bytes() const {
        ByteWriter all;
        all.integer(m_count);
        all.raw(m_records.bytes());
        return all.bytes();
    }

private:
    int m_count = 0;
    ByteWriter m_records;
};

}  // namespace pack
