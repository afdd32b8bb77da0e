#pragma once

#include <thread>

#include "devtools/data/DequeueRunner.h"
#include "devtools/data/EnqueueRunner.h"
#include "devtools/navigator/BaseTest.h"

/// Two threads with a queue between them. The log shows what they do. They stop when the scene is left.
class QueueTest : public BaseTest {
public:
    static const char* getName() { return "Container"; }
    static QueueTest* create() { return new QueueTest; }

private:
    QVQueue<int> m_queue;
    EnqueueRunner m_enqueueRunner{m_queue};
    DequeueRunner m_dequeueRunner{m_queue};

    // These must be the last fields, as the threads use all others
    std::jthread m_producer{[this](const std::stop_token& stop) { m_enqueueRunner.run(stop); }};
    std::jthread m_consumer{[this](const std::stop_token& stop) { m_dequeueRunner.run(stop); }};
};
