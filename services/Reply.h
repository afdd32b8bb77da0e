#pragma once

#include <list>
#include <string>

#include "tools/pack/ByteWriter.h"

namespace services {

using pack::ByteWriter;

/// The answer to a request: controls, which the client carries out one after the other.
class Reply {
public:
    /// Begins a control. The caller writes its fields into it, in the order of the wire.
    ByteWriter& add(int id);
    void add(ByteWriter control) { m_controls.push_back(std::move(control)); }  ///< A complete control.
    ByteWriter& succeed(int id);                           ///< The answer to a request that went well.
    ByteWriter& succeed(int id, const std::string& text);  ///< The same where the player reads something.
    void fail(int id, const std::string& explanation);     ///< The player reads it.
    // The same for requests with several operations: the client also reads which one it was. Here the answer
    // always has a text, which may be empty, as the client's class calls parseDataBlock(in, true).
    ByteWriter& succeed(int id, int operation);
    void fail(int id, const std::string& explanation, int operation);
    void addMessage(const std::string& line);  ///< The player reads it for a moment. Any reply can have one.

    bool holds(int id) const;
    bool holdsOneLike(const ByteWriter& control) const;  ///< With the same id.
    const std::list<ByteWriter>& controls() const { return m_controls; }
    std::list<ByteWriter> takeControls() { return std::move(m_controls); }  ///< The reply is empty then.

    ByteWriter record() const;  ///< How many controls there are, and then each of them.
    /// The whole reply for the wire, but without its length in front.
    std::string bytes(int32_t requestNumber) const;

private:
    std::list<ByteWriter> m_controls;
};

}  // namespace services
