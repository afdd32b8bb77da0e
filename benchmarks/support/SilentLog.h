#pragma once

#include <fcntl.h>
#include <unistd.h>

/// As long as this object lives, the log isn't shown among the results. Its lines are still written, so their
/// time is measured.
class SilentLog {
public:
    SilentLog() {
        const int nowhere = open("/dev/null", O_WRONLY);
        dup2(nowhere, STDERR_FILENO);
        close(nowhere);
    }
    ~SilentLog() {
        dup2(m_log, STDERR_FILENO);
        close(m_log);
    }
    SilentLog(const SilentLog&) = delete;
    SilentLog& operator=(const SilentLog&) = delete;

private:
    const int m_log = dup(STDERR_FILENO);
};
