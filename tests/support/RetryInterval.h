#pragma once

#include "game/net/TAVConnector.h"

/// As long as this object lives, the client repeats a request without an answer after `millis` milliseconds.
class RetryInterval {
public:
    explicit RetryInterval(int64_t millis) : m_before(TAVConnector::RETRY_INTERVAL.exchange(millis)) {}
    ~RetryInterval() { TAVConnector::RETRY_INTERVAL = m_before; }
    RetryInterval(const RetryInterval&) = delete;
    RetryInterval& operator=(const RetryInterval&) = delete;

private:
    const int64_t m_before;
};
