#pragma once

#include <chrono>
#include <stop_token>

#include "engine/util/QVQueue.h"

/// One side of a queue between two threads: handles a few numbers, with a pause after each.
class QueueRunner {
public:
    virtual ~QueueRunner() = default;
    void run(const std::stop_token& stop);  ///< Returns at once when it is stopped, even during a pause.

protected:
    QueueRunner(QVQueue<int>& queue, std::chrono::milliseconds pause) : m_queue(queue), m_pause(pause) {}
    virtual bool handleNumber() = 0;  ///< False when there is none yet.

    QVQueue<int>& m_queue;

private:
    const std::chrono::milliseconds m_pause;
    int m_numbersLeft = 26;
};
