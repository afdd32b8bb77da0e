#pragma once

#include <cstddef>
#include <string>

namespace engine {

/// Reads XML as a stream of events.
class XmlEvents {
public:
    class Handler {
    public:
        virtual ~Handler() = default;
        /// `attributes`: name, value, name, value ... null.
        virtual void startElement(const char* name, const char** attributes) = 0;
        virtual void endElement(const char* name) = 0;
        /// One call per text node, entities decoded, not zero-terminated.
        virtual void text(const char* characters, size_t length) = 0;
    };

    /// False, and no events, for a missing or malformed source.
    static bool parseFile(const std::string& name, Handler& handler);
    static bool parseText(const char* bytes, size_t length, Handler& handler);
};

}  // namespace engine
