/*
 * Splits the words of a picture's line into names and values, and converts each value when a
 * recipe asks for it. All questions go through find(), which notes the name even if the line lacks
 * it; expectAllUsed() compares these notes with the line. It therefore makes sense only after the
 * recipe has drawn, and the questions can't be const.
 */
#include "tools/pack/drawings/Details.h"

#include <charconv>
#include <stdexcept>

#include "tools/pack/drawings/Palette.h"

namespace drawings {

Details::Details(const std::vector<std::string>& words) {
    for (const std::string& word : words) {
        const size_t equals = word.find('=');
        // A word without '=' is a flag with an empty value. Only the first '=' splits, so "a=b=c"
        // gives "a" the value "b=c".
        const std::string value = equals == std::string::npos ? "" : word.substr(equals + 1);
        if (!m_values.emplace(word.substr(0, equals), value).second)
            throw std::runtime_error("\"" + word.substr(0, equals) + "\" is given twice");
    }
}

Paint Details::paint(const std::string& name, Paint otherwise) {
    const std::string* value = find(name);
    if (!value) return otherwise;
    if (const auto named = kColours.find(*value); named != kColours.end()) return named->second;
    unsigned rgb = 0;
    const char* end = value->data() + value->size();
    if (value->size() == 7 && value->front() == '#') {
        // Parsing has to reach the end: "#12g456" stops at the 'g' and is refused. Short forms
        // such as "#fff" fail the test of length.
        const auto [stopped, error] = std::from_chars(value->data() + 1, end, rgb, 16);
        if (error == std::errc() && stopped == end) return {rgb};
    }
    throw std::runtime_error("\"" + *value + "\" is no colour: it takes a name of the palette, or #rrggbb");
}

double Details::number(const std::string& name, double otherwise) {
    const std::string* value = find(name);
    if (!value) return otherwise;
    double number = 0;
    const char* end = value->data() + value->size();
    const auto [stopped, error] = std::from_chars(value->data(), end, number);
    // Refuses "3px", and also a bare flag, whose value is empty.
    if (error == std::errc() && stopped == end) return number;
    throw std::runtime_error("\"" + *value + "\" is no number for \"" + name + "\"");
}

std::string Details::word(const std::string& name, const std::string& otherwise) {
    const std::string* value = find(name);
    return value ? *value : otherwise;
}

// True for "jewel" and for "jewel=red" alike; the value isn't looked at.
bool Details::has(const std::string& flag) {
    return find(flag) != nullptr;
}

void Details::expectAllUsed() const {
    for (const auto& [name, value] : m_values)
        if (!m_asked.contains(name)) throw std::runtime_error("the recipe knows no \"" + name + "\"");
}

// The pointer stays valid as long as the object, since the values don't change after construction.
const std::string* Details::find(const std::string& name) {
    m_asked.insert(name);
    const auto found = m_values.find(name);
    return found == m_values.end() ? nullptr : &found->second;
}

}  // namespace drawings
