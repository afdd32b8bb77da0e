#include "platform/engine/phone/Utf16.h"

#include <gtest/gtest.h>

using namespace engine;
using namespace std::string_literals;

TEST(Utf16, BringsEveryCharacterThereAndBack) {
    EXPECT_EQ(toUtf16("a😀z"), u"a😀z");
    const std::string text = "a\0\u007F\u0080\u07FF\u0800钻石\uFFFF\U00010000\U0010FFFF"s;
    EXPECT_EQ(toUtf8(toUtf16(text)), text);
}

TEST(Utf16, MarksBrokenTextAndReadsOn) {
    const struct {
        const char* bytes;
        std::u16string characters;
    } cases[] = {
        {"a\x80z", u"a\uFFFDz"},            // a following byte alone
        {"\xE9\x92z", u"\uFFFDz"},          // cut short by another character
        {"z\xF0\x9F\x98", u"z\uFFFD"},      // cut short by the end
        {"\xC0\xAFz", u"\uFFFDz"},          // longer than needed
        {"\xED\xA0\x80z", u"\uFFFDz"},      // half of a pair
        {"\xF4\x90\x80\x80z", u"\uFFFDz"},  // beyond the last character
        {"\xFF\xFEz", u"\uFFFD\uFFFDz"},    // never a first byte
    };
    for (const auto& [bytes, characters] : cases) EXPECT_EQ(toUtf16(bytes), characters) << bytes;

    const char16_t halves[] = {0xDE00, u'a', 0xD83D, u'b', 0xD83D};
    EXPECT_EQ(toUtf8({halves, 5}), "\uFFFDa\uFFFDb\uFFFD");
}
