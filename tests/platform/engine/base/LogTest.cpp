#include "platform/engine/base/Log.h"

#include <gtest/gtest.h>

using engine::formatted;

TEST(Formatted, LeavesPercentSignsThatStartNoConversion) {
    EXPECT_EQ(formatted("+%d%", 5), "+5%");
    EXPECT_EQ(formatted("%d%(强化： + %d%)", 5, 2), "5%(强化： + 2%)");
    EXPECT_EQ(formatted("100%"), "100%");
    EXPECT_EQ(formatted("10% sale on %d", 5), "10% sale on 5");
    EXPECT_EQ(formatted("%d%%", 7), "7%");
}

TEST(Formatted, PrintsEveryKindOfArgument) {
    const char* nobody = nullptr;
    EXPECT_EQ(formatted("%s", nobody), "(null)");
    EXPECT_EQ(formatted("%-4d|%04x|%.2f|%c|%lld|%u|%ld", 7, 255, 1.5, 'q', 1LL << 40, 4000000000u, -3L),
              "7   |00ff|1.50|q|1099511627776|4000000000|-3");
    EXPECT_EQ(formatted("%*d|%.*s", 4, 7, 2, "abc"), "   7|ab");
    EXPECT_EQ(formatted("<%s>", std::string(100000, 'x').c_str()).size(), 100002u);
}
