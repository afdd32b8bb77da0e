#include "game/net/SyncRunnable.h"

#include <chrono>
#include <condition_variable>
#include <mutex>

#include "engine/util/QVTimeUtil.h"
#include "game/net/TAVMsgHelper.h"
#include "game/net/TAVNetwork.h"
#include "game/world/CWorld.h"

namespace {

constexpr std::chrono::milliseconds kNoPlayer{2000};
constexpr std::chrono::milliseconds kNotYet{100};

}  // namespace

void SyncRunnable::run(const std::stop_token& stop) {
    std::mutex mutex;
    std::condition_variable_any stopped;
    std::unique_lock lock(mutex);
    const auto wait = [&](std::chrono::milliseconds time) {
        stopped.wait_for(lock, stop, time, [] { return false; });
    };

    while (!stop.stop_requested()) {
        if (CWorld::instance()->getActivePID() == 0) {
            wait(kNoPlayer);
            continue;
        }
        const int64_t now = QVTimeUtil::steadyMillis();
        if (now >= m_nextSyncTime && TAVNetwork::instance()->isIdle()) {
            TAVMsgHelper::sendSync();
            m_nextSyncTime = now + m_syncInterval;
        } else {
            wait(kNotYet);
        }
    }
}
