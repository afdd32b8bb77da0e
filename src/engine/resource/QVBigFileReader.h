#pragma once

#include <cstdint>
#include <cstdio>

#include "engine/resource/QVFileData.h"
#include "engine/resource/QVFileReader.h"

/// Reads resources from one big file: an index, and beside it the data, whole or in numbered groups.
///
/// The index is big-endian: group size, count, and for each resource the hash of its path, offset and size.
/// Groups of 100 put the data of "map/png/1234.png" into the file with the number 12.
class QVBigFileReader : public QVFileReader {
public:
    /// `dataPath` is without a group's number. Loads the index unless its path is empty.
    QVBigFileReader(const std::string& dataPath, const std::string& indexPath);

    void init() { loadFileDataHash(); }
    void loadFileDataHash();

    const unsigned char* read(const std::string& name, size_t& length) override;
    const QVFileData* getFileData(const std::string& name) const;  ///< Null when the path isn't in the index.
    std::string getBigDataFilename(const std::string& name) const;  ///< Where the resource's bytes lie.
    std::string info() const;                                       ///< For the log.

    /// True at first. Set it to false when another reader may have a missing resource.
    void setLogLoadErrors(bool log) { m_logLoadErrors = log; }

private:
    /// Keeps the file open for the next read: opening takes longer than reading most resources.
    bool openDataFile(const std::string& path);
    bool isInDataFile(const QVFileData& data) const;  ///< Whether at least its start lies in the file.

    std::string m_bigFileName;
    std::string m_indexFileName;
    /// Sorted by hash. Of two with the same hash, the first one counts.
    std::vector<QVFileData> m_fileDataHash;
    int32_t m_groupSize = 0;
    bool m_logLoadErrors = true;

    std::unique_ptr<FILE, int (*)(FILE*)> m_dataFile{nullptr, std::fclose};
    std::string m_dataFilePath;
    uintmax_t m_dataFileSize = 0;
};
