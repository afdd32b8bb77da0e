/*
 * Checks that texts written as a JSON object come back unchanged by key.
 */
#include "game/data/phone/JsonHelper.h"

#include <gtest/gtest.h>

TEST(JsonHelper, WritesTextsThatComeBackUnchanged) {
    EXPECT_EQ(JsonHelper::createJsonByMap({}), "{}");
    EXPECT_EQ(JsonHelper::createJsonByMap({{"b", "x"}, {"a", "1"}}), R"({"a":"1","b":"x"})");
    const std::string name = "林\"😀\\/\n\t\x01";
    const std::string json = JsonHelper::createJsonByMap({{"playerName", name}});
    // Quotes, backslashes and control characters are escaped, while the slash and characters
    // beyond ASCII stay as they are.
    EXPECT_EQ(json, "{\"playerName\":\"林\\\"😀\\\\/\\n\\t\\u0001\"}");
    EXPECT_EQ(JsonHelper::parseJsonByKey(json, "playerName"), name);
}

TEST(JsonHelper, FindsNothingInWhatIsNoObjectOfTexts) {
    // Broken JSON, other kinds of value and a missing key give the same empty text, so a caller
    // can't tell them apart.
    for (const char* json :
         {"", "{", "[]", "7", R"({"b":"x"})", R"({"a":7})", R"({"a":null})", R"({"a":{}})"}) {
        EXPECT_EQ(JsonHelper::parseJsonByKey(json, "a"), "") << json;
    }
}
