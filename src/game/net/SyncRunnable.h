#pragma once

#include <atomic>
#include <cstdint>
#include <stop_token>

/// Sends a heartbeat at set intervals, on a thread of its own. The server can tell the client something only
/// in an answer, so an idle player needs these requests.
///
/// It sends nothing while nobody plays, or while another request is on its way.
class SyncRunnable {
public:
    void run(const std::stop_token& stop);

    // From any thread; milliseconds
    void setNextSyncTime(int64_t steadyTime) { m_nextSyncTime = steadyTime; }  ///< QVTimeUtil::steadyMillis.
    void setSyncInterval(int64_t interval) { m_syncInterval = interval; }

private:
    std::atomic<int64_t> m_nextSyncTime = 0;
    std::atomic<int64_t> m_syncInterval = 1000;
};
