/*
 * Remembers the thread that ran the static initialisers and compares callers with it.
 */
#include "platform/engine/base/MainThread.h"

#include <thread>

namespace engine {

namespace {
const std::thread::id g_mainThread = std::this_thread::get_id();
}

bool isMainThread() {
    return std::this_thread::get_id() == g_mainThread;
}

}  // namespace engine
