#include "engine/net/QVFileDownloader.h"

#include <curl/curl.h>
#include <unistd.h>

#include <cstdlib>

#include "engine/net/HttpHeader.h"
#include "platform/engine/base/Log.h"

using engine::log;

namespace {

constexpr int kAttempts = 3;
constexpr int kRangeRefused = 416;

}  // namespace

int QVFileDownloader::download(const std::string& url, const std::string& path, const Progress& progress) {
    m_progress = progress;
    m_file = std::fopen(path.c_str(), "ab+");
    if (!m_file) {
        log("download: fail open file:%s", path.c_str());
        return CURLE_WRITE_ERROR;
    }
    CURL* curl = curl_easy_init();
    int code = CURLE_FAILED_INIT;
    for (int i = 0; curl && i < kAttempts && !m_isAborted; ++i) {
        m_read = static_cast<unsigned long>(sizeOnDisk());
        log("Downloading: i=%d read=%lu", i, m_read);
        code = attempt(curl, url);
        log("Downloading: i=%d read=%lu  total=%lu  %.2f%% code=%d ", i, m_read, m_total,
            m_total > 0 ? static_cast<double>(m_read) * 100 / static_cast<double>(m_total) : 0, code);
        if (code == CURLE_OK) break;
        // The server sends the whole file instead of the rest: begin anew.
        if (code == CURLE_RANGE_ERROR && ftruncate(fileno(m_file), 0) != 0) break;
    }
    if (m_progress) m_progress(m_read, m_total);
    curl_easy_cleanup(curl);
    if (std::fclose(m_file) != 0 && code == CURLE_OK) code = CURLE_WRITE_ERROR;
    m_file = nullptr;
    log("FileDownloader: return code=%d", code);
    return code;
}

int QVFileDownloader::attempt(void* handle, const std::string& url) {
    CURL* curl = handle;
    m_total = 0;
    m_hasFailed = false;
    m_isStalled = false;
    m_lastDataTime = std::time(nullptr);
    curl_easy_setopt(curl, CURLOPT_NOSIGNAL, 1L);
    curl_easy_setopt(curl, CURLOPT_URL, url.c_str());
    curl_easy_setopt(curl, CURLOPT_FOLLOWLOCATION, 1L);
    curl_easy_setopt(curl, CURLOPT_WRITEFUNCTION, onData);
    curl_easy_setopt(curl, CURLOPT_WRITEDATA, this);
    curl_easy_setopt(curl, CURLOPT_HEADERFUNCTION, onHeader);
    curl_easy_setopt(curl, CURLOPT_HEADERDATA, this);
    curl_easy_setopt(curl, CURLOPT_NOPROGRESS, 0L);
    curl_easy_setopt(curl, CURLOPT_XFERINFOFUNCTION, onProgress);
    curl_easy_setopt(curl, CURLOPT_XFERINFODATA, this);
    curl_easy_setopt(curl, CURLOPT_RESUME_FROM_LARGE, static_cast<curl_off_t>(m_read));
    const CURLcode code = curl_easy_perform(curl);
    if (m_isStalled) return CURLE_OPERATION_TIMEDOUT;
    if (m_hasFailed) return CURLE_HTTP_RETURNED_ERROR;
    return code;
}

int64_t QVFileDownloader::sizeOnDisk() {
    std::fflush(m_file);
    std::fseek(m_file, 0, SEEK_END);
    return std::ftell(m_file);
}

size_t QVFileDownloader::write(const char* bytes, size_t length) {
    if (m_hasFailed) return length;  // an error page is no part of the file
    const size_t written = std::fwrite(bytes, 1, length, m_file);
    if (written > 0) {
        m_read += written;
        m_lastDataTime = std::time(nullptr);
    }
    return written;
}

void QVFileDownloader::readHeader(const std::string& line) {
    if (HttpHeader::isStatus(line)) {
        const int status = std::atoi(line.c_str() + line.find(' ') + 1);
        // To a file that is whole already, the server answers that there is no rest.
        m_hasFailed = status >= 400 && !(status == kRangeRefused && m_read > 0);
        m_total = 0;
        return;
    }
    const HttpHeader header(line);
    if (m_total > 0 || !header.is("Content-Length")) return;
    const unsigned long rest = std::strtoul(header.value.c_str(), nullptr, 10);
    if (rest > 0) m_total = rest + m_read;
    log("handleHeader: m_total=%lu, total=%lu", m_total, rest);
}

bool QVFileDownloader::shouldStop() {
    if (m_progress) m_progress(m_read, m_total);
    m_isStalled = std::time(nullptr) - m_lastDataTime > m_timeout;
    return m_isStalled || m_isAborted;
}

size_t QVFileDownloader::onData(char* bytes, size_t size, size_t count, void* self) {
    return static_cast<QVFileDownloader*>(self)->write(bytes, size * count);
}

size_t QVFileDownloader::onHeader(char* bytes, size_t size, size_t count, void* self) {
    static_cast<QVFileDownloader*>(self)->readHeader({bytes, size * count});
    return size * count;
}

int QVFileDownloader::onProgress(void* self, int64_t, int64_t, int64_t, int64_t) {
    return static_cast<QVFileDownloader*>(self)->shouldStop();
}

int QVFileDownloader::getErrorCode(int transferCode) {
    switch (transferCode) {
        case CURLE_WRITE_ERROR:
            return NO_SPACE;
        case CURLE_OPERATION_TIMEDOUT:
            return TIMEOUT;
        default:
            return transferCode;
    }
}

std::string QVFileDownloader::getErrorText(int errorCode) {
    switch (errorCode) {
        case TIMEOUT:
            return "连接超时";
        case NO_SPACE:
            return "存储空间不足";
        default:
            return engine::formatted("文件下载失败,错误码:%d", errorCode);
    }
}
