#pragma once

#include "devtools/data/QueueRunner.h"

/// Takes the numbers out of the queue, a little more slowly than they come.
class DequeueRunner : public QueueRunner {
public:
    explicit DequeueRunner(QVQueue<int>& queue) : QueueRunner(queue, std::chrono::milliseconds(700)) {}

protected:
    bool handleNumber() override;
};
