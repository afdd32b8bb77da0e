#pragma once

#include <cstdint>
#include <cstdio>
#include <functional>
#include <string>
#include <vector>

#include "platform/engine/net/HttpTransfer.h"

struct HttpHeader;

/// Downloads one file, and continues where an earlier run has stopped. It makes three attempts, and ends an
/// attempt when nothing arrives for 20 seconds. It runs on the caller's thread, which must not be the main
/// thread.
///
/// Beside the file "patch.zip" lies "patch.zip.version". With it the server knows to which version of the
/// file the first part belongs. When the server has another version by now, the download begins again.
class QVFileDownloader {
public:
    /// `read` is how many bytes of the file are on the disk. `total` is 0 until the server has told the
    /// file's size.
    using Progress = std::function<void(unsigned long read, unsigned long total)>;

    static constexpr int TIMEOUT = -999;
    static constexpr int NO_SPACE = -998;

    void setTimeout(int seconds) { m_timeout = seconds; }

    /// Returns 0 when the file is complete, else a code of the transfer, for `getErrorCode`. The bytes that
    /// have arrived stay in the file for the next run.
    int download(const std::string& url, const std::string& path, const Progress& progress);
    void abort() { m_transfer.stop(); }               ///< From any thread: the download ends at once.
    static void deleteFile(const std::string& path);  ///< Also deletes its ".version".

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
