/*
 * Shares the numbers among threads through one atomic counter: each thread takes the next number
 * when it is done with the last. An error doesn't stop the others, since a smaller number may
 * still fail.
 */
#include "tools/pack/drawings/OnAllCores.h"

#include <algorithm>
#include <atomic>
#include <exception>
#include <mutex>
#include <thread>
#include <vector>

namespace drawings {

void onAllCores(size_t count, const std::function<void(size_t)>& work) {
    std::atomic<size_t> next = 0;
    std::mutex mutex;
    size_t faultAt = count;
    std::exception_ptr fault;
    {
        // Leaving this block joins the threads, so the fault can be read below without the lock.
        std::vector<std::jthread> workers;
        // The count of cores can be reported as 0; one thread still has to run.
        for (unsigned i = 0; i < std::max(1U, std::thread::hardware_concurrency()); ++i)
            workers.emplace_back([&] {
                for (size_t at = next++; at < count; at = next++) {
                    try {
                        work(at);
                    } catch (...) {
                        const std::lock_guard lock(mutex);
                        // If 7 fails first and then 3, 3 replaces it; a later 5 is ignored.
                        if (at >= faultAt) continue;
                        faultAt = at;
                        fault = std::current_exception();
                    }
                }
            });
    }
    if (fault) std::rethrow_exception(fault);
}

}  // namespace drawings
