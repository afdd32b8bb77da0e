#pragma once

#include <atomic>
#include <condition_variable>
#include <mutex>
#include <stop_token>

/// Counts how many times somebody has asked for a new name in the view. Presses of a button and worker
/// threads ask for it. The view only gets a new name at call number NAMED_CALL, as each change would cost a
/// frame.
class ResUpdateTestRunnable {
public:
    static constexpr int NAMED_CALL = 10'000;

    /// The function of the worker threads. Each waits until there is a view. All threads end when they have
    /// made enough calls together.
    void run(const std::stop_token& stop);

    void setReady();   ///< There is a view.
    void countCall();  ///< From any thread.
    /// True once, after call number NAMED_CALL.
    bool takeNameIsDue() { return m_isNameDue.exchange(false); }

private:
    std::mutex m_mutex;
    std::condition_variable_any m_changed;
    bool m_isReady = false;  // the mutex guards it
    std::atomic<bool> m_isNameDue = false;
};
