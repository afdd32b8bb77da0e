/*
 * Turns the texts of attributes into typed values; the type of `value` picks the overload and with
 * it the spelling that is accepted. Lists of numbers go through numbersOf(), those of colours also
 * through bytesOf(), and assign() spreads them over the fields if the count is right. Fixed words
 * go through readWord(). Nothing is logged here: the result false is how a caller learns of a bad
 * text.
 */
#include "platform/engine/layout/LayoutValue.h"

#include <charconv>
#include <cmath>
#include <initializer_list>
#include <utility>
#include <vector>

namespace engine {

namespace {

/// The numbers of "1,2.5,-3", blanks allowed around them; none when the text is anything else.
std::vector<float> numbersOf(const std::string& text) {
    std::vector<float> numbers;
    const char* at = text.data();
    const char* const end = at + text.size();
    const auto skipBlanks = [&] {
        while (at != end && *at == ' ') ++at;
    };
    // Each round takes one number and then needs the end or a comma. "1, 2.5" gives 1 and 2.5; "1
    // 2" fails for want of a comma, and "1,2," because a number must follow the last one. Empty
    // text fails in the first round, so an empty result always means failure.
    while (true) {
        skipBlanks();
        float number = 0;
        const auto [next, failed] = std::from_chars(at, end, number);
        // from_chars also reads "inf" and "nan", which are refused here. It takes no leading plus
        // sign.
        if (failed != std::errc() || !std::isfinite(number)) return {};
        numbers.push_back(number);
        at = next;
        skipBlanks();
        if (at == end) return numbers;
        if (*at++ != ',') return {};
    }
}

/// The numbers of a colour, each a byte; none when the text is anything else.
std::vector<uint8_t> bytesOf(const std::string& text) {
    std::vector<uint8_t> bytes;
    for (const float number : numbersOf(text)) {
        // Checked before the cast, because converting a float outside the range of a byte is
        // undefined. 256, -1 and 12.5 each make the whole colour invalid.
        if (number < 0 || number > 255 || number != std::floor(number)) return {};
        bytes.push_back(static_cast<uint8_t>(number));
    }
    return bytes;
}

/// False when there are more or fewer numbers than fields.
template <class Number, class... Field>
bool assign(const std::vector<Number>& numbers, Field&... fields) {
    // Compared before anything is written, so a wrong count leaves all fields as they were.
    if (numbers.size() != sizeof...(fields)) return false;
    // The fold over the comma operator runs from left to right, so the order of the arguments
    // decides which number goes where.
    size_t i = 0;
    ((fields = numbers[i++]), ...);
    return true;
}

// Looks for an exact match, upper and lower case included. Without one `value` keeps what it had.
template <class Value>
bool readWord(const std::string& text, Value& value,
              std::initializer_list<std::pair<const char*, Value>> words) {
    for (const auto& [word, meaning] : words) {
        if (text != word) continue;
        value = meaning;
        return true;
    }
    return false;
}

}  // namespace

// Any text is a value here, an empty one too.
bool readValue(const std::string& text, std::string& value) {
    value = text;
    return true;
}

// Whether there is such a picture isn't checked here, so a wrong path doesn't get the file
// refused.
bool readValue(const std::string& text, Picture& value) {
    value.path = text;
    return true;
}

// Stricter than the lists: no blanks, and the number must reach the end of the text. "1.5" stops
// at the point and is refused, but `value` is 1 by then, so go by the result before using it.
bool readValue(const std::string& text, int& value) {
    const char* const end = text.data() + text.size();
    const auto [next, failed] = std::from_chars(text.data(), end, value);
    return failed == std::errc() && next == end;
}

bool readValue(const std::string& text, float& value) {
    return assign(numbersOf(text), value);
}

bool readValue(const std::string& text, bool& value) {
    return readWord(text, value, {{"yes", true}, {"no", false}});
}

bool readValue(const std::string& text, Point& value) {
    return assign(numbersOf(text), value.x, value.y);
}

bool readValue(const std::string& text, Size& value) {
    return assign(numbersOf(text), value.width, value.height);
}

bool readValue(const std::string& text, Factors& value) {
    std::vector<float> numbers = numbersOf(text);
    // "1.5" becomes 1.5 for x and y, while "1,-1" passes unchanged. Invalid text has size 0, is
    // not filled up and fails in assign().
    if (numbers.size() == 1) numbers.push_back(numbers[0]);
    return assign(numbers, value.x, value.y);
}

bool readValue(const std::string& text, Edges& value) {
    return assign(numbersOf(text), value.left, value.top, value.right, value.bottom);
}

bool readValue(const std::string& text, Spread& value) {
    std::vector<float> numbers = numbersOf(text);
    // "2" means 2 with no variance, as if it were "2,0".
    if (numbers.size() == 1) numbers.push_back(0);
    return assign(numbers, value.value, value.variance);
}

bool readValue(const std::string& text, Color3& value) {
    return assign(bytesOf(text), value.r, value.g, value.b);
}

bool readValue(const std::string& text, Color4& value) {
    std::vector<uint8_t> bytes = bytesOf(text);
    // Three numbers make an opaque colour: "48,18,5" becomes 48, 18, 5, 255.
    if (bytes.size() == 3) bytes.push_back(255);
    return assign(bytes, value.r, value.g, value.b, value.a);
}

bool readValue(const std::string& text, ColorSpread& value) {
    std::vector<uint8_t> bytes = bytesOf(text);
    // resize() fills up with zeros, so "255,200,80,255" has no variance. Unlike for Color4, the
    // opacity can't be left out: three numbers are refused.
    if (bytes.size() == 4) bytes.resize(8);
    Color4& color = value.value;
    Color4& variance = value.variance;
    return assign(bytes, color.r, color.g, color.b, color.a, variance.r, variance.g, variance.b, variance.a);
}

bool readValue(const std::string& text, HAlign& value) {
    return readWord(text, value,
                    {{"left", HAlign::Left}, {"centre", HAlign::Centre}, {"right", HAlign::Right}});
}

bool readValue(const std::string& text, VAlign& value) {
    return readWord(text, value,
                    {{"top", VAlign::Top}, {"centre", VAlign::Centre}, {"bottom", VAlign::Bottom}});
}

bool readValue(const std::string& text, ScrollDirection& value) {
    return readWord(text, value,
                    {{"none", ScrollDirection::None},
                     {"horizontal", ScrollDirection::Horizontal},
                     {"vertical", ScrollDirection::Vertical},
                     {"both", ScrollDirection::Both}});
}

bool readValue(const std::string& text, BlendFunc& value) {
    // "normal" is whatever a default BlendFunc holds, so changing its defaults changes this word
    // too.
    return readWord(text, value, {{"normal", BlendFunc{}}, {"add", kAddLight}});
}

bool readValue(const std::string& text, ControlState& value) {
    return readWord(text, value,
                    {{"normal", ControlState::Normal},
                     {"highlighted", ControlState::Highlighted},
                     {"disabled", ControlState::Disabled},
                     {"selected", ControlState::Selected}});
}

bool readValue(const std::string& text, ControlEvent& value) {
    return readWord(text, value,
                    {{"touchUpInside", ControlEvent::TouchUpInside}, {"touchDown", ControlEvent::TouchDown}});
}

bool readValue(const std::string& text, LayoutElement::Target& value) {
    return readWord(text, value,
                    {{"root", LayoutElement::Target::Root}, {"owner", LayoutElement::Target::Owner}});
}

}  // namespace engine
