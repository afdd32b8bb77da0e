#pragma once

#include <chrono>
#include <thread>

/// Waits until a condition is true that other threads or programs work on. Returns false after half a minute,
/// but only after 5000 looks: on a busy machine, these take longer.
template <class Condition>
bool comesTrue(Condition condition) {
    constexpr int kLooks = 5000;
    const auto deadline = std::chrono::steady_clock::now() + std::chrono::seconds(30);
    for (int looks = 1; !condition(); ++looks) {
        if (looks > kLooks && std::chrono::steady_clock::now() > deadline) return false;
        std::this_thread::sleep_for(std::chrono::milliseconds(1));
    }
    return true;
}
