#pragma once

#include <cstdint>
#include <cstdio>
#include <functional>
#include <string>
#include <vector>

#include "platform/engine/net/HttpTransfer.h"

/// One HTTP GET, into memory or into a file. It runs on the caller's thread, which must not be the main
/// thread. An object can make one transfer at a time.
///
/// It doesn't report errors: the caller checks what has arrived. The transfer ends when there is no
/// connection within 10 seconds, or when nothing arrives for 30 seconds.
class QVHttp {
public:
    enum State { Done = 0, Loading = 1 };
    /// Called with the number of bytes that have arrived, and a last time when the transfer is over or can't
    /// begin. This last number leaves out the bytes in the buffer.
    using Listener = std::function<void(QVHttp&, unsigned long total, unsigned long current, State state)>;

    /// The buffer gets the body of the last answer after redirects, whatever its status. It is empty when the
    /// body didn't arrive completely.
    void downloadToBuffer(const std::string& url);
    /// Only the bytes from `start` to `end`, including both. An `end` of 0 means the last byte.
    void downloadToBuffer(const std::string& url, unsigned long start, unsigned long end);
    const std::vector<uint8_t>& getBuffer() const { return m_buffer; }
    void clearBuffer() { m_buffer.clear(); }

    /// Never writes more bytes than the server has announced, and nothing when it has announced no size. A
    /// start above 0 appends to the file.
    void downloadToFile(const std::string& url, const std::string& path);
    void downloadToFile(const std::string& url, unsigned long start, unsigned long end,
                        const std::string& path);

    /// From any thread: the transfer ends at once, and no other begins.
    void abort() { m_transfer.stop(); }

    const std::string& getURL() const { return m_url; }
    const std::string& getResponseHeader() const { return m_header; }  ///< Of all answers, as received.
    std::string info() const;

    Listener listener;
    std::string tag;  ///< For the listener.

private:
    void begin(const std::string& url, unsigned long start, unsigned long end);
    void transfer();
    std::vector<std::string> headers() const;
    bool write(const char* bytes, size_t length);  ///< False ends the transfer.
    void readHeader(const std::string& line);
    void tellProgress();
    void tellEnd();

    std::string m_url;
    unsigned long m_start = 0;
    unsigned long m_end = 0;
    unsigned long m_read = 0;   // bytes of the file that are there
    unsigned long m_total = 0;  // the file's size, as the server says
    bool m_hasContentRange = false;
    std::string m_header;
    std::vector<uint8_t> m_buffer;
    FILE* m_file = nullptr;
    engine::HttpTransfer m_transfer;
};
