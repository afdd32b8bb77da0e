#pragma once

#include <cstdint>
#include <string>

/// A record that the game server sends. It knows how to read itself from its bytes; the client never writes
/// one.
///
/// A record holds a `Ref` to every record inside it. Fields that are missing at the end of its bytes become
/// 0, false or "". Bytes behind the last field are skipped by the code that reads the record.
class TAVIData {
public:
    virtual uint8_t* toBytes(int32_t* /*length*/) { return nullptr; }
    virtual std::string toString() { return {}; }  ///< One line with its fields, for the log.
    virtual void fromBytes(const uint8_t* bytes, uint32_t length) = 0;

protected:
    ~TAVIData() = default;  // Records are counted objects: nobody deletes one through this interface.
};
