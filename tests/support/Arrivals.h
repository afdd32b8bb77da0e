#pragma once

#include <chrono>
#include <condition_variable>
#include <mutex>
#include <string>
#include <vector>

/// What arrives on other threads, in its order, for a test that waits for it.
class Arrivals {
public:
    void add(const std::string& arrival) {
        const std::lock_guard lock(m_mutex);
        m_arrivals.push_back(arrival);
        m_changed.notify_all();
    }

    /// All of them, as soon as there are so many; fewer when they don't come.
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
