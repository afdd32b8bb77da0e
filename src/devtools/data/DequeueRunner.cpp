/*
 * Takes one number from the queue and logs it, or reports that none was there.
 */
#include "devtools/data/DequeueRunner.h"

#include "platform/engine/base/Log.h"

bool DequeueRunner::handleNumber() {
    const std::optional<int> number = m_queue.take();
    if (number) engine::log("Dequeue:%i", *number);
    return number.has_value();
}
