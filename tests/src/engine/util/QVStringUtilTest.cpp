/*
 * Checks splitting, key-value texts, hashing, hexadecimal texts and number parsing, mostly at
 * their edges: empty fields, repeated keys, missing values and odd lengths.
 */
#include "engine/util/QVStringUtil.h"

#include <gtest/gtest.h>

#include <memory>

using Texts = std::vector<std::string>;

TEST(QVStringUtil, SplitsAtCharactersAndAtExpressions) {
    struct {
        const char* text;
        Texts atCharacter;
        Texts atExpression;
    } const cases[] = {
        {"a,,b,", {"a", "", "b"}, {"a", "", "b", ""}},
        {"", {}, {""}},
        {"alone", {"alone"}, {"alone"}},
    };
    for (const auto& c : cases) {
        // Without a limit, splitting at a character drops the empty field at the end, while
        // splitting at an expression keeps it.
        EXPECT_EQ(QVStringUtil::splitString(c.text, ','), c.atCharacter) << c.text;
        EXPECT_EQ(QVStringUtil::splitString(c.text, ","), c.atExpression) << c.text;
    }
    EXPECT_EQ(QVStringUtil::splitString("key=", '=', 2), (Texts{"key", ""}));
    EXPECT_EQ(QVStringUtil::findMatchPatterns("hi /smile/ and /cry/ a/b"), (Texts{"/smile/", "/cry/"}));
    EXPECT_EQ(QVStringUtil::strToIntArray("3,,x,-4"), (std::vector<int>{3, 0, -4}));
}

TEST(QVStringUtil, ReadsKeyValueTexts) {
    QVStringUtil::StringMap map = QVStringUtil::stringToMap("x=1&y=&z&w=a=b&x=2", '&');
    // The later x wins, z counts as empty without an equals sign, and w loses what follows its
    // second one.
    EXPECT_EQ(map, (QVStringUtil::StringMap{{"x", "2"}, {"y", ""}, {"z", ""}, {"w", "a"}}));
    EXPECT_EQ(QVStringUtil::getHashInt(map, "y", 5), 0) << "present, though empty";
    EXPECT_EQ(QVStringUtil::getMapIntWithKey(map, "y", 5), 5);
    EXPECT_EQ(QVStringUtil::getHashInt(map, "absent", 5), 5);
    EXPECT_EQ(map.count("absent"), 0u);
}

TEST(QVStringUtil, HashesPathsLikeTheirIndex) {
    EXPECT_EQ(QVStringUtil::getJavaHashCode(""), 0);
    // Each step multiplies by 31 and adds the next byte: 97 * 31 + 98 = 3105. The two bytes below
    // count as -61 and -87, which gives -61 * 31 - 87 = -1978.
    EXPECT_EQ(QVStringUtil::getJavaHashCode("ab"), 3105);
    EXPECT_EQ(QVStringUtil::getJavaHashCode("\xC3\xA9"), -1978) << "bytes count as signed";
}

TEST(QVStringUtil, CarriesTextsInHexadecimal) {
    EXPECT_EQ(QVStringUtil::encodeHexString("é!"), "C3A921");
    int length = 0;
    // The seventh digit has no partner and is dropped, which leaves three bytes. The caller owns
    // the array.
    const std::unique_ptr<unsigned char[]> bytes(QVStringUtil::hexToByte("c3A9219", length));
    EXPECT_EQ(std::string(bytes.get(), bytes.get() + length), "é!");
    EXPECT_EQ(QVStringUtil::GetUTF8LogicStrLen("钻石Ab"), 4);
}

TEST(QVStringUtil, ReadsNumbersAndReplacesTexts) {
    EXPECT_EQ(QVStringUtil::getNumericPart("x07y8"), 7);
    EXPECT_EQ(QVStringUtil::getNumericPart("none"), -1);
    EXPECT_EQ(QVStringUtil::intValue(nullptr, 3), 3);
    EXPECT_EQ(QVStringUtil::intValue("", 3), 0);
    EXPECT_EQ(QVStringUtil::longValue("", 3), 3);
    // The search runs from the end: the last two letters are replaced and the first one stays.
    EXPECT_EQ(QVStringUtil::replaceStr("aaa", "aa", "b"), "ba");
    EXPECT_EQ(QVStringUtil::trim(" \t x y\r\n"), "x y");
}
