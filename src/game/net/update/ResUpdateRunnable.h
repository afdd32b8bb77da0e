#pragma once

#include <stop_token>

/// What the worker of an update does.
class ResUpdateRunnable {
public:
    void run(const std::stop_token& stop) const;
};
