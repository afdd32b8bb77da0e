/*
 * Makes one GET and puts the body into m_buffer or m_file. Both kinds of download call begin() to
 * reset the state and then transfer(), which passes headers and body to readHeader() and write()
 * and finishes with tellEnd(). write() chooses the target by m_file, so that must be set before
 * transfer() and null again afterwards.
 */
#include "engine/net/QVHttp.h"

#include <algorithm>

#include "engine/net/HttpHeader.h"
#include "platform/engine/base/Log.h"

using engine::formatted;
using engine::HttpTransfer;
using engine::log;

void QVHttp::downloadToBuffer(const std::string& url) {
    downloadToBuffer(url, 0, 0);
}

void QVHttp::downloadToBuffer(const std::string& url, unsigned long start, unsigned long end) {
    begin(url, start, end);
    clearBuffer();
    transfer();
}

void QVHttp::downloadToFile(const std::string& url, const std::string& path) {
    downloadToFile(url, 0, 0, path);
}

void QVHttp::downloadToFile(const std::string& url, unsigned long start, unsigned long end,
                            const std::string& path) {
    begin(url, start, end);
    // Appending ignores `start` as a position, so the file must already hold exactly the first
    // `start` bytes.
    m_file = std::fopen(path.c_str(), start > 0 ? "ab+" : "wb");
    if (!m_file) {
        log("initFile: fail to open %s", path.c_str());
        log("Fail to open file: %s", path.c_str());
        tellEnd();
        return;
    }
    transfer();
    std::fclose(m_file);
    m_file = nullptr;
}

void QVHttp::begin(const std::string& url, unsigned long start, unsigned long end) {
    m_url = url;
    m_start = start;
    m_end = end;
    // Counting from `start` lets progress and the limit in write() refer to the whole file.
    m_read = start;
    m_total = 0;
    m_header.clear();
}

void QVHttp::transfer() {
    HttpTransfer::Taker taker;
    taker.head = [this](const std::string& line) {
        readHeader(line);
        return true;
    };
    taker.body = [this](const char* bytes, size_t length) { return write(bytes, length); };
    taker.progress = [this] { tellProgress(); };
    const int result = m_transfer.get(m_url, headers(), taker, {.silence = 30});
    if (result != HttpTransfer::Whole) {
        log("QVHttp::transfer, %s", HttpTransfer::textOf(result));
        m_buffer.clear();  // an incomplete answer doesn't count
    }
    tellEnd();
}

std::vector<std::string> QVHttp::headers() const {
    std::vector<std::string> lines = {"User-Agent: Narvex"};
    if (m_end > 0) {
        // Both ends are included: 0 and 99 ask for 100 bytes.
        lines.push_back(formatted("Range: bytes=%lu-%lu", m_start, m_end));
    } else if (m_start > 0) {
        lines.push_back(formatted("Range: bytes=%lu-", m_start));
    }
    return lines;
}

bool QVHttp::write(const char* bytes, size_t length) {
    if (!m_file) {
        m_buffer.insert(m_buffer.end(), bytes, bytes + length);
        return true;
    }
    // Room up to the announced size: with 990 of 1000 bytes there, a piece of 20 is cut to 10, and
    // the short count ends the transfer. The comparison keeps the unsigned subtraction from
    // wrapping.
    const size_t expected = std::min<size_t>(length, m_total > m_read ? m_total - m_read : 0);
    const size_t written = std::fwrite(bytes, 1, expected, m_file);
    m_read += written;
    return written == length;
}

void QVHttp::readHeader(const std::string& line) {
    m_header += line;
    if (HttpHeader::isStatus(line)) {  // after a redirect another answer begins
        m_total = 0;
        m_hasContentRange = false;
        m_buffer.clear();
        return;
    }
    const HttpHeader header(line);
    unsigned long total = 0;
    // " bytes 500-999/1000" gives 1000. This beats Content-Length, which for a part counts only
    // that part. An unknown size, "*", doesn't match.
    if (header.is("Content-Range") && std::sscanf(header.value.c_str(), " bytes %*u-%*u/%lu", &total) == 1) {
        m_total = total;
        m_hasContentRange = true;
    } else if (header.is("Content-Length") && !m_hasContentRange) {
        m_total = std::strtoul(header.value.c_str(), nullptr, 10);
    }
}

void QVHttp::tellProgress() {
    // In memory mode m_read stays at `start`, in file mode the buffer is empty: 500 and 100
    // buffered bytes give 600.
    if (listener) listener(*this, m_total, m_read + m_buffer.size(), Loading);
}

void QVHttp::tellEnd() {
    if (listener) listener(*this, m_total, m_read, Done);
}

std::string QVHttp::info() const {
    return formatted("start=%lu end=%lu total=%lu m_read=%lu url=%s buffer=%s_%zu ", m_start, m_end, m_total,
                     m_read, m_url.c_str(), m_buffer.empty() ? "null" : "ready", m_buffer.size());
}
