#pragma once

#include <list>
#include <string>

#include "tools/pack/ByteWriter.h"

namespace services {

using pack::ByteWriter;

/// The answer to a request: controls, which the client carries out one after the other.
class Reply {
public:
    /// Each begins a control; what follows on the wire is written into it, field by field.
    ByteWriter& add(int id);
    void add(ByteWriter control) { m_controls.push_back(std::move(control)); }  ///< A whole one.
    ByteWriter& succeed(int id);                           ///< The answer to a request that went well.
    ByteWriter& succeed(int id, const std::string& text);  ///< The same where the player reads something.
    void fail(int id, const std::string& explanation);     ///< The player reads it.
    // The same where the client also reads which of the request's operations it was. There is always a text,
    // if an empty one: its class calls parseDataBlock(in, true)
    ByteWriter& succeed(int id, int operation);
    void fail(int id, const std::string& explanation, int operation);
    void addMessage(const std::string& line);  ///< The player reads it for a moment, whatever he has asked.

    bool holds(int id) const;
    bool holdsOneLike(const ByteWriter& control) const;  ///< With the same id.
    const std::list<ByteWriter>& controls() const { return m_controls; }
    std::list<ByteWriter> takeControls() { return std::move(m_controls); }  ///< For another time.

    ByteWriter record() const;  ///< The controls, with their number in front.
    /// As it goes over the wire, behind its length.
    std::string bytes(int32_t requestNumber) const;

private:
    std::list<ByteWriter> m_controls;
};

}  // namespace services
