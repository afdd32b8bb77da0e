#include "engine/util/NotBuilt.h"

#include "platform/engine/base/Log.h"

void notBuilt(const char* operation) {
    engine::log("Not built yet: %s", operation);
}
