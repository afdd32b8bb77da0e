/*
 * Builds a buffer in the layout of a server message, so that tests can feed it to a record. The
 * order of the calls is the order of the bytes, and the writers return the object itself so that
 * calls can be chained. Text, object and list put a length or a count in front, while add and
 * zeros put in bare bytes.
 */
#pragma once

#include <cstdint>
#include <string>
#include <vector>

/// What a server would send, written field by field: `WireBytes().i32(7).text("Rose").object(pet)`.
class WireBytes {
public:
    WireBytes& i8(int value) { return bigEndian(static_cast<uint64_t>(value), 1); }
    WireBytes& i16(int value) { return bigEndian(static_cast<uint64_t>(value), 2); }
    WireBytes& i32(int64_t value) { return bigEndian(static_cast<uint64_t>(value), 4); }
    WireBytes& i64(int64_t value) { return bigEndian(static_cast<uint64_t>(value), 8); }
    WireBytes& text(const std::string& value) {
        i16(static_cast<int>(value.size()));
        m_bytes.insert(m_bytes.end(), value.begin(), value.end());
        return *this;
    }
    WireBytes& add(const WireBytes& others) {
        m_bytes.insert(m_bytes.end(), others.m_bytes.begin(), others.m_bytes.end());
        return *this;
    }
    WireBytes& object(const WireBytes& body) { return i32(body.size()).add(body); }
    // The count takes two bytes and each body has its own length in four, so a single body of 3
    // bytes takes 9.
    WireBytes& list(const std::vector<WireBytes>& bodies) {
        i16(static_cast<int>(bodies.size()));
        for (const WireBytes& body : bodies) object(body);
        return *this;
    }
    WireBytes& zeros(int count) {
        m_bytes.resize(m_bytes.size() + count);
        return *this;
    }

    const uint8_t* data() const { return m_bytes.data(); }
    std::string string() const { return {m_bytes.begin(), m_bytes.end()}; }
    uint32_t size() const { return static_cast<uint32_t>(m_bytes.size()); }

    template <class Record>
    void readInto(Record& record) const {
        record.fromBytes(data(), size());
    }

private:
    // Pushes the lowest bytes of the value, the highest of them first, and drops what lies above:
    // i16(258) gives 01 02, i16(-1) gives FF FF.
    WireBytes& bigEndian(uint64_t value, int bytes) {
        while (bytes-- > 0) m_bytes.push_back(static_cast<uint8_t>(value >> 8 * bytes));
        return *this;
    }

    std::vector<uint8_t> m_bytes;
};
