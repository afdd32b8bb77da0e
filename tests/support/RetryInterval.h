#pragma once

#include "game/net/TAVConnector.h"

/// As long as this lives, requests without an answer are tried again after these milliseconds.
class RetryInterval {
public:
    explicit RetryInterval(int64_t millis) : m_before(TAVConnector::RETRY_INTERVAL.exchange(millis)) {}
    ~RetryInterval() { TAVConnector::RETRY_INTERVAL = m_before; }
    RetryInterval(const RetryInterval&) = delete;
    RetryInterval& operator=(const RetryInterval&) = delete;

private:
    const int64_t m_before;
};
