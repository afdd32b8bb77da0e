/*
 * Checks which log lines get through at each least priority, and how texts are formatted and
 * filled with numbers. The priority is shared by the whole program, so a guard object sets it for
 * one capture and puts it back to Debug.
 */
#include "platform/engine/base/Log.h"

#include <gmock/gmock.h>

#include "platform/engine/testing/LogCapture.h"

using namespace engine;
using testing::ElementsAre;

TEST(Log, LeavesOutWhatIsLessImportant) {
    struct Verbosity {
        explicit Verbosity(LogPriority least) { setLogPriority(least); }
        ~Verbosity() { setLogPriority(LogPriority::Debug); }
    };
    const auto linesFrom = [](LogPriority least) {
        const Verbosity verbosity(least);
        const LogCapture capture;
        log(LogPriority::Verbose, "each frame");
        log("now and then");
        log("[WARNING]Sky: %s", "clouds");
        log("[Error]Sky: it falls");
        platformLog(LogPriority::Info, "main", "elsewhere");
        // Lines from platformLog() obey the same limit, but texts() leaves them out, so only has()
        // can find this one.
        EXPECT_EQ(capture.has("elsewhere"), least <= LogPriority::Info);
        return capture.texts();
    };
    EXPECT_THAT(linesFrom(LogPriority::Verbose),
                ElementsAre("each frame", "now and then", "[WARNING]Sky: clouds", "[Error]Sky: it falls"));
    EXPECT_THAT(linesFrom(LogPriority::Debug),
                ElementsAre("now and then", "[WARNING]Sky: clouds", "[Error]Sky: it falls"));
    EXPECT_THAT(linesFrom(LogPriority::Warning), ElementsAre("[WARNING]Sky: clouds", "[Error]Sky: it falls"));
    EXPECT_THAT(linesFrom(LogPriority::Error), ElementsAre("[Error]Sky: it falls"));
}

TEST(Formatted, TakesTextsOfAnyLengthAndNone) {
    const char* volatile nobody = nullptr;  // the compiler would warn of one that it sees
    EXPECT_EQ(formatted("%s", nobody), "(null)");
    EXPECT_EQ(formatted("<%s>", std::string(100000, 'x').c_str()).size(), 100002u);
}

TEST(WithNumbers, FillsATextAndLeavesWhatIsWrongInIt) {
    // Numbers replace each %d from left to right, and other percent signs stay as they are.
    EXPECT_EQ(withNumbers("%d%(强化： + %d%)", {5, 2}), "5%(强化： + 2%)");
    // The only number goes to the first %d, so the second one stays.
    EXPECT_EQ(withNumbers("%s costs %d, %n%d", {7}), "%s costs 7, %n%d");
    EXPECT_EQ(withNumbers("100%", {1, 2}), "100%");
}
