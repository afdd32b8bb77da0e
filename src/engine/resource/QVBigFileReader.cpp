/*
 * Finds a resource by the hash of its path in a sorted table and copies its bytes out of a data
 * file. `loadFileDataHash` has to fill the table before `read` can find anything. `read` then
 * looks up the entry, works out which data file holds it, opens that file or reuses the open one,
 * and leaves the bytes with the base class.
 */
#include "engine/resource/QVBigFileReader.h"

#include <unistd.h>

#include <algorithm>
#include <filesystem>

#include "engine/util/QVDataBlock.h"
#include "engine/util/QVStringUtil.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/base/Log.h"

namespace {

bool hasLowerHash(const QVFileData& a, const QVFileData& b) {
    return a.hash < b.hash;
}

}  // namespace

QVBigFileReader::QVBigFileReader(const std::string& dataPath, const std::string& indexPath)
    : m_bigFileName(dataPath), m_indexFileName(indexPath) {
    // `m_prefix` is still empty here, so `indexPath` is used as it stands. A prefix set later
    // counts for the data files and for the next `init`.
    if (!indexPath.empty()) init();
}

void QVBigFileReader::loadFileDataHash() {
    constexpr int kRecordBytes = 12;
    m_fileDataHash.clear();
    m_groupSize = 0;
    m_dataFile.reset();  // a new index comes with new data
    size_t length = 0;
    const Buffer index(engine::Files::read(m_prefix + m_indexFileName, "rb", length));
    if (!index) {
        engine::log("Failed to init BigFileReader for file: %s", m_bigFileName.c_str());
        return;
    }
    QVDataBlock in(index.get(), static_cast<uint32_t>(length));
    m_groupSize = in.readInt();
    // The count alone isn't relied on: if it says 5 but 30 bytes are left, two records of 12 are
    // read and the last 6 bytes are ignored.
    for (int32_t left = in.readInt(); left > 0 && in.available() >= kRecordBytes; --left) {
        QVFileData data;
        data.hash = in.readInt();
        data.offset = in.readInt();
        data.size = in.readInt();
        m_fileDataHash.push_back(data);
    }
    // Stable, so that records with equal hashes keep the order of the index and the search finds
    // the first.
    std::stable_sort(m_fileDataHash.begin(), m_fileDataHash.end(), hasLowerHash);
}

const unsigned char* QVBigFileReader::read(const std::string& name, size_t& length) {
    length = 0;
    const QVFileData* data = getFileData(name);
    if (!data) {
        if (m_logLoadErrors) engine::log("ERROR:QVBigFileReader::read: fileData is null");
        return nullptr;
    }
    const std::string path = getBigDataFilename(name);
    // The order matters: `openDataFile` sets the size against which `isInDataFile` checks the
    // entry.
    if (!openDataFile(path) || !isInDataFile(*data)) {
        if (m_logLoadErrors)
            engine::log("[ERROR]QVBigFileReader::read Failed to load file: %s", path.c_str());
        return nullptr;
    }
    const size_t size = static_cast<size_t>(data->size);
    Buffer bytes(new unsigned char[size]);
    const ssize_t count = pread(fileno(m_dataFile.get()), bytes.get(), size, data->offset);
    // A data file that was cut short gives zeros, not whatever the memory held.
    std::fill(bytes.get() + std::max<ssize_t>(count, 0), bytes.get() + size, 0);
    length = size;
    return keep(std::move(bytes));
}

bool QVBigFileReader::openDataFile(const std::string& path) {
    if (m_dataFile && path == m_dataFilePath) return true;
    std::error_code failed;
    m_dataFile.reset(std::fopen(path.c_str(), "rb"));
    m_dataFilePath = path;
    m_dataFileSize = std::filesystem::file_size(path, failed);
    // Without a known size the range check would mean nothing, so the file counts as not opened.
    if (failed) m_dataFile.reset();
    return m_dataFile != nullptr;
}

bool QVBigFileReader::isInDataFile(const QVFileData& data) const {
    // In a file of 1000 bytes, offset 900 with size 200 passes, and `read` fills the last 100
    // bytes with zeros. The limit on the size also bounds the buffer that `read` allocates.
    return data.offset >= 0 && data.size >= 0 && static_cast<uintmax_t>(data.offset) <= m_dataFileSize &&
           static_cast<uintmax_t>(data.size) <= m_dataFileSize;
}

const QVFileData* QVBigFileReader::getFileData(const std::string& name) const {
    const int32_t hash = QVStringUtil::getJavaHashCode(name.c_str());
    if (m_logLoadErrors) {
        engine::log("hasCode=%d", hash);
        engine::log("m_FileDataHash.size=%ld", static_cast<long>(m_fileDataHash.size()));
    }
    const auto found =
        std::lower_bound(m_fileDataHash.begin(), m_fileDataHash.end(), QVFileData{hash}, hasLowerHash);
    // `lower_bound` may stop at a higher hash, hence the comparison. The pointer is valid until
    // the index is loaded again.
    return found == m_fileDataHash.end() || found->hash != hash ? nullptr : &*found;
}

std::string QVBigFileReader::getBigDataFilename(const std::string& name) const {
    const std::string path = m_prefix + m_bigFileName;
    return m_groupSize > 0 ? path + std::to_string(QVStringUtil::getNumericPart(name) / m_groupSize) : path;
}

std::string QVBigFileReader::info() const {
    return "bigFileName=" + m_bigFileName + "\nIndexFileName=" + m_indexFileName +
           "\ngroupSize=" + std::to_string(m_groupSize) + "\nloadError=" + (m_logLoadErrors ? "yes" : "no") +
           "\n";
}
