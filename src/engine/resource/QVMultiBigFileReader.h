#pragma once

#include "engine/resource/QVBigFileReader.h"

/// Reads resources from all big files below a folder. When two of them have a resource with the same path,
/// the big file that was found first is used.
class QVMultiBigFileReader : public QVFileReader {
public:
    void setBaseDirectory(const std::string& folder);  ///< Looks for big files now.
    void init();                                       ///< Looks again.

    const unsigned char* read(const std::string& name, size_t& length) override;
    void cleanup() override;

private:
    void createBigFileReaderRecursive(const std::string& path);

    std::string m_baseDirectory;
    std::vector<std::unique_ptr<QVBigFileReader>> m_readers;
};
