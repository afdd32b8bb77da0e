/*
 * Turns conditions into readable text, and operator signs into their codes and back.
 */
#include "game/world/condition/QVCondition.h"

#include <algorithm>
#include <iterator>

namespace {

// The index is the Op value, so the order must follow the enum: "<=" is at 2, which is
// LessOrEqual. The blank fills place 0, which no Op uses.
constexpr const char* kOperators[] = {" ", "=", "<=", ">=", "<", ">", "!="};

}  // namespace

std::string QVCondition::toString() const {
    // Type 5 with GreaterOrEqual and 10 gives "?(5) >= 10".
    return typeToString(m_type) + " " + opToString(m_op) + " " + std::to_string(m_value);
}

std::string QVCondition::typeToString(int32_t type) {
    return "?(" + std::to_string(type) + ")";
}

std::string QVCondition::opToString(uint8_t op) {
    return op < std::size(kOperators) ? kOperators[op] : "?";
}

uint8_t QVCondition::stringToOp(const std::string& text) {
    const auto* found = std::ranges::find(kOperators, text);
    return found == std::end(kOperators) ? 0 : static_cast<uint8_t>(found - kOperators);
}
