#pragma once

#include <chrono>
#include <thread>

/// Whether something comes true that others work on. It gives up after half a minute, and on a machine that
/// has much else to do only after as many looks as others take in that time.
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
