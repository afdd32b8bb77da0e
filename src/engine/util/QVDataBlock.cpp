/*
 * Walks through the bytes with two positions: m_cursor, where the next byte comes from, and
 * m_index, how many count as read. Reads and shiftData move both by the same amount,
 * incrementIndex and revertIndex only the second. A number that doesn't fit sets m_hasRunOut and
 * moves nothing, while a run of bytes that doesn't fit sets it and ends the reading.
 */
#include "engine/util/QVDataBlock.h"

#include <algorithm>

#include "engine/util/QVStringUtil.h"

QVDataBlock::QVDataBlock(const uint8_t* bytes, uint32_t length) {
    if (bytes && length > 0) {
        m_bytes.assign(bytes, bytes + length);
    } else {
        engine::log("QVDataBlock invalid size [%d]", length);
    }
}

QVDataBlock::QVDataBlock(const std::vector<uint8_t>* bytes) {
    if (bytes) m_bytes = *bytes;
}

size_t QVDataBlock::readable() const {
    // The position further on decides: of 10 bytes with the cursor at 4 and the index at 6, 4 are
    // readable. The outer minimum keeps the unsigned difference from wrapping when shiftData has
    // gone beyond the end.
    return m_bytes.size() - std::min(std::max(m_cursor, m_index), m_bytes.size());
}

uint64_t QVDataBlock::readBigEndian(size_t bytes) {
    if (bytes > readable()) {
        m_hasRunOut = true;
        return 0;
    }
    m_index += bytes;
    uint64_t value = 0;
    // Each byte pushes the earlier ones up by 8 bits, so 0x01 0x02 becomes 0x0102, or 258.
    for (; bytes > 0; --bytes) value = value << 8 | m_bytes[m_cursor++];
    return value;
}

std::string QVDataBlock::readUTF8wL() {
    const int16_t length = readShort();
    // The length is signed: 0x8000 and above are negative and give "", with only the length itself
    // consumed.
    if (length <= 0) return {};
    const uint8_t* text = readData(static_cast<uint32_t>(length));
    return text ? std::string(text, text + length) : std::string();
}

const uint8_t* QVDataBlock::readData(uint32_t length) {
    if (length > readable()) {
        m_hasRunOut = true;
        m_cursor = m_index = m_bytes.size();
        return nullptr;
    }
    const uint8_t* data = cursor();
    m_cursor += length;
    m_index += length;
    return data;
}

const uint8_t* QVDataBlock::readDataBlock(int32_t* length) {
    *length = readInt();
    // A negative length must stop here, before the cast makes it a huge unsigned one.
    if (*length <= 0) return nullptr;
    const uint8_t* data = readData(static_cast<uint32_t>(*length));
    if (!data) *length = 0;
    return data;
}

void QVDataBlock::readShortList(std::vector<int16_t>& list) {
    for (int left = readShort(); left > 0; --left) list.push_back(readShort());
}

void QVDataBlock::readIntList(std::vector<int32_t>& list) {
    for (int left = readShort(); left > 0; --left) list.push_back(readInt());
}

void QVDataBlock::readByteList(std::vector<uint8_t>& list) {
    for (int left = readShort(); left > 0; --left) list.push_back(readByte());
}

std::vector<int32_t> QVDataBlock::readIntArray(int count) {
    std::vector<int32_t> numbers(static_cast<size_t>(std::max(count, 0)));
    for (int32_t& number : numbers) number = readInt();
    return numbers;
}

std::vector<uint8_t> QVDataBlock::readByteArray(int count) {
    std::vector<uint8_t> numbers(static_cast<size_t>(std::max(count, 0)));
    for (uint8_t& number : numbers) number = readByte();
    return numbers;
}

bool QVDataBlock::shiftData(int32_t by) {
    // The smaller position decides, so that neither falls below 0; 64 bits keep the sum from
    // overflowing.
    if (static_cast<int64_t>(std::min(m_cursor, m_index)) + by < 0) return false;
    // A negative step becomes a huge unsigned number, and the addition wraps around to the
    // intended smaller position.
    m_cursor += static_cast<size_t>(by);
    m_index += static_cast<size_t>(by);
    return by <= 0 || m_index <= m_bytes.size();
}

bool QVDataBlock::incrementIndex(uint32_t by) {
    // In 64 bits, so that the sum can't wrap where size_t has 32.
    const uint64_t index = uint64_t{m_index} + by;
    if (index > m_bytes.size()) return false;
    m_index = index;
    return true;
}

bool QVDataBlock::revertIndex(uint32_t by) {
    if (by > m_index) return false;
    m_index -= by;
    return true;
}

std::string QVDataBlock::toString() const {
    return QVStringUtil::byteToHex(cursor(), static_cast<int>(readable()));
}
