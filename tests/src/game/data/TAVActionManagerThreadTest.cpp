/*
 * Posts numbered actions from two threads while the test's own thread runs them, then checks that
 * each thread's numbers arrived once and in order. How the two threads interleave is left open, so
 * each has its own vector.
 */
#include <gtest/gtest.h>

#include <thread>
#include <vector>

#include "game/data/TAVAction.h"
#include "game/data/TAVActionManager.h"

namespace {

constexpr int kActions = 1000;

struct Numbered : TAVAction {
    Numbered(int number, std::vector<int>& done) : TAVAction(0, number), done(done) {}
    void execute() override { done.push_back(intParams[0]); }

    std::vector<int>& done;
};

}  // namespace

TEST(TAVActionManagerThread, RunsWhatSeveralThreadsPostOnceAndInOrder) {
    TAVActionManager* manager = TAVActionManager::instance();
    std::vector<int> first, second;
    const auto post = [=](std::vector<int>& done) {
        for (int i = 0; i < kActions; ++i) manager->addAction(new Numbered(i, done));
    };
    // The vectors need no lock because the loop below both runs the actions and reads the sizes. A
    // lost action would keep it from ending.
    std::thread one(post, std::ref(first)), other(post, std::ref(second));
    while (first.size() + second.size() < 2 * kActions) manager->executeAllActions();
    one.join();
    other.join();
    for (int i = 0; i < kActions; ++i) {
        ASSERT_EQ(first[static_cast<size_t>(i)], i);
        ASSERT_EQ(second[static_cast<size_t>(i)], i);
    }
    EXPECT_FALSE(manager->hasAction());
}
