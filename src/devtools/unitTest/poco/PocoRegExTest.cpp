/*
 * Runs Poco's extract, match and subst with one pattern over short texts and logs counts,
 * positions and texts found. Each case gets a new fixture with the compiled pattern. The single
 * check is that a start beyond the end of the text throws.
 */
#include <Poco/Exception.h>
#include <Poco/RegularExpression.h>
#include <UnitTest++/UnitTest++.h>

#include "platform/engine/base/Log.h"

using engine::log;
using Poco::RegularExpression;

// How the library finds parentheses and the text in them. Offsets count bytes.
SUITE(PocoRegEx) {
    namespace {

    const std::string kText = "[t1]...(t2)..(t3)..[t4]";

    struct Parentheses {
        // The lazy .*? stops at the nearest closing parenthesis. In kText it finds "(t2)" at
        // offset 7; a greedy .* would run on to "(t2)..(t3)".
        const RegularExpression regEx{R"(\(.*?\))"};
    };

    }  // namespace

    TEST_FIXTURE(Parentheses, RegExExtract) {
        std::string found;
        const int count = regEx.extract(kText, found);
        log("Test RegEx extract, count=%d", count);
        log("Test RegEx extract, str=%s", found.c_str());
    }

    TEST_FIXTURE(Parentheses, RegExMatch) {
        // The numbers are just labels for the log; 5 isn't used.
        constexpr std::pair<int, int> kNumbersAndOptions[] = {
            {1, RegularExpression::RE_ANCHORED},      {2, RegularExpression::RE_NOTBOL},
            {3, RegularExpression::RE_NOTEOL},        {4, RegularExpression::RE_NOTEMPTY},
            {6, RegularExpression::RE_NO_UTF8_CHECK},
        };
        RegularExpression::MatchVec matches;
        for (const auto& [number, options] : kNumbersAndOptions) {
            // Each call clears the vector first. RE_ANCHORED demands a match right at offset 0,
            // where kText has a bracket, so the count is 0. A match gives one entry, as the
            // pattern has no groups.
            regEx.match(kText, 0, matches, options);
            log("Test RegEx split%d, count=%d", number, static_cast<int>(matches.size()));
        }
    }

    TEST_FIXTURE(Parentheses, RegExSubst) {
        log("Test RegEx start");
        std::string found;
        int count = regEx.extract("[t1]...(t2)....(t3)", 0, found);
        log("Test RegEx extract, count=%d", count);
        log("Test RegEx extract, str=%s", found.c_str());
        // There are no parentheses in this text, so the count is 0 and found becomes empty.
        count = regEx.extract("[[a]...[b]....[c]]", found);
        log("Test RegEx extract2, count=%d", count);
        log("Test RegEx extract2, str=%s", found.c_str());
        std::string text = "[[t1]...[t2]..[t3]]";
        // RE_GLOBAL would replace each match and not just the first, but this text has none and
        // stays as it is.
        regEx.subst(text, "x", RegularExpression::RE_GLOBAL);
        log("Test RegEx subst, testStr3=%s", text.c_str());
    }

    TEST_FIXTURE(Parentheses, RegExGetAll) {
        const std::string text = "[t1]...(t2)....(t3))xxxx 123(123),  ((321)11111(";
        RegularExpression::Match match;
        int number = 0;
        // From 0 the match is "(t2)" at 7, and from 11 "(t3)" at 15. Offset 16 is just behind that
        // opening parenthesis, so the next match is "(123)" at 28.
        for (const size_t offset : {0, 11, 16}) {
            regEx.match(text, offset, match);
            log("Test RegEx match%d, len=%d, offset=%d", ++number, static_cast<int>(match.length),
                static_cast<int>(match.offset));
        }
        constexpr size_t kBeyondEnd = 99999;
        CHECK_THROW(regEx.match(text, kBeyondEnd, match), Poco::Exception);

        number = 0;
        // Each pass starts behind the previous match and finds "(t2)", "(t3)", "(123)" and
        // "((321)". The last parenthesis is never closed, so match returns 0 and the loop ends.
        // The length test keeps an empty match from repeating forever.
        for (size_t offset = 0; regEx.match(text, offset, match) > 0 && match.length > 0;
             offset = match.offset + match.length) {
            std::string found;
            // Starts from the same offset as the match above, so it returns the text of that
            // match.
            regEx.extract(text, offset, found);
            log("%d : %s", number++, found.c_str());
        }
    }
}
