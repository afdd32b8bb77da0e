/*
 * Loops until a stop is requested, and sends a sync whenever one is due, a player is known and the
 * network is idle.
 */
#include "game/net/SyncRunnable.h"

#include <chrono>
#include <condition_variable>
#include <mutex>

#include "engine/util/QVTimeUtil.h"
#include "game/data/player/OwnCharacter.h"
#include "game/net/TAVNetwork.h"
#include "game/net/requests/LoginRequests.h"

namespace {

constexpr std::chrono::milliseconds kNoPlayer{2000};
constexpr std::chrono::milliseconds kNotYet{100};

}  // namespace

void SyncRunnable::run(const std::stop_token& stop) {
    std::mutex mutex;
    std::condition_variable_any stopped;
    std::unique_lock lock(mutex);
    // The predicate is always false, so only the time running out or a stop request ends the wait.
    const auto wait = [&](std::chrono::milliseconds time) {
        stopped.wait_for(lock, stop, time, [] { return false; });
    };

    while (!stop.stop_requested()) {
        if (OwnCharacter::id() == 0) {
            wait(kNoPlayer);
            continue;
        }
        const int64_t now = QVTimeUtil::steadyMillis();
        int64_t due = m_nextSyncTime;
        // With 5000 due, an interval of 1000 and a clock at 5200, the next time becomes 6200. It
        // counts from now, so missed heartbeats aren't made up for.
        const bool isTime = now >= due && TAVNetwork::instance()->isIdle();
        // If another thread has set a new time in the meantime, that time counts.
        if (isTime && m_nextSyncTime.compare_exchange_strong(due, now + m_syncInterval))
            LoginRequests::sendSync();
        else
            wait(kNotYet);
    }
}
