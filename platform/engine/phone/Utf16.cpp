/*
 * Converts between UTF-8 and UTF-16 one character at a time: `converted` picks the `nextCharacter`
 * that reads the source and the `append` that writes the target. Both readers consume at least one
 * unit, so the loop ends on any input. They return only valid characters or `kBroken`, so the
 * writers check nothing.
 */
#include "platform/engine/phone/Utf16.h"

#include <cstdint>

namespace engine {

namespace {

constexpr char32_t kBroken = 0xFFFD;
constexpr char32_t kLastCharacter = 0x10FFFF;
constexpr char32_t kFirstPaired = 0x10000;  ///< From here on UTF-16 needs two units.

bool isHighSurrogate(char32_t unit) {
    return unit >= 0xD800 && unit < 0xDC00;
}

bool isLowSurrogate(char32_t unit) {
    return unit >= 0xDC00 && unit < 0xE000;
}

/// How the first byte of a character tells its length; `smallest` refuses longer forms than needed.
struct Lead {
    uint8_t mask;
    uint8_t bits;
    int following;
    char32_t smallest;
};
constexpr Lead kLeads[] = {
    {0x80, 0x00, 0, 0},
    {0xE0, 0xC0, 1, 0x80},
    {0xF0, 0xE0, 2, 0x800},
    {0xF8, 0xF0, 3, kFirstPaired},
};

/// Reads one character and moves `at` behind it.
char32_t nextCharacter(std::string_view utf8, size_t& at) {
    const auto first = static_cast<uint8_t>(utf8[at++]);
    for (const Lead& lead : kLeads) {
        if ((first & lead.mask) != lead.bits) continue;
        // Drops the length bits. For "€", E2 82 AC, this leaves 2; the next bytes make it 0x82 and
        // then 0x20AC.
        char32_t character = first & static_cast<uint8_t>(~lead.mask);
        for (int i = 0; i < lead.following; ++i) {
            // The byte that doesn't fit isn't consumed, as it may start a character: E2 82 41
            // gives U+FFFD and "A".
            if (at == utf8.size() || (utf8[at] & 0xC0) != 0x80) return kBroken;
            character = character << 6 | (utf8[at++] & 0x3F);
        }
        const bool isSurrogate = isHighSurrogate(character) || isLowSurrogate(character);
        // C0 80 would decode to 0, which is below 0x80, and is refused.
        return character < lead.smallest || character > kLastCharacter || isSurrogate ? kBroken : character;
    }
    return kBroken;
}

char32_t nextCharacter(std::u16string_view utf16, size_t& at) {
    const char32_t unit = utf16[at++];
    if (isLowSurrogate(unit)) return kBroken;
    if (!isHighSurrogate(unit)) return unit;
    if (at == utf16.size() || !isLowSurrogate(utf16[at])) return kBroken;
    // "😀" is D83D DE00: 0x10000 + 0xF400 + 0x200 = 0x1F600.
    return kFirstPaired + ((unit - 0xD800) << 10) + (utf16[at++] - 0xDC00);
}

void append(std::u16string& out, char32_t character) {
    if (character < kFirstPaired) {
        out += static_cast<char16_t>(character);
        return;
    }
    out += static_cast<char16_t>(0xD800 + ((character - kFirstPaired) >> 10));
    out += static_cast<char16_t>(0xDC00 + ((character - kFirstPaired) & 0x3FF));
}

// Takes the longest form whose `smallest` the character reaches: 0x20AC passes 0x800 but not
// 0x10000, so two bytes follow the first.
void append(std::string& out, char32_t character) {
    int following = 0;
    while (following < 3 && character >= kLeads[following + 1].smallest) ++following;
    out += static_cast<char>(kLeads[following].bits | character >> (6 * following));
    while (following-- > 0) out += static_cast<char>(0x80 | (character >> (6 * following) & 0x3F));
}

template <class To, class From>
To converted(From text) {
    To out;
    for (size_t at = 0; at < text.size();) append(out, nextCharacter(text, at));
    return out;
}

}  // namespace

std::u16string toUtf16(std::string_view utf8) {
    return converted<std::u16string>(utf8);
}

std::string toUtf8(std::u16string_view utf16) {
    return converted<std::string>(utf16);
}

}  // namespace engine
