#pragma once

#include <algorithm>
#include <cstdint>
#include <map>
#include <string>
#include <vector>

#include "platform/engine/base/Log.h"
#include "platform/engine/base/Ref.h"

/// Reads big-endian data from its own copy of the bytes: every reply of the server and every packed file.
///
/// A read past the end yields 0, false, "" or null and moves nothing, so a truncated reply gives empty fields
/// instead of an error.
class QVDataBlock {
public:
    QVDataBlock(const uint8_t* bytes, uint32_t length);  ///< No bytes: an empty block, and a log line.
    explicit QVDataBlock(const std::vector<uint8_t>* bytes);
    QVDataBlock(const QVDataBlock&) = delete;
    QVDataBlock& operator=(const QVDataBlock&) = delete;

    uint8_t readByte() { return static_cast<uint8_t>(readBigEndian(1)); }  ///< 0 to 255.
    int8_t readSignedByte() { return static_cast<int8_t>(readByte()); }    ///< -128 to 127.
    int16_t readShort() { return static_cast<int16_t>(readBigEndian(2)); }
    int32_t readInt() { return static_cast<int32_t>(readBigEndian(4)); }
    int64_t readLong() { return static_cast<int64_t>(readBigEndian(8)); }
    bool readBool() { return readSignedByte() > 0; }

    /// A 16-bit length and as many bytes of UTF-8. When the length is more than what is left, this returns ""
    /// and goes to the end, so that nothing behind it is misread.
    std::string readUTF8wL();
    std::string readString() { return readUTF8wL(); }

    /// `length` bytes, readable while the block lives; null when there are fewer, and the block is then at
    /// its end.
    const uint8_t* readData(uint32_t length);
    /// The same for a 32-bit length and as many bytes. `length` returns the length. Without bytes, that is 0
    /// or less, and the result is null.
    const uint8_t* readDataBlock(int32_t* length);

    /// A 32-bit length and a record, which becomes a new object. Null when the length is 0, or more than what
    /// is left. Reading then continues right behind the length.
    template <class T>
    engine::Ref<T> readObject();
    /// A 16-bit count and as many objects. They are added to the list; absent ones are left out.
    template <class T>
    void readObjectList(std::vector<engine::Ref<T>>& list);
    /// The same as a new list, to replace all records of a field: `m_pets = in.readObjectList<TAVPet>();`
    template <class T>
    std::vector<engine::Ref<T>> readObjectList();
    /// The same into a map. A later record replaces an earlier one with the same key.
    template <class K, class T, class KeyOf>
    void readObjectHashMap(std::map<K, engine::Ref<T>>& map, KeyOf keyOf);

    // A 16-bit count and the numbers, added to the list. When the data ends before, the others are 0.
    void readShortList(std::vector<int16_t>& list);
    void readIntList(std::vector<int32_t>& list);
    void readByteList(std::vector<uint8_t>& list);
    // Exactly `count` numbers. The data has no count for them.
    std::vector<int32_t> readIntArray(int count);
    std::vector<uint8_t> readByteArray(int count);

    /// Moves forward, or back when negative. It can get beyond the end: then it returns false, reads find
    /// nothing, and `available` is negative. It never goes before the start: then it returns false, too, and
    /// doesn't move.
    bool shiftData(int32_t by);
    // These two change how many bytes count as read, but not the cursor. False when there are fewer.
    bool incrementIndex(uint32_t by);
    bool revertIndex(uint32_t by);
    bool canReadNext() const { return m_index < m_bytes.size(); }
    bool hasRunOut() const { return m_hasRunOut; }  ///< Whether a read has gone past the end.
    int32_t available() const { return static_cast<int32_t>(m_bytes.size() - m_index); }
    uint32_t index() const { return static_cast<uint32_t>(m_index); }
    const uint8_t* cursor() const { return m_bytes.data() + std::min(m_cursor, m_bytes.size()); }
    std::string toString() const;  ///< What is left, in hexadecimal.

private:
    uint64_t readBigEndian(size_t bytes);
    size_t readable() const;  ///< How many bytes the next read may take, also beyond the end.

    std::vector<uint8_t> m_bytes;
    size_t m_cursor = 0;  // of the next byte
    size_t m_index = 0;   // how many count as read
    bool m_hasRunOut = false;
};

template <class T>
engine::Ref<T> QVDataBlock::readObject() {
    const int32_t length = readInt();
    if (length <= 0) return nullptr;
    if (static_cast<size_t>(length) > readable()) {
        engine::log("DEBUG: invalid size=%d ava=%d", length, available());
        return nullptr;
    }
    auto record = engine::adopt(new T);
    record->fromBytes(cursor(), static_cast<uint32_t>(length));
    shiftData(length);
    return record;
}

template <class T>
void QVDataBlock::readObjectList(std::vector<engine::Ref<T>>& list) {
    for (int left = readShort(); left > 0; --left) {
        if (engine::Ref<T> record = readObject<T>()) list.push_back(record);
    }
}

template <class T>
std::vector<engine::Ref<T>> QVDataBlock::readObjectList() {
    std::vector<engine::Ref<T>> list;
    readObjectList(list);
    return list;
}

template <class K, class T, class KeyOf>
void QVDataBlock::readObjectHashMap(std::map<K, engine::Ref<T>>& map, KeyOf keyOf) {
    std::vector<engine::Ref<T>> records;
    readObjectList(records);
    for (const engine::Ref<T>& record : records) map[keyOf(*record)] = record;
}
