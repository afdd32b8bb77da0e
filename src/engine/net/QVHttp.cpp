#include "engine/net/QVHttp.h"

#include <curl/curl.h>

#include "engine/net/HttpHeader.h"
#include "platform/engine/base/Log.h"

using engine::formatted;
using engine::log;

namespace {

constexpr long kConnectSeconds = 10;
constexpr long kStallSeconds = 30;

}  // namespace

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
    m_file = std::fopen(path.c_str(), start > 0 ? "ab+" : "wb");
    if (!m_file) {
        log("Fail to open file: %s", path.c_str());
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
    m_read = start;
    m_total = 0;
    m_header.clear();
}

void QVHttp::transfer() {
    CURL* curl = curl_easy_init();
    if (!curl) return;
    curl_slist* lines = nullptr;
    for (const std::string& line : headers()) lines = curl_slist_append(lines, line.c_str());
    curl_easy_setopt(curl, CURLOPT_HTTPHEADER, lines);
    curl_easy_setopt(curl, CURLOPT_URL, m_url.c_str());
    curl_easy_setopt(curl, CURLOPT_FOLLOWLOCATION, 1L);
    curl_easy_setopt(curl, CURLOPT_NOSIGNAL, 1L);
    curl_easy_setopt(curl, CURLOPT_CONNECTTIMEOUT, kConnectSeconds);
    curl_easy_setopt(curl, CURLOPT_LOW_SPEED_LIMIT, 1L);
    curl_easy_setopt(curl, CURLOPT_LOW_SPEED_TIME, kStallSeconds);
    curl_easy_setopt(curl, CURLOPT_HEADERFUNCTION, onHeader);
    curl_easy_setopt(curl, CURLOPT_HEADERDATA, this);
    curl_easy_setopt(curl, CURLOPT_WRITEFUNCTION, onData);
    curl_easy_setopt(curl, CURLOPT_WRITEDATA, this);
    curl_easy_setopt(curl, CURLOPT_NOPROGRESS, 0L);
    curl_easy_setopt(curl, CURLOPT_XFERINFOFUNCTION, onProgress);
    curl_easy_setopt(curl, CURLOPT_XFERINFODATA, this);
    const CURLcode code = m_isAborted ? CURLE_ABORTED_BY_CALLBACK : curl_easy_perform(curl);
    if (code != CURLE_OK) {
        log("QVHttp::transfer, %s", curl_easy_strerror(code));
        m_buffer.clear();  // half an answer is none
    }
    curl_easy_cleanup(curl);
    curl_slist_free_all(lines);
    if (listener) listener(*this, m_total, m_read, Done);
}

std::vector<std::string> QVHttp::headers() const {
    std::vector<std::string> lines = {"User-Agent: Narvex"};
    if (m_end > 0) {
        lines.push_back(formatted("Range: bytes=%lu-%lu", m_start, m_end));
    } else if (m_start > 0) {
        lines.push_back(formatted("Range: bytes=%lu-", m_start));
    }
    return lines;
}

size_t QVHttp::write(const char* bytes, size_t length) {
    if (!m_file) {
        m_buffer.insert(m_buffer.end(), bytes, bytes + length);
        return length;
    }
    if (m_read >= m_total) return 0;  // ends the transfer
    const size_t written = std::fwrite(bytes, 1, length, m_file);
    m_read += written;
    return written;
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
    if (header.is("Content-Range") && std::sscanf(header.value.c_str(), " bytes %*u-%*u/%lu", &total) == 1) {
        m_total = total;
        m_hasContentRange = true;
    } else if (header.is("Content-Length") && !m_hasContentRange) {
        m_total = std::strtoul(header.value.c_str(), nullptr, 10);
    }
}

size_t QVHttp::onData(char* bytes, size_t size, size_t count, void* self) {
    return static_cast<QVHttp*>(self)->write(bytes, size * count);
}

size_t QVHttp::onHeader(char* bytes, size_t size, size_t count, void* self) {
    static_cast<QVHttp*>(self)->readHeader({bytes, size * count});
    return size * count;
}

int QVHttp::onProgress(void* self, int64_t, int64_t now, int64_t, int64_t) {
    auto* http = static_cast<QVHttp*>(self);
    if (http->listener) {
        http->listener(*http, http->m_total, http->m_start + static_cast<unsigned long>(now), Loading);
    }
    return http->m_isAborted;
}

std::string QVHttp::info() const {
    return formatted("start=%lu end=%lu total=%lu m_read=%lu url=%s buffer=%s_%zu ", m_start, m_end, m_total,
                     m_read, m_url.c_str(), m_buffer.empty() ? "null" : "ready", m_buffer.size());
}
