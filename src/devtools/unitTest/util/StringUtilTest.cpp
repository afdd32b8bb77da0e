/*
 * Runs the string helpers on small samples and logs input beside output: number parsing, hex,
 * maps, splitting, trimming and replacing. The samples include awkward input, such as letters
 * among digits or a missing separator, since the log is the only record of how the helpers treat
 * it. Several cases share the constants and the sample map at the top.
 */
#include <UnitTest++/UnitTest++.h>

#include <memory>

#include "engine/util/QVStringUtil.h"
#include "platform/engine/base/Log.h"

using engine::log;

SUITE(StringUtil) {
    // Two ASCII texts and a Chinese one. In UTF-8 the five Chinese characters take three bytes
    // each, so their hex form has 30 digits and not 10.
    constexpr const char* kTexts[] = {"01234", "Abcde", "这是中文字"};
    constexpr const char* kKeys[] = {"name", "hp"};

    std::string toHex(const std::vector<uint8_t>& bytes) {
        return QVStringUtil::byteToHex(bytes.data(), static_cast<int>(bytes.size()));
    }

    // Gives each case a map of its own with three entries: name, hp and mp.
    QVStringUtil::StringMap createSampleMap() {
        return QVStringUtil::stringToMap("name=Tom,hp=1234,mp=23456", ',');
    }

    TEST(Hello) {
        log("Hello StringUtil");
    }

    TEST(IntValue) {
        log("Hello StringUtil");
        // Covers plain digits, digits before letters and letters before digits. The -1 passed
        // along is none of the numbers in the texts, so it would stand out in the log.
        for (const char* text : {"1", "1123", "1123aa", "aa1123"})
            log("input=%s output=%d", text, QVStringUtil::intValue(text, -1));
    }

    TEST(byteToHex) {
        log("Hello byteToHex");
        std::vector<uint8_t> bytes;
        // Gives the even numbers from 0 to 38, so the hex text should run from 00 to 26.
        for (uint8_t i = 0; i < 20; i++) bytes.push_back(i * 2);
        log("hexStr=%s", toHex(bytes).c_str());
    }

    TEST(stringToUTFByte) {
        log("Hello stringToUTFByte");
        for (const char* text : kTexts)
            log("in=[%s] hex=[%s]", text, toHex(QVStringUtil::stringToUTFByte(text)).c_str());
    }

    TEST(encodeHexString) {
        log("Hello encodeHexString");
        for (const char* text : kTexts)
            log("in=[%s] hex=[%s]", text, QVStringUtil::encodeHexString(text).c_str());
    }

    TEST(getHexValue) {
        // Has A to F in both cases, so that their values can be compared.
        for (const char digit : std::string("0123456789ABCDEFabcdef"))
            log("char=%c value=%d", digit, QVStringUtil::getHexValue(digit));
    }

    TEST(hexToBytes) {
        log("Hello hexToBytes");
        // The second text has seven digits, which leaves one without a partner to form a byte.
        for (const char* text : {"00112233", "0011223"}) {
            int length = 0;
            // hexToByte gives the number of bytes through length and leaves the array to the
            // caller; unique_ptr frees it.
            const std::unique_ptr<unsigned char[]> bytes(QVStringUtil::hexToByte(text, length));
            log("result=[%s] len=%d in=[%s]", QVStringUtil::byteToHex(bytes.get(), length).c_str(), length,
                text);
        }
    }

    TEST(stringToMap) {
        for (const auto& [key, value] : createSampleMap()) log("key=%s value=%s", key.c_str(), value.c_str());
    }

    TEST(getMapIntWithKey) {
        QVStringUtil::StringMap map = createSampleMap();
        // "hp" holds 1234, but "name" holds "Tom", so the log also shows what comes back for text
        // that is no number.
        for (const char* key : kKeys)
            log("key=%s value=%d", key, QVStringUtil::getMapIntWithKey(map, key, 1));
    }

    TEST(getMapStringWithKey) {
        QVStringUtil::StringMap map = createSampleMap();
        for (const char* key : kKeys)
            log("key=%s value=%s", key, QVStringUtil::getMapStringWithKey(map, key, "null").c_str());
    }

    // The samples have no separator, one at the very end, and one between two parts. i numbers the
    // texts, while token starts again at 0 for each.
    TEST(splitStringWithLimit) {
        int i = 0;
        for (const char* text : {"test", "test=", "test=Hello QVStringUtil"}) {
            int token = 0;
            for (const std::string& part : QVStringUtil::splitString(text, '='))
                log("i=%d token-%d: %s", i, token++, part.c_str());
            log("\n");
            i++;
        }
    }

    TEST(trim) {
        log("Testing trim");
        for (const char* text : {"  trimAll   ", "trimRight   ", "  trimLeft"})
            log("[%s] -> [%s]", text, QVStringUtil::trim(text).c_str());
    }

    TEST(strRelace) {
        QVStringUtil::replaceStr("[a]..123..[b]..123...[a]", "[a]", "r");
        // "/q52/" occurs once, so "MissionType MISSION-52/q53/" is the text to look for in the
        // log.
        log("strRelace result=%s",
            QVStringUtil::replaceStr("MissionType /q52//q53/", "/q52/", "MISSION-52").c_str());
    }
}
