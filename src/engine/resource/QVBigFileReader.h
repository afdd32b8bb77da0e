#pragma once

#include <cstdint>
#include <cstdio>
#include <map>

#include "engine/resource/QVFileData.h"
#include "engine/resource/QVFileReader.h"

/// Reads resources from one big file: an index, and beside it the data, whole or in numbered groups.
///
/// The index is big-endian: group size, count, and for each resource the hash of its path, offset and size.
/// With a group size above 0 the data of "map/png/1234.png" lies in the file with the number 1234 / group
/// size.
class QVBigFileReader : public QVFileReader {
public:
    /// `dataPath` is without a group's number. Loads the index unless its path is empty.
    QVBigFileReader(const std::string& dataPath, const std::string& indexPath);

    void init() { loadFileDataHash(); }
    void loadFileDataHash();

    const unsigned char* read(const std::string& name, size_t& length) override;
    const QVFileData* getFileData(const std::string& name) const;  ///< Null when the index hasn't the path.
    std::string getBigDataFilename(
        const std::string& name) const;  ///< The data file that holds the resource.
    std::string info() const;            ///< For the log.

    /// True at first. One of many readers stays silent about what another one may have.
    void setLogLoadErrors(bool log) { m_logLoadErrors = log; }

private:
    /// Keeps the file open for the next read: opening takes longer than reading most resources.
    bool openDataFile(const std::string& path);
    bool isInDataFile(const QVFileData& data) const;  ///< At least its start.

    std::string m_bigFileName;
    std::string m_indexFileName;
    std::map<int32_t, QVFileData> m_fileDataHash;
    int32_t m_groupSize = 0;
    bool m_logLoadErrors = true;

    std::unique_ptr<FILE, int (*)(FILE*)> m_dataFile{nullptr, std::fclose};
    std::string m_dataFilePath;
    uintmax_t m_dataFileSize = 0;
};
