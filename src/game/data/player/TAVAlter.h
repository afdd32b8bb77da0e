#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "game/data/TAVIData.h"
#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"

class QVDataBlock;

/// A change of one attribute, as the server pushes it.
class TAVAlter : public TAVIData, public engine::Object {
public:
    enum Op : int16_t { Add = 1, Set = 2 };

    TAVAlter() = default;
    TAVAlter(int16_t op, int16_t attrID, int32_t value) : m_op(op), m_attrID(attrID), m_value(value) {}

    int16_t getOp() const { return m_op; }
    void setOp(int16_t op) { m_op = op; }
    int16_t getAttrID() const { return m_attrID; }  ///< A TAVAttrID.
    void setAttrID(int16_t attrID) { m_attrID = attrID; }
    int32_t getValue() const { return m_value; }
    void setValue(int32_t value) { m_value = value; }

    std::string toString() override;
    /// Does nothing: the server sends only lists of them, which `readList` reads.
    void fromBytes(const uint8_t*, uint32_t) override {}
    static std::vector<engine::Ref<TAVAlter>> readList(QVDataBlock& in, int count);

private:
    int16_t m_op = Set;
    int16_t m_attrID = 0;
    int32_t m_value = 0;
};
