/*
 * Takes the servers' replies apart for the tests. Numbers, texts and sections all go through
 * take(), which moves one position forward, so they must be read in the order in which they were
 * written.
 */
#pragma once

#include <cstdint>
#include <stdexcept>
#include <string>

/// Bytes of a server, read from the left. The highest byte of a number comes first.
class Wire {
public:
    explicit Wire(std::string bytes) : m_bytes(std::move(bytes)) {}

    int64_t number(size_t width) {
        uint64_t number = 0;
        for (const char byte : take(width)) number = number << 8 | static_cast<uint8_t>(byte);
        // Shifting up and back extends the sign: FFFF with width 2 is moved by 48 bits and comes
        // back as -1. The width must be 1 to 8.
        const size_t unused = 64 - 8 * width;
        return static_cast<int64_t>(number << unused) >> unused;
    }
    std::string text(size_t lengthWidth = 2) { return take(static_cast<size_t>(number(lengthWidth))); }
    Wire section() { return Wire(text(4)); }
    std::string take(size_t size) {
        // The subtraction can't wrap, since m_at never passes the end. A negative length has
        // become a huge size and is refused here too.
        if (size > m_bytes.size() - m_at) throw std::out_of_range("the server's bytes end too early");
        m_at += size;
        return m_bytes.substr(m_at - size, size);
    }
    size_t left() const { return m_bytes.size() - m_at; }

private:
    std::string m_bytes;
    size_t m_at = 0;
};

/// Two digits for each byte: "0011".
inline std::string hex(const std::string& bytes) {
    std::string digits;
    for (const char byte : bytes) {
        digits += "0123456789ABCDEF"[static_cast<uint8_t>(byte) >> 4];
        digits += "0123456789ABCDEF"[static_cast<uint8_t>(byte) & 15];
    }
    return digits;
}

inline std::string unhex(const std::string& digits) {
    std::string bytes;
    for (size_t i = 0; i < digits.size(); i += 2)
        bytes += static_cast<char>(std::stoi(digits.substr(i, 2), nullptr, 16));
    return bytes;
}
