/*
 * Lets 60 threads share one Services, each with a guest of its own who asks 20 times whether he is
 * in the game, and counts the 1200 yeses.
 */
#include <thread>

#include "tests/PackedWorld.h"
#include "tests/services/Visitor.h"

using services::Services;

namespace {

TEST(Crowd, PlaysTogether) {
    const Services services({.world = packedWorld()});
    constexpr int kVisitors = 60;
    constexpr int kBeats = 20;
    std::atomic<int> answered = 0;
    std::vector<std::jthread> threads;
    for (int i = 0; i < kVisitors; i++)
        threads.emplace_back([&services, &answered, i] {
            Visitor visitor(services, "guest" + std::to_string(i));
            for (int beat = 0; beat < kBeats; beat++) answered += visitor.isInTheGame() ? 1 : 0;
        });
    // Destroying a jthread joins it, so the count is final before it is read.
    threads.clear();
    EXPECT_EQ(answered, kVisitors * kBeats);
}

}  // namespace
