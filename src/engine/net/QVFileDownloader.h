#pragma once

#include <cstdint>
#include <cstdio>
#include <functional>
#include <string>
#include <vector>

#include "platform/engine/net/HttpTransfer.h"

struct HttpHeader;

/// Downloads one file, and goes on where an earlier run has stopped. Three attempts; one that brings nothing
/// for 20 seconds is given up. On the thread that asks, never on the main thread.
///
/// Beside the file "patch.zip" lies "patch.zip.version", by which the server knows whose half is there: when
/// it has another file of that name by now, the download begins anew. Both go together.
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
    void abort() { m_transfer.stop(); }               ///< From any thread: the download ends at once.
    static void deleteFile(const std::string& path);  ///< With all that belongs to it.

    static int getErrorCode(int transferCode);       ///< TIMEOUT and NO_SPACE, or the code itself.
    static std::string getErrorText(int errorCode);  ///< For the player.

private:
    int attempt(const std::string& url);
    std::vector<std::string> headers() const;
    int64_t sizeOnDisk();
    bool write(const char* bytes, size_t length);
    bool readHeader(const std::string& line);  ///< False ends the transfer.
    void noteVersion(const HttpHeader& header);
    bool beginAnew();
    bool hasFailed() const;  ///< The server's answer is an error page.
    void tellProgress() const;

    FILE* m_file = nullptr;
    std::string m_versionPath;
    Progress m_progress;
    unsigned long m_read = 0;
    unsigned long m_total = 0;
    int m_status = 0;    // of the server's answer
    int m_timeout = 20;  // seconds
    engine::HttpTransfer m_transfer;
};
