/*
 * Collects the controls of a reply and joins them into the bytes for the wire. The forms of
 * succeed and fail build on add, so a control begins with its id as a short, then has 0 or -1 for
 * the outcome, and then text and operation where they apply.
 */
#include "services/Reply.h"

#include <algorithm>

namespace services {

ByteWriter& Reply::add(int id) {
    // The caller goes on writing through this reference. Elements of a list stay where they are
    // when others are added; in a vector they could move.
    ByteWriter& control = m_controls.emplace_back();
    control.shortInt(id);
    return control;
}

ByteWriter& Reply::succeed(int id) {
    ByteWriter& control = add(id);
    control.shortInt(0);
    return control;
}

ByteWriter& Reply::succeed(int id, const std::string& text) {
    ByteWriter& control = succeed(id);
    control.text(text);
    return control;
}

void Reply::fail(int id, const std::string& explanation) {
    ByteWriter& control = add(id);
    control.shortInt(-1);
    control.text(explanation);
}

ByteWriter& Reply::succeed(int id, int operation) {
    ByteWriter& control = succeed(id, "");
    control.byte(operation);
    return control;
}

void Reply::fail(int id, const std::string& explanation, int operation) {
    fail(id, explanation);
    // The other fail returns nothing, but its control is the last one now.
    m_controls.back().byte(operation);
}

void Reply::addMessage(const std::string& line) {
    constexpr int kMessage = 132;
    add(kMessage).text(line);
}

bool Reply::holds(int id) const {
    ByteWriter begin;
    begin.shortInt(id);
    return holdsOneLike(begin);
}

bool Reply::holdsOneLike(const ByteWriter& control) const {
    // The id is the first short of a control, so comparing two bytes is enough. `control` must
    // have its id already: an empty one would match whatever is there.
    const std::string id = control.bytes().substr(0, sizeof(int16_t));
    return std::ranges::any_of(m_controls,
                               [&](const ByteWriter& each) { return each.bytes().starts_with(id); });
}

ByteWriter Reply::record() const {
    ByteWriter out;
    out.shortInt(static_cast<int>(m_controls.size()));
    for (const ByteWriter& control : m_controls) out.section(control);
    return out;
}

std::string Reply::bytes(int32_t requestNumber) const {
    ByteWriter out;
    out.integer(requestNumber);
    out.raw(record().bytes());
    return out.bytes();
}

}  // namespace services
