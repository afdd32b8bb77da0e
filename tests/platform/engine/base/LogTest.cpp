#include "platform/engine/base/Log.h"

#include <gtest/gtest.h>

using namespace engine;

TEST(Formatted, TakesTextsOfAnyLengthAndNone) {
    const char* volatile nobody = nullptr;  // the compiler would warn of one that it sees
    EXPECT_EQ(formatted("%s", nobody), "(null)");
    EXPECT_EQ(formatted("<%s>", std::string(100000, 'x').c_str()).size(), 100002u);
}

TEST(WithNumbers, FillsATextAndLeavesWhatIsWrongInIt) {
    EXPECT_EQ(withNumbers("%d%(强化： + %d%)", {5, 2}), "5%(强化： + 2%)");
    EXPECT_EQ(withNumbers("%s costs %d, %n%d", {7}), "%s costs 7, %n%d");
    EXPECT_EQ(withNumbers("100%", {1, 2}), "100%");
}
