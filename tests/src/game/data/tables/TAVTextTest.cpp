/*
 * Checks the texts shown to the player: labels made by TAVText, texts read from XML by
 * TAVTextLoader, and macros between slashes resolved by MacroText. The macro test adds an item to
 * the tables so that a macro has a name to find.
 */
#include "game/data/tables/TAVText.h"

#include <gmock/gmock.h>

#include "game/TAVSetup.h"
#include "game/data/tables/TAVTextLoader.h"
#include "game/world/mission/MacroText.h"
#include "tests/support/GameTables.h"

using testing::ElementsAre;

TEST(TAVText, SaysWhatABuffChanges) {
    // Types 2 and 22 count in hundredths of a percent: -1500 gives 15%, and 99 is cut to 0%. The
    // magnitude of INT32_MIN is 2147483648, which no int32_t holds, so it has to be widened before
    // the sign is dropped.
    struct {
        int16_t type;
        int value;
        const char* text;
    } const cases[] = {
        {1, 12, "增加12物理攻击"},
        {2, -1500, "减少15%物理攻击"},
        {21, 30, "增加30HP"},
        {22, 99, "增加0%HP"},
        {3, INT32_MIN, "减少2147483648魔法攻击"},
        {0, 5, "无"},
        {1, 0, ""},
        {0, 0, ""},
        {23, 5, "吸血"},
        {27, -5, "调息"},
        {28, 5, ""},
        {-1, 5, ""},
    };
    for (const auto& c : cases) EXPECT_EQ(TAVText::getBuffText(c.type, c.value), c.text) << c.type;
}

TEST(TAVText, LabelsOnlyWhatItKnows) {
    EXPECT_EQ(TAVText::getSkillRangeText(1), "任意单个人");
    EXPECT_EQ(TAVText::getSkillRangeText(13), "队伍单个人");
    EXPECT_EQ(TAVText::getSkillRangeText(25), "双方全部");
    EXPECT_EQ(TAVText::getSkillRangeText(26), "");
    EXPECT_EQ(TAVText::getSkillRangeText(30), "可捕捉的目标");
    EXPECT_EQ(TAVText::getSkillRangeText(31), "");
    EXPECT_EQ(TAVText::getSkillRangeText(-1), "");
    EXPECT_EQ(TAVText::getHourMinTimeText(125), "2小时5分钟");
    EXPECT_EQ(TAVText::getHourMinTimeText(120), "2小时");
    EXPECT_EQ(TAVText::getHourMinTimeText(0), "");
    EXPECT_EQ(TAVText::getItemClassText(nullptr), "");
}

TEST(TAVText, FillsInBracketMacros) {
    EXPECT_THAT(TAVText::findMacroInDesc("[t1]...(t2)..(t3)..[t4]"), ElementsAre("[t1]", "[t4]"));
    // Keys carry their own brackets, so "b" does not match [b], which is then replaced by nothing.
    EXPECT_EQ(TAVText::replaceMacro("[a] and [b], [a]!", {{"[a]", "one"}, {"b", "no brackets"}}),
              "one and , one!");
}

TEST(TAVTextLoader, KeepsTextsAsTheyAreWritten) {
    // B is given twice and the later text wins; C holds only white space and counts as absent.
    const TAVTextLoader* loader = TAVTextLoader::loadWithString(
        "<all><string name='A'> one &amp; two </string>\n\t<group><string name='B'>first</string>"
        "<string name='B'>second</string><string name='C'>  \n</string></group></all>");
    ASSERT_NE(loader, nullptr);
    EXPECT_STREQ(loader->getCString("A"), " one & two ");
    EXPECT_STREQ(loader->getCString("B"), "second");
    EXPECT_EQ(loader->getString("C"), nullptr);
    EXPECT_EQ(TAVTextLoader::loadWithString("<string name='A'>"), nullptr);
    EXPECT_EQ(TAVTextLoader::loadWithFile("test/nothing.xml"), nullptr);
}

TEST(MacroText, PutsNamesInPlaceOfMacros) {
    const GameTables tables("INSERT INTO tbl_item(id, name) VALUES (8801, '灯笼');");
    struct {
        const char* text;
        const char* result;
    } const cases[] = {
        {"no macro", "no macro"},
        {"/i8801/, /i8801/", "灯笼, 灯笼"},
        {"/i88010/", "item88010"},
        {"a/b/c/d/", "a/b/c/d/"},
        {"/q8801/ /s8801/", "MISSION-8801 SKILL-8801"},
        {"/h2注意/", "<font color=\"#ff0000\">注意</font>"},
        {"/cBf6注意/", "<font color=\"#bbff66\">注意</font>"},
        {"/h2/ /cf0/", "2 f0"},
        {"/br//a/", "/br//a/"},
    };
    for (const auto& c : cases) EXPECT_EQ(MacroText::convert(c.text), c.result);
    TAVSetup::setupListeners();
    EXPECT_EQ(TAVText::getAnalyzeText("/i8801/"), "灯笼");
    // A letter beyond F counts as f, so F0Z is ff00ff; in the next check a byte outside ASCII and
    // a space both count as 0.
    EXPECT_EQ(MacroText::fixColorStr("F0Z"), "ff00ff");
    EXPECT_EQ(MacroText::fixColorStr("\xE7 a"), "0000aa");
}
