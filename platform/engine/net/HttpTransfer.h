#pragma once

#include <atomic>
#include <cstddef>
#include <functional>
#include <string>
#include <vector>

namespace engine {

/// Fetches by HTTP, one address after the other, on the thread that asks. Whatever comes over HTTP comes
/// through here, and what holds for all of it is said here.
///
/// Only http and https are spoken, also where a server leads on to; it may do so 10 times. Certificates are
/// checked.
class HttpTransfer {
public:
    /// How it ended. Players read these numbers out when they ask for help, so they are libcurl's, which has
    /// more of them.
    enum Result { Whole = 0, ErrorPage = 22, NotTaken = 23, TimedOut = 28, Stopped = 42 };

    /// Who takes the answer, while `get` runs. One that returns false ends it.
    struct Taker {
        /// A line of the head, with its end. After a redirect another head begins.
        std::function<bool(const std::string& line)> head = {};
        std::function<bool(const char* bytes, size_t length)> body = {};
        std::function<void()> progress = {};  ///< Told whenever something has come, and once a second.
    };

    /// How many seconds a server has.
    struct Patience {
        int connecting = 10;
        int silence = 0;  ///< At a time, once it is connected. 0 for any number, like the next.
        int whole = 0;    ///< For everything.
    };

    HttpTransfer();
    ~HttpTransfer();
    HttpTransfer(const HttpTransfer&) = delete;
    HttpTransfer& operator=(const HttpTransfer&) = delete;

    /// A `Result`, or another number of libcurl. An error page is an answer like any other.
    int get(const std::string& url, const std::vector<std::string>& headers, const Taker& taker,
            const Patience& patience);
    int status() const { return m_status; }  ///< Of the last answer; 0 when it didn't come whole.

    void stop();  ///< From any thread: `get` returns at once, and for ever.

    static const char* textOf(int result);  ///< For the log.

private:
    struct Answer;
    int perform(void* handle, const Answer& answer, const Patience& patience);

    void* m_transfers;  // libcurl's multi handle: the one that can be woken from another thread
    int m_status = 0;
    std::atomic<bool> m_isStopped = false;
};

}  // namespace engine
