#pragma once

#include <atomic>
#include <cstddef>
#include <functional>
#include <string>
#include <vector>

namespace engine {

/// Fetches by HTTP, one address after the other, on the caller's thread. All HTTP of the client goes through
/// this class, so these rules hold for all of it.
///
/// Only http and https are allowed, also after a redirect. At most 10 redirects are followed. Certificates
/// are checked.
class HttpTransfer {
public:
    /// How a transfer ended. These are numbers of libcurl, which has more of them. Players tell us the number
    /// when they ask for help.
    enum Result { Whole = 0, ErrorPage = 22, NotTaken = 23, TimedOut = 28, Stopped = 42 };

    /// Functions that take the answer while `get` runs. When `head` or `body` returns false, the transfer
    /// ends.
    struct Taker {
        /// Called for each header line, with its line end. After a redirect, the lines of the next answer
        /// follow.
        std::function<bool(const std::string& line)> head = {};
        std::function<bool(const char* bytes, size_t length)> body = {};
        /// Called when something has arrived, and at least once a second.
        std::function<void()> progress = {};
    };

    /// How many seconds a server has.
    struct Patience {
        int connecting = 10;
        int silence = 0;  ///< The longest pause once it is connected; 0 is no limit.
        int whole = 0;    ///< For the whole transfer; 0 is no limit.
    };

    HttpTransfer();
    ~HttpTransfer();
    HttpTransfer(const HttpTransfer&) = delete;
    HttpTransfer& operator=(const HttpTransfer&) = delete;

    /// Returns a `Result`, or another number of libcurl. An error page counts as `Whole`: look at `status`.
    int get(const std::string& url, const std::vector<std::string>& headers, const Taker& taker,
            const Patience& patience);
    int status() const { return m_status; }  ///< Of the last answer; 0 when it was incomplete.

    void stop();  ///< On any thread. This `get` and all later ones return at once.

    static const char* textOf(int result);  ///< For the log.

private:
    struct Answer;
    int perform(void* handle, const Answer& answer, const Patience& patience);

    void* m_transfers;  // libcurl's multi handle, which another thread can wake
    int m_status = 0;
    std::atomic<bool> m_isStopped = false;
};

}  // namespace engine
