/*
 * Draws random whole numbers and checks that the lower bound can occur and the upper one can't,
 * unless both are equal.
 */
#include "engine/util/QVMathUtil.h"

#include <gtest/gtest.h>

#include <set>

TEST(QVMathUtil, DrawsAnotherNumberEachTime) {
    std::set<int> drawn;
    for (int i = 0; i < 100; ++i) drawn.insert(QVMathUtil::getRandomByRange(-2, 3));
    EXPECT_EQ(drawn, (std::set<int>{-2, -1, 0, 1, 2}));
    EXPECT_EQ(QVMathUtil::getRandomByRange(7, 7), 7);
}
