#pragma once

#include <cstdint>
#include <string>

#include "platform/engine/base/Object.h"

/// Compares a number that the player has with a constant: "level >= 10".
class QVCondition : public engine::Object {
public:
    /// These two types ask about a mission: the value is its id, and the operator isn't used. Every other
    /// type is an attribute (TAVAttrID).
    enum Type : int32_t { MissionComplete = 80, MissionAccept = 81 };
    enum Op : uint8_t { Equal = 1, LessOrEqual, GreaterOrEqual, Less, Greater, NotEqual };

    QVCondition(int32_t type, uint8_t op, int32_t value) : m_type(type), m_op(op), m_value(value) {}

    int32_t getType() const { return m_type; }
    void setType(int32_t type) { m_type = type; }
    uint8_t getOp() const { return m_op; }
    void setOp(uint8_t op) { m_op = op; }
    int32_t getValue() const { return m_value; }
    void setValue(int32_t value) { m_value = value; }

    std::string toString() const;
    static std::string typeToString(int32_t type);
    static std::string opToString(uint8_t op);
    static uint8_t stringToOp(const std::string& text);  ///< 0 for an unknown operator.

private:
    int32_t m_type;
    uint8_t m_op;
    int32_t m_value;
};
