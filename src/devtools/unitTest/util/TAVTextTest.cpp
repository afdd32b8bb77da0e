/*
 * Logs which marks in a text are found by pattern and by TAVText, what replacing them gives, and
 * one text looked up by key.
 */
#include <UnitTest++/UnitTest++.h>

#include "engine/util/QVStringUtil.h"
#include "game/data/tables/TAVText.h"
#include "platform/engine/base/Log.h"

using engine::log;

SUITE(TAVText) {
    void logMatches(const std::vector<std::string>& matches) {
        log("reuslt count = %d", static_cast<int>(matches.size()));
        int i = 0;
        for (const std::string& match : matches) {
            // Empty matches are skipped but still counted, so each number is the position in the
            // list.
            if (!match.empty()) log("%d: %s", i, match.c_str());
            i++;
        }
    }

    TEST(testFindMatchPatterns) {
        // The pattern stops at the first closing bracket: the first text gives (t2) and (t3)
        // apart, and the last one gives "((123)".
        for (const char* text : {"[t1]...(t2)..(t3)..[t4]", "", "((123))))()"})
            logMatches(QVStringUtil::findMatchPatterns("\\(.*?\\)", text));
    }

    TEST(testFindMacroInDesc) {
        logMatches(TAVText::findMacroInDesc("[t1]...(t2)..(t3)..[t4]"));
    }

    TEST(testReplaceMacro) {
        const std::string result = TAVText::replaceMacro(
            "Testing [a] Hello [b] hi [c]", {{"[a]", "apple"}, {"[b]", "banana"}, {"[c]", "cherry"}});
        log("testReplaceMacro: result = %s", result.c_str());
    }

    TEST(testGetText) {
        log("testGetText: v = %s", TAVText::getText("STATUS_CHAO"));
    }
}
