/*
 * Eight threads share one object, create their own and log at the same time, to show that neither
 * counts nor lines get mixed up. Each thread takes and drops its references in every round, so
 * after the join only the Ref of the test is left.
 */
#include <gtest/gtest.h>

#include <thread>
#include <vector>

#include "platform/engine/base/Log.h"
#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"
#include "platform/engine/testing/LogCapture.h"

using namespace engine;

TEST(ObjectOnEightThreads, IsCountedRightWhileAllLogLongLinesWithNullTexts) {
    constexpr int kThreads = 8;
    constexpr int kLines = 3;
    const std::string longText(100'000, 'x');
    // Formatted as "(null)", which the last check expects at the start of each line.
    const char* nobody = nullptr;
    const int before = Object::liveObjects();
    const LogCapture capture;
    {
        const Ref<Object> shared = adopt(new Object);
        std::vector<std::thread> threads;
        for (int i = 0; i < kThreads; ++i) {
            threads.emplace_back([&] {
                for (int line = 0; line < kLines; ++line) {
                    const Ref<Object> kept = shared;
                    const Ref<Object> own = adopt(new Object);
                    log("%s %s", nobody, longText.c_str());
                }
            });
        }
        for (std::thread& thread : threads) thread.join();
        EXPECT_EQ(shared->referenceCount(), 1);
    }
    EXPECT_EQ(Object::liveObjects(), before);
    const std::vector<std::string> lines = capture.texts();
    // Eight threads with three lines each make 24, all of them whole.
    EXPECT_EQ(lines.size(), static_cast<size_t>(kThreads * kLines));
    for (const std::string& line : lines) EXPECT_EQ(line, "(null) " + longText);
}
