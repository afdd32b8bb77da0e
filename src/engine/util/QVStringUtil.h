#pragma once

#include <cstdint>
#include <map>
#include <string>
#include <vector>

/// Texts are UTF-8 bytes. No conversion fails: a malformed number gives 0 or the default.
class QVStringUtil {
public:
    using StringMap = std::map<std::string, std::string>;

    // Numbers
    static int intValue(const char* text, int defaultValue = 0);  ///< The default is for null only.
    static int16_t shortValue(const char* text, int16_t defaultValue = 0);
    /// The default is for null and "".
    static int64_t longValue(const char* text, int64_t defaultValue = 0);
    /// The first run of digits anywhere; -1 without one.
    static int getNumericPart(const std::string& text);
    static std::string intToString(int value);
    static std::string longToString(int64_t value);

    // Texts
    static bool endsWith(const char* text, char character);
    // ASCII letters only
    static void toLowerCase(std::string& text);
    static std::string inLowerCase(std::string text);  ///< To compare texts without regard to case.
    static std::string trim(std::string text);
    static std::string replaceStr(const std::string& text, const std::string& from, const std::string& to);
    static std::string escapeXml(const std::string& text);  ///< So that markup shows it as it is.
    static std::string joinInt(const std::vector<int>& numbers, const std::string& separator);
    static std::string repeat(const char* text, int count);
    /// The number of bytes of a character that starts with this byte.
    static int GetUtf8ByteNumByFirstWord(unsigned char first);
    static int GetUTF8LogicStrLen(const std::string& text);  ///< Characters, not bytes.
    /// The key of the big files' index. Bytes count as signed, so Chinese names give the same hash as
    /// everywhere else.
    static int32_t getJavaHashCode(const char* text);

    // Hexadecimal: requests carry every text that a player typed in this form.
    static std::string byteToHex(const unsigned char* bytes, int length);
    static std::vector<uint8_t> stringToUTFByte(const std::string& text);
    static std::string encodeHexString(const std::string& text);  ///< Up to the first zero byte.
    static int getHexValue(char digit);
    /// Returns a buffer from `new[]`, which the caller deletes. An odd last digit is ignored; null gives
    /// null.
    static unsigned char* hexToByte(const char* text, int& length);

    // Splitting
    /// An empty text has no pieces. A delimiter at the very end doesn't add an empty piece.
    static std::vector<std::string> splitString(const std::string& text, char delimiter);
    /// Mode 2 adds one empty text, so that "key=" has a second piece.
    static std::vector<std::string> splitString(const std::string& text, char delimiter, int mode);
    /// Splits at the matches of a regular expression. The text behind the last match is always a piece, even
    /// when it is empty.
    static std::vector<std::string> splitString(const std::string& text, const std::string& pattern);
    static std::vector<std::string> splitString(const char* text, const char* pattern);
    static std::vector<std::string> findMatchPatterns(const std::string& pattern, const std::string& text);
    /// Words between slashes: "/smile/".
    static std::vector<std::string> findMatchPatterns(const std::string& text);
    static std::vector<int> strToIntArray(const std::string& text, const std::string& separator = ",");

    // "a=1&b=2"
    static StringMap stringToMap(const std::string& text, char delimiter);
    static std::string getHashString(const StringMap& map, const char* key, const char* defaultValue = "");
    static int getHashInt(const StringMap& map, const char* key, int defaultValue = 0);
    static int64_t getHashLong(const StringMap& map, const char* key, int defaultValue = 0);
    /// These add an absent key with an empty value; an empty value gives the default.
    static int getMapIntWithKey(StringMap& map, const std::string& key, int defaultValue = 0);
    static std::string getMapStringWithKey(StringMap& map, const std::string& key,
                                           const std::string& defaultValue = {});
};
