#pragma once

#include <chrono>
#include <condition_variable>
#include <mutex>
#include <string>
#include <vector>

/// Collects what arrives on other threads, in its order, so that the test can wait for it.
class Arrivals {
public:
    void add(const std::string& arrival) {
        const std::lock_guard lock(m_mutex);
        m_arrivals.push_back(arrival);
        m_changed.notify_all();
    }

    /// Waits for `count` arrivals, and returns all so far. After 30 seconds, it returns fewer.
    std::vector<std::string> wait(size_t count) {
        std::unique_lock lock(m_mutex);
        m_changed.wait_for(lock, std::chrono::seconds(30), [&] { return m_arrivals.size() >= count; });
        return m_arrivals;
    }

private:
    std::mutex m_mutex;
    std::condition_variable m_changed;
    std::vector<std::string> m_arrivals;
};
