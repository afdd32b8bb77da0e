/*
 * Produces one random number for each call, so it always reports success.
 */
#include "devtools/data/EnqueueRunner.h"

#include "game/data/TAVCommon.h"
#include "platform/engine/base/Log.h"

bool EnqueueRunner::handleNumber() {
    const int number = TAVCommon::rand(0, 5000);
    m_queue.push(number);
    engine::log("Enqueue:%i", number);
    return true;
}
