/*
 * Converts between numbers, texts, hexadecimal and maps, and splits, joins and searches texts. The
 * methods share no changing state, so a result depends on the arguments alone. Number parsing ends
 * in `decimalValue`, which settles what malformed text gives. Splitting has two forms, by a single
 * character through a stream and by a regular expression through Poco, and they differ on an empty
 * text and on an empty last piece. The map methods build on the first form and on the number
 * parsing.
 */
#include "engine/util/QVStringUtil.h"

#include <Poco/RegularExpression.h>

#include <cstdlib>
#include <cstring>
#include <sstream>

namespace {

constexpr const char* kAsciiSpace = " \t\n\v\f\r";
// At least one word character must stand between the slashes, so "//" doesn't match.
constexpr const char* kFaceCode = "\\/\\w+\\/";

// `strtoll` skips leading space, takes a sign and stops at the first character that isn't a digit:
// "12px" gives 12 and "px" gives 0. The text must not be null.
int64_t decimalValue(const char* text) {
    return std::strtoll(text, nullptr, 10);
}

/// `atoi`, with numbers beyond 32 bits wrapping instead of being undefined.
int wrappedInt(const char* text) {
    // 4294967297 becomes 1. Beyond 64 bits `strtoll` stops at its limit instead, so a huge
    // positive number becomes -1.
    return static_cast<int>(decimalValue(text));
}

}  // namespace

// ---- Numbers

int QVStringUtil::intValue(const char* text, int defaultValue) {
    // An empty text isn't null, so it gives 0 and not the default.
    return text ? wrappedInt(text) : defaultValue;
}

int16_t QVStringUtil::shortValue(const char* text, int16_t defaultValue) {
    // Keeps the low 16 bits: "40000" gives -25536.
    return static_cast<int16_t>(intValue(text, defaultValue));
}

int64_t QVStringUtil::longValue(const char* text, int64_t defaultValue) {
    return text && *text ? decimalValue(text) : defaultValue;
}

int QVStringUtil::getNumericPart(const std::string& text) {
    const size_t digit = text.find_first_of("0123456789");
    // Parsing starts at the digit itself, so a minus sign before it is lost: "lv-12" gives 12.
    return digit == std::string::npos ? -1 : wrappedInt(text.c_str() + digit);
}

std::string QVStringUtil::intToString(int value) {
    return std::to_string(value);
}

std::string QVStringUtil::longToString(int64_t value) {
    return std::to_string(value);
}

// ---- Texts

bool QVStringUtil::endsWith(const char* text, char character) {
    // The test for an empty text must come before the index, because `strlen` - 1 would wrap
    // around for length 0.
    return text && *text && text[std::strlen(text) - 1] == character;
}

void QVStringUtil::toLowerCase(std::string& text) {
    for (char& c : text) {
        // The bytes of a multi-byte UTF-8 character lie outside A to Z, so Chinese text passes
        // through unchanged.
        if (c >= 'A' && c <= 'Z') c = static_cast<char>(c - 'A' + 'a');
    }
}

std::string QVStringUtil::inLowerCase(std::string text) {
    toLowerCase(text);
    return text;
}

std::string QVStringUtil::trim(std::string text) {
    const size_t first = text.find_first_not_of(kAsciiSpace);
    // A text of nothing but spaces has to leave here, since `substr` throws when it starts at
    // `npos`.
    if (first == std::string::npos) return {};
    return text.substr(first, text.find_last_not_of(kAsciiSpace) - first + 1);
}

std::string QVStringUtil::replaceStr(const std::string& text, const std::string& from,
                                     const std::string& to) {
    // An empty `from` is found at every position and would never move `start` forward, so the loop
    // would not end.
    if (from.empty()) return text;
    std::string replaced;
    size_t start = 0;
    // The search goes on behind the match in the old text, so inserted text isn't searched again:
    // replacing "a" with "aa" ends normally.
    for (size_t found; (found = text.find(from, start)) != std::string::npos; start = found + from.size()) {
        replaced.append(text, start, found - start).append(to);
    }
    return replaced.append(text, start);
}

std::string QVStringUtil::escapeXml(const std::string& text) {
    std::string result;
    for (const char character : text) {
        // One pass over the input keeps the ampersands that it writes from being escaped again. A
        // text that is already escaped does get escaped a second time.
        switch (character) {
            case '&':
                result += "&amp;";
                break;
            case '<':
                result += "&lt;";
                break;
            case '>':
                result += "&gt;";
                break;
            case '\'':
                result += "&apos;";
                break;
            case '"':
                result += "&quot;";
                break;
            default:
                result += character;
        }
    }
    return result;
}

std::string QVStringUtil::joinInt(const std::vector<int>& numbers, const std::string& separator) {
    std::string joined;
    for (int number : numbers) {
        // A number has at least one digit, so `joined` is empty just before the first one, and no
        // separator leads or trails.
        if (!joined.empty()) joined += separator;
        joined += intToString(number);
    }
    return joined;
}

std::string QVStringUtil::repeat(const char* text, int count) {
    std::string repeated;
    // A count of 0 or less gives an empty text.
    for (int i = 0; i < count; ++i) repeated += text;
    return repeated;
}

int QVStringUtil::GetUtf8ByteNumByFirstWord(unsigned char first) {
    if (!(first & 0x80)) return 1;
    int leadingOnes = 0;
    // 0xE4 is 11100100 in binary and gives 3. A byte from the middle of a character gives 1, so
    // the result is at least 1 and callers that step by it always move on.
    for (int mask = 0x80; mask & first; mask >>= 1) ++leadingOnes;
    return leadingOnes;
}

int QVStringUtil::GetUTF8LogicStrLen(const std::string& text) {
    int characters = 0;
    for (size_t at = 0; at < text.size(); ++characters) {
        // Looks at first bytes only. "a中" has 4 bytes: the steps are 1 and 3, and the count is 2.
        // A character cut off at the end still counts as one.
        at += static_cast<size_t>(GetUtf8ByteNumByFirstWord(static_cast<unsigned char>(text[at])));
    }
    return characters;
}

int32_t QVStringUtil::getJavaHashCode(const char* text) {
    uint32_t hash = 0;
    // The sum is unsigned so that overflow wraps as it does in Java; signed overflow would be
    // undefined. "ab" gives 31 * 97 + 98 = 3105, and the byte 0xE4 adds -28.
    for (; *text; ++text) hash = 31 * hash + static_cast<uint32_t>(static_cast<int8_t>(*text));
    return static_cast<int32_t>(hash);
}

// ---- Hexadecimal

std::string QVStringUtil::byteToHex(const unsigned char* bytes, int length) {
    static constexpr char kDigits[] = "0123456789ABCDEF";
    std::string hex;
    if (!bytes) return hex;
    for (int i = 0; i < length; ++i) {
        // The high half comes first: 0x4F becomes "4F".
        hex += kDigits[bytes[i] >> 4];
        hex += kDigits[bytes[i] & 15];
    }
    return hex;
}

std::vector<uint8_t> QVStringUtil::stringToUTFByte(const std::string& text) {
    return {text.begin(), text.end()};
}

std::string QVStringUtil::encodeHexString(const std::string& text) {
    const size_t length = std::strlen(text.c_str());
    return byteToHex(reinterpret_cast<const unsigned char*>(text.data()), static_cast<int>(length));
}

int QVStringUtil::getHexValue(char digit) {
    if (digit >= '0' && digit <= '9') return digit - '0';
    if (digit >= 'A' && digit <= 'F') return digit - 'A' + 10;
    if (digit >= 'a' && digit <= 'f') return digit - 'a' + 10;
    // Other characters count as 0, so a caller can't tell them from the digit '0'.
    return 0;
}

unsigned char* QVStringUtil::hexToByte(const char* text, int& length) {
    length = text ? static_cast<int>(std::strlen(text) / 2) : 0;
    if (!text) return nullptr;
    // An empty text gives a buffer of no elements, which isn't null and still has to be deleted.
    auto* bytes = new unsigned char[static_cast<size_t>(length)];
    for (int i = 0; i < length; ++i) {
        bytes[i] = static_cast<unsigned char>(getHexValue(text[2 * i]) << 4 | getHexValue(text[2 * i + 1]));
    }
    return bytes;
}

// ---- Splitting

std::vector<std::string> QVStringUtil::splitString(const std::string& text, char delimiter) {
    std::vector<std::string> pieces;
    std::istringstream stream(text);
    // Empty pieces in the middle stay: "a,,b" gives "a", "" and "b".
    for (std::string piece; std::getline(stream, piece, delimiter);) pieces.push_back(piece);
    return pieces;
}

std::vector<std::string> QVStringUtil::splitString(const std::string& text, char delimiter, int mode) {
    constexpr int kAddEmptyPiece = 2;
    std::vector<std::string> pieces = splitString(text, delimiter);
    // Added whatever the text ends with, so "a=b" gives three pieces.
    if (mode == kAddEmptyPiece) pieces.emplace_back();
    return pieces;
}

std::vector<std::string> QVStringUtil::splitString(const std::string& text, const std::string& pattern) {
    // Poco compiles the pattern on each call and throws if it isn't a valid expression.
    const Poco::RegularExpression separator(pattern);
    std::vector<std::string> pieces;
    size_t start = 0;
    Poco::RegularExpression::Match match;
    // An empty match separates nothing.
    while (start < text.size() && separator.match(text, start, match) && match.length > 0) {
        // `offset` counts from the beginning of the text, not from `start`.
        pieces.push_back(text.substr(start, match.offset - start));
        start = match.offset + match.length;
    }
    // `start` is at most the size here, so `substr` can't throw. An empty text gives one empty
    // piece, unlike the split by a character.
    pieces.push_back(text.substr(start));
    return pieces;
}

std::vector<std::string> QVStringUtil::splitString(const char* text, const char* pattern) {
    return splitString(std::string(text), std::string(pattern));
}

std::vector<std::string> QVStringUtil::findMatchPatterns(const std::string& pattern,
                                                         const std::string& text) {
    const Poco::RegularExpression expression(pattern);
    std::vector<std::string> found;
    size_t start = 0;
    Poco::RegularExpression::Match match;
    // Matches don't overlap: with the pattern of `kFaceCode`, "/a/b/" gives just "/a/". An empty
    // match ends the search, because `start` would stand still.
    while (start < text.size() && expression.match(text, start, match) && match.length > 0) {
        found.push_back(text.substr(match.offset, match.length));
        start = match.offset + match.length;
    }
    return found;
}

std::vector<std::string> QVStringUtil::findMatchPatterns(const std::string& text) {
    return findMatchPatterns(kFaceCode, text);
}

std::vector<int> QVStringUtil::strToIntArray(const std::string& text, const std::string& separator) {
    std::vector<int> numbers;
    // The separator is a regular expression here, so a character such as "|" has to be escaped.
    for (const std::string& piece : splitString(text, separator)) {
        // Skipped pieces shift the later numbers: "1,,2" gives 1 and 2. A piece that isn't a
        // number stays, as 0.
        if (!piece.empty()) numbers.push_back(intValue(piece.c_str()));
    }
    return numbers;
}

// ---- "a=1&b=2"

QVStringUtil::StringMap QVStringUtil::stringToMap(const std::string& text, char delimiter) {
    StringMap map;
    for (const std::string& entry : splitString(text, delimiter)) {
        std::vector<std::string> keyAndValue = splitString(entry, '=');
        // "key" and "key=" split into one piece and an empty entry into none; the added texts make
        // both indexes below valid. From "a=1=2" the third piece is dropped.
        keyAndValue.resize(2);
        // When a key comes twice, the last value wins.
        map[keyAndValue[0]] = keyAndValue[1];
    }
    return map;
}

std::string QVStringUtil::getHashString(const StringMap& map, const char* key, const char* defaultValue) {
    const auto found = map.find(key);
    // A key that is present with an empty value gives "", not the default.
    return found == map.end() ? defaultValue : found->second;
}

int QVStringUtil::getHashInt(const StringMap& map, const char* key, int defaultValue) {
    const auto found = map.find(key);
    // An empty value gives 0 here, while `getMapIntWithKey` gives the default for it.
    return found == map.end() ? defaultValue : wrappedInt(found->second.c_str());
}

int64_t QVStringUtil::getHashLong(const StringMap& map, const char* key, int defaultValue) {
    const auto found = map.find(key);
    return found == map.end() ? defaultValue : decimalValue(found->second.c_str());
}

int QVStringUtil::getMapIntWithKey(StringMap& map, const std::string& key, int defaultValue) {
    // The lookup itself inserts an absent key, which is why the map can't be const.
    const std::string& value = map[key];
    return value.empty() ? defaultValue : wrappedInt(value.c_str());
}

std::string QVStringUtil::getMapStringWithKey(StringMap& map, const std::string& key,
                                              const std::string& defaultValue) {
    const std::string& value = map[key];
    return value.empty() ? defaultValue : value;
}
