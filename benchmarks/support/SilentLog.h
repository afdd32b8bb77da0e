#pragma once

#include <fcntl.h>
#include <unistd.h>

/// Keeps the log away from the results while it lives. Whoever logs still pays for its line.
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
