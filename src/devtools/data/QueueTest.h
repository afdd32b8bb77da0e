#pragma once

#include <thread>

#include "devtools/data/DequeueRunner.h"
#include "devtools/data/EnqueueRunner.h"
#include "devtools/navigator/BaseTest.h"

/// Two threads and the queue between them, to be read in the log. Leaving the scene stops them.
class QueueTest : public BaseTest {
public:
    static const char* getName() { return "Container"; }
    static QueueTest* create() { return new QueueTest; }

private:
    QVQueue<int> m_queue;
    EnqueueRunner m_enqueueRunner{m_queue};
    DequeueRunner m_dequeueRunner{m_queue};

    // The last fields: they use all others
    std::jthread m_producer{[this](const std::stop_token& stop) { m_enqueueRunner.run(stop); }};
    std::jthread m_consumer{[this](const std::stop_token& stop) { m_dequeueRunner.run(stop); }};
};
