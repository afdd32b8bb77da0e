/*
 * Downloads a file in up to three attempts, each asking only for the bytes that aren't on the disk
 * yet. download() opens the file, and attempt() gives readHeader(), write() and tellProgress() to
 * the transfer as callbacks. The status line decides what happens to the body: a 200 first empties
 * the file, and an error status makes write() drop what follows. m_read counts the bytes in the
 * file and m_total its full size, so both grow from the resumed position, not from zero.
 */
#include "engine/net/QVFileDownloader.h"

#include <unistd.h>

#include <cstdlib>

#include "engine/net/HttpHeader.h"
#include "engine/resource/QVFileUtil.h"
#include "engine/util/QVStringUtil.h"
#include "platform/engine/base/Log.h"

using engine::HttpTransfer;
using engine::log;

namespace {

constexpr int kAttempts = 3;

// A partial answer, 206, lies between Whole and FirstError, so its bytes are appended.
enum HttpStatus { Whole = 200, FirstError = 400, NothingLeft = 416 };

std::string versionPathOf(const std::string& path) {
    return path + ".version";
}

}  // namespace

int QVFileDownloader::download(const std::string& url, const std::string& path, const Progress& progress) {
    m_progress = progress;
    m_versionPath = versionPathOf(path);
    // Append mode keeps the bytes of an earlier run.
    m_file = std::fopen(path.c_str(), "ab+");
    if (!m_file) m_file = std::fopen(path.c_str(), "wb");
    if (!m_file) {
        log("download: fail open file:%s", path.c_str());
        return HttpTransfer::NotTaken;
    }
    int code = HttpTransfer::Stopped;
    for (int i = 0; i < kAttempts; ++i) {
        // Measured anew each time: if the last attempt left 300 bytes, this one asks for
        // "bytes=300-".
        m_read = static_cast<unsigned long>(sizeOnDisk());
        log("Downloading: i=%d read=%lu", i, m_read);
        code = attempt(url);
        log("Downloading: i=%d read=%lu  total=%lu  %.2f%% code=%d ", i, m_read, m_total,
            m_total > 0 ? static_cast<double>(m_read) * 100 / static_cast<double>(m_total) : 0, code);
        if (code == HttpTransfer::Whole) break;
    }
    tellProgress();
    // Closing writes out what is still buffered, so a full disk may show only here.
    if (std::fclose(m_file) != 0 && code == HttpTransfer::Whole) code = HttpTransfer::NotTaken;
    m_file = nullptr;
    log("FileDownloader: return code=%d", code);
    return code;
}

int QVFileDownloader::attempt(const std::string& url) {
    m_total = 0;
    m_status = 0;
    HttpTransfer::Taker taker;
    taker.head = [this](const std::string& line) { return readHeader(line); };
    taker.body = [this](const char* bytes, size_t length) { return write(bytes, length); };
    taker.progress = [this] { tellProgress(); };
    const int code = m_transfer.get(url, headers(), taker, {.connecting = m_timeout, .silence = m_timeout});
    // An error page can arrive whole, so the status must override the transfer's code. A timeout
    // keeps its own code.
    return code != HttpTransfer::TimedOut && hasFailed() ? HttpTransfer::ErrorPage : code;
}

/// Asks only for the rest when the server still has the same version of the file, else for all of it.
std::vector<std::string> QVFileDownloader::headers() const {
    if (m_read == 0) return {};
    std::vector<std::string> lines = {"Range: bytes=" + std::to_string(m_read) + "-"};
    // If the version has changed, If-Range makes the server send the whole file with a 200, and
    // readHeader() starts over.
    if (QVFileUtil::isFileExistInSD(m_versionPath))
        lines.push_back("If-Range: " + QVFileUtil::getContentFromSD(m_versionPath));
    return lines;
}

void QVFileDownloader::deleteFile(const std::string& path) {
    QVFileUtil::deleteFile(path);
    QVFileUtil::deleteFile(versionPathOf(path));
}

int64_t QVFileDownloader::sizeOnDisk() {
    std::fflush(m_file);
    // After opening for append the position need not be the end, so ftell() needs this seek.
    std::fseek(m_file, 0, SEEK_END);
    return std::ftell(m_file);
}

bool QVFileDownloader::write(const char* bytes, size_t length) {
    if (m_status >= FirstError) return true;  // an error page is no part of the file
    const size_t written = std::fwrite(bytes, 1, length, m_file);
    m_read += written;
    return written == length;
}

bool QVFileDownloader::readHeader(const std::string& line) {
    if (HttpHeader::isStatus(line)) {
        m_status = QVStringUtil::intValue(line.c_str() + line.find(' ') + 1);
        // With 416 the file on the disk counts as the full size. A total above 0 also keeps the
        // error page's Content-Length from being used below.
        m_total = m_status == NothingLeft ? m_read : 0;
        return m_status != Whole || beginAnew();
    }
    const HttpHeader header(line);
    // Must come before the return below, or a tag that follows Content-Length would be missed.
    if (m_status == Whole) noteVersion(header);
    if (m_total > 0) return true;
    log("handleHeader: size=%d nmemb=%zu \n%s", 1, line.size(), line.c_str());
    if (!header.is("Content-Length")) return true;
    const unsigned long rest = std::strtoul(header.value.c_str(), nullptr, 10);
    // A partial answer announces only the rest: 300 bytes on the disk and 700 to come make 1000.
    // After a 200, m_read is 0.
    if (rest > 0) m_total = rest + m_read;
    log("handleHeader: m_total=%lu, total=%lu", m_total, rest);
    return true;
}

/// Remembers the version by the server's tag, or by the date. A weak tag can't be used: two different files
/// may have the same one.
void QVFileDownloader::noteVersion(const HttpHeader& header) {
    const std::string value = QVStringUtil::trim(header.value);
    const bool isTag = header.is("ETag") && value.starts_with('"');
    // A date is taken only while no version is noted, so it can't replace a tag; a tag does
    // replace a date.
    const bool isDate = header.is("Last-Modified") && !QVFileUtil::isFileExistInSD(m_versionPath);
    if (isTag || isDate) QVFileUtil::writeStringToFile(m_versionPath, value.c_str());
}

bool QVFileDownloader::beginAnew() {
    m_read = 0;
    return QVFileUtil::deleteFile(m_versionPath) && ftruncate(fileno(m_file), 0) == 0;
}

/// When the file is already complete, the server answers that nothing is left.
bool QVFileDownloader::hasFailed() const {
    return m_status >= FirstError && !(m_status == NothingLeft && m_read > 0);
}

void QVFileDownloader::tellProgress() const {
    if (m_progress) m_progress(m_read, m_total);
}

int QVFileDownloader::getErrorCode(int transferCode) {
    switch (transferCode) {
        // Stands for a file that couldn't be opened, written or closed; the player is told that
        // space is short.
        case HttpTransfer::NotTaken:
            return NO_SPACE;
        case HttpTransfer::TimedOut:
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
