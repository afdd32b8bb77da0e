/*
 * Makes autoreleased text objects from C strings, byte ranges and printf formats, then compares
 * and converts them. A caller that needs one beyond the next drain must hold a Ref.
 */
#include "platform/engine/base/Text.h"

#include <cstdlib>

#include "platform/engine/base/Log.h"

namespace engine {

Text* Text::create(const char* characters) {
    return autoreleased(new Text(characters ? characters : ""));
}

Text* Text::create(const char* bytes, size_t length) {
    return autoreleased(new Text(bytes ? std::string(bytes, length) : std::string()));
}

Text* Text::createWithFormat(const char* format, ...) {
    va_list arguments;
    va_start(arguments, format);
    Text* text = new Text(formattedList(format, arguments));
    va_end(arguments);
    return autoreleased(text);
}

bool Text::isEqual(const Object* other) const {
    const auto* text = dynamic_cast<const Text*>(other);
    return text && text->m_text == m_text;
}

int Text::toInt() const {
    return std::atoi(chars());
}

float Text::toFloat() const {
    return static_cast<float>(toDouble());
}

double Text::toDouble() const {
    return std::atof(chars());
}

bool Text::toBool() const {
    // The match is exact, so "False" and "00" count as true.
    return !m_text.empty() && m_text != "0" && m_text != "false";
}

}  // namespace engine
