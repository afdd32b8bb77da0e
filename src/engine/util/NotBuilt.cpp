/*
 * Remembers the names already logged in a set, under a lock so that several threads may call it.
 */
#include "engine/util/NotBuilt.h"

#include <mutex>
#include <set>
#include <string>

#include "platform/engine/base/Log.h"

void notBuilt(const char* operation) {
    static std::mutex mutex;
    // Never freed, so that calls during shutdown still find it.
    static auto& named = *new std::set<std::string>;
    const std::lock_guard lock(mutex);
    if (named.insert(operation).second) engine::log("Not built yet: %s", operation);
}
