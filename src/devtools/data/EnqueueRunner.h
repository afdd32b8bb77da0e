#pragma once

#include "devtools/data/QueueRunner.h"

/// Puts random numbers into the queue.
class EnqueueRunner : public QueueRunner {
public:
    explicit EnqueueRunner(QVQueue<int>& queue) : QueueRunner(queue, std::chrono::milliseconds(500)) {}

protected:
    bool handleNumber() override;
};
