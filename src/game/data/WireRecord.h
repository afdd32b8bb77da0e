#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/data/TAVIData.h"
#include "platform/engine/base/Object.h"

/// A record passes its fields to this visitor, which reads them from bytes or prints them.
class FieldVisitor {
public:
    explicit FieldVisitor(QVDataBlock* in = nullptr) : m_in(in) {}  ///< Without bytes it prints.

    /// A field that is as wide in the bytes as its type.
    void operator()(const char* name, auto& field) {
        if (m_in)
            read(field);
        else
            m_text.add(name, field);
    }
    /// A number that travels as a single byte, from 0 to 255.
    void byte(const char* name, int32_t& field) {
        if (m_in)
            field = m_in->readByte();
        else
            m_text.add(name, field);
    }
    /// A field that is only read: a record inside this one, or a list.
    void unprinted(auto& field) {
        if (m_in) read(field);
    }
    std::string text() const { return m_text; }

private:
    void read(bool& field) { field = m_in->readBool(); }
    void read(int8_t& field) { field = m_in->readSignedByte(); }
    void read(uint8_t& field) { field = m_in->readByte(); }
    void read(int16_t& field) { field = m_in->readShort(); }
    void read(int32_t& field) { field = m_in->readInt(); }
    void read(int64_t& field) { field = m_in->readLong(); }
    void read(std::string& field) { field = m_in->readUTF8wL(); }
    void read(std::vector<int32_t>& field) {
        field.clear();
        m_in->readIntList(field);
    }
    template <class Record>
    void read(engine::Ref<Record>& field) {
        field = m_in->readObject<Record>();
    }

    QVDataBlock* m_in;
    RecordText m_text;
};

/// A record that lists its fields once, in the order of its bytes, to be read and printed:
///
///     void TAVEnemy::fields(FieldVisitor& visit) {
///         visit("playerId", playerId);
///         visit("name", name);
///     }
///
/// A record whose later fields depend on earlier ones can't do this. It reads itself, as TAVTradeGood does.
class WireRecord : public TAVIData, public engine::Object {
public:
    virtual void fields(FieldVisitor& visit) = 0;

    std::string toString() override {
        FieldVisitor print;
        fields(print);
        return print.text();
    }
    void fromBytes(const uint8_t* bytes, uint32_t length) override {
        QVDataBlock in(bytes, length);
        fromBytes(in);
    }
    void fromBytes(QVDataBlock& in) {  ///< For a record inside another one.
        FieldVisitor read(&in);
        fields(read);
    }
};
