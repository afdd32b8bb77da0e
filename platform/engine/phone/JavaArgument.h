#pragma once

#include <concepts>
#include <cstdint>
#include <string>

#include "platform/engine/phone/JavaRef.h"

namespace engine {

/// An argument for a Java method. A text becomes a Java text for the length of the call.
class JavaArgument {
public:
    JavaArgument(int value) { m_value.i = value; }
    template <std::same_as<bool> Bool>  // a template, because a plain bool would take any pointer
    JavaArgument(Bool value) {
        m_value.z = value;
    }
    JavaArgument(int64_t value) { m_value.j = value; }
    JavaArgument(const JavaRef& object) { m_value.l = object; }
    JavaArgument(const std::string& text);
    JavaArgument(const char* text) : JavaArgument(std::string(text)) {}

    const jvalue& value() const { return m_value; }

private:
    JavaRef m_text;
    jvalue m_value{};
};

}  // namespace engine
