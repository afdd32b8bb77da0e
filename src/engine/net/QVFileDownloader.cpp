#include "engine/net/QVFileDownloader.h"

#include <curl/curl.h>
#include <unistd.h>

#include <cstdlib>

#include "engine/net/HttpHeader.h"
#include "engine/resource/QVFileUtil.h"
#include "engine/util/QVStringUtil.h"
#include "engine/util/QVTimeUtil.h"
#include "platform/engine/base/Log.h"

using engine::log;

namespace {

constexpr int kAttempts = 3;

enum HttpStatus { Whole = 200, FirstError = 400, NothingLeft = 416 };

std::string versionPathOf(const std::string& path) {
    return path + ".version";
}

}  // namespace

int QVFileDownloader::download(const std::string& url, const std::string& path, const Progress& progress) {
    m_progress = progress;
    m_versionPath = versionPathOf(path);
    m_file = std::fopen(path.c_str(), "ab+");
    if (!m_file) {
        log("download: fail open file:%s", path.c_str());
        return CURLE_WRITE_ERROR;
    }
    CURL* curl = curl_easy_init();
    int code = CURLE_FAILED_INIT;
    for (int i = 0; curl && i < kAttempts; ++i) {
        if (i > 0) pause();  // a server that starts again needs a moment
        if (m_isAborted) break;
        m_read = static_cast<unsigned long>(sizeOnDisk());
        log("Downloading: i=%d read=%lu", i, m_read);
        code = attempt(curl, url);
        log("Downloading: i=%d read=%lu  total=%lu  %.2f%% code=%d ", i, m_read, m_total,
            m_total > 0 ? static_cast<double>(m_read) * 100 / static_cast<double>(m_total) : 0, code);
        if (code == CURLE_OK) break;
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
    m_status = 0;
    m_isStalled = false;
    m_lastDataTime = QVTimeUtil::steadyMillis();
    curl_easy_setopt(curl, CURLOPT_NOSIGNAL, 1L);
    curl_easy_setopt(curl, CURLOPT_URL, url.c_str());
    curl_easy_setopt(curl, CURLOPT_FOLLOWLOCATION, 1L);
    curl_easy_setopt(curl, CURLOPT_WRITEFUNCTION, onData);
    curl_easy_setopt(curl, CURLOPT_WRITEDATA, this);
    curl_easy_setopt(curl, CURLOPT_SUPPRESS_CONNECT_HEADERS, 1L);  // a proxy's own "200" is no answer
    curl_easy_setopt(curl, CURLOPT_HEADERFUNCTION, onHeader);
    curl_easy_setopt(curl, CURLOPT_HEADERDATA, this);
    curl_easy_setopt(curl, CURLOPT_NOPROGRESS, 0L);
    curl_easy_setopt(curl, CURLOPT_XFERINFOFUNCTION, onProgress);
    curl_easy_setopt(curl, CURLOPT_XFERINFODATA, this);
    curl_slist* lines = nullptr;
    if (m_read > 0) {  // the rest, if the server still has the file whose beginning is here; or all of it
        lines = curl_slist_append(lines, ("Range: bytes=" + std::to_string(m_read) + "-").c_str());
        if (QVFileUtil::isFileExistInSD(m_versionPath)) {
            const std::string version = QVFileUtil::getContentFromSD(m_versionPath);
            lines = curl_slist_append(lines, ("If-Range: " + version).c_str());
        }
    }
    curl_easy_setopt(curl, CURLOPT_HTTPHEADER, lines);
    const CURLcode code = curl_easy_perform(curl);
    curl_slist_free_all(lines);
    if (m_isStalled) return CURLE_OPERATION_TIMEDOUT;
    if (hasFailed()) return CURLE_HTTP_RETURNED_ERROR;
    return code;
}

void QVFileDownloader::pause() {
    std::unique_lock lock(m_mutex);
    m_aborted.wait_for(lock, std::chrono::milliseconds(RETRY_PAUSE), [this] { return m_isAborted.load(); });
}

void QVFileDownloader::abort() {
    {
        const std::lock_guard lock(m_mutex);
        m_isAborted = true;
    }
    m_aborted.notify_all();
}

void QVFileDownloader::deleteFile(const std::string& path) {
    QVFileUtil::deleteFile(path);
    QVFileUtil::deleteFile(versionPathOf(path));
}

int64_t QVFileDownloader::sizeOnDisk() {
    std::fflush(m_file);
    std::fseek(m_file, 0, SEEK_END);
    return std::ftell(m_file);
}

size_t QVFileDownloader::write(const char* bytes, size_t length) {
    if (m_status >= FirstError) return length;  // an error page is no part of the file
    const size_t written = std::fwrite(bytes, 1, length, m_file);
    if (written > 0) {
        m_read += written;
        m_lastDataTime = QVTimeUtil::steadyMillis();
    }
    return written;
}

bool QVFileDownloader::readHeader(const std::string& line) {
    if (HttpHeader::isStatus(line)) {
        m_status = QVStringUtil::intValue(line.c_str() + line.find(' ') + 1);
        m_total = m_status == NothingLeft ? m_read : 0;
        return m_status != Whole || beginAnew();
    }
    const HttpHeader header(line);
    if (m_status == Whole) noteVersion(header);
    if (m_total > 0 || !header.is("Content-Length")) return true;
    const unsigned long rest = std::strtoul(header.value.c_str(), nullptr, 10);
    if (rest > 0) m_total = rest + m_read;
    log("handleHeader: m_total=%lu, total=%lu", m_total, rest);
    return true;
}

/// By its tag, or by its date. A weak tag says only that two files do the same.
void QVFileDownloader::noteVersion(const HttpHeader& header) {
    const std::string value = QVStringUtil::trim(header.value);
    const bool isTag = header.is("ETag") && value.starts_with('"');
    const bool isDate = header.is("Last-Modified") && !QVFileUtil::isFileExistInSD(m_versionPath);
    if (isTag || isDate) QVFileUtil::writeStringToFile(m_versionPath, value.c_str());
}

bool QVFileDownloader::beginAnew() {
    m_read = 0;
    return QVFileUtil::deleteFile(m_versionPath) && ftruncate(fileno(m_file), 0) == 0;
}

/// To a file that is whole already, the server answers that nothing is left.
bool QVFileDownloader::hasFailed() const {
    return m_status >= FirstError && !(m_status == NothingLeft && m_read > 0);
}

bool QVFileDownloader::shouldStop() {
    if (m_progress) m_progress(m_read, m_total);
    m_isStalled = QVTimeUtil::steadyMillis() - m_lastDataTime > m_timeout * 1000;
    return m_isStalled || m_isAborted;
}

size_t QVFileDownloader::onData(char* bytes, size_t size, size_t count, void* self) {
    return static_cast<QVFileDownloader*>(self)->write(bytes, size * count);
}

size_t QVFileDownloader::onHeader(char* bytes, size_t size, size_t count, void* self) {
    return static_cast<QVFileDownloader*>(self)->readHeader({bytes, size * count}) ? size * count : 0;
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
