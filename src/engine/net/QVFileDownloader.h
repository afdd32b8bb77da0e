#pragma once

#include <atomic>
#include <cstdint>
#include <cstdio>
#include <ctime>
#include <functional>
#include <string>

/// Downloads one file, and goes on where an earlier run has stopped. Three attempts; one that brings nothing
/// for 20 seconds is given up. On the thread that asks, never on the main thread.
class QVFileDownloader {
public:
    /// How many bytes of the whole file are there. The total is 0 until the server has said it.
    using Progress = std::function<void(unsigned long read, unsigned long total)>;

    static constexpr int TIMEOUT = -999;
    static constexpr int NO_SPACE = -998;

    void setTimeout(int seconds) { m_timeout = seconds; }

    /// 0 when the file is whole. Anything else is a code of the transfer, for `getErrorCode`; what has
    /// arrived stays in the file for the next run.
    int download(const std::string& url, const std::string& path, const Progress& progress);
    void abort() { m_isAborted = true; }  ///< From any thread: the download ends at once.

    static int getErrorCode(int transferCode);       ///< TIMEOUT and NO_SPACE, or the code itself.
    static std::string getErrorText(int errorCode);  ///< For the player.

private:
    int attempt(void* curl, const std::string& url);
    int64_t sizeOnDisk();
    size_t write(const char* bytes, size_t length);
    void readHeader(const std::string& line);
    bool shouldStop();

    static size_t onData(char* bytes, size_t size, size_t count, void* self);
    static size_t onHeader(char* bytes, size_t size, size_t count, void* self);
    static int onProgress(void* self, int64_t, int64_t, int64_t, int64_t);

    FILE* m_file = nullptr;
    Progress m_progress;
    unsigned long m_read = 0;
    unsigned long m_total = 0;
    bool m_hasFailed = false;  // the server's answer is an error page
    bool m_isStalled = false;
    time_t m_lastDataTime = 0;
    int m_timeout = 20;
    std::atomic<bool> m_isAborted = false;
};
