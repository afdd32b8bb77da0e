#pragma once

#include <minizip/zip.h>

#include <string>
#include <vector>

/// What an archive holds. Names stand in it as they are given, whether they are safe or not.
struct ZipEntry {
    std::string name;
    std::string bytes;
};

inline std::string writeZip(const std::string& path, const std::vector<ZipEntry>& entries) {
    zipFile zip = zipOpen64(path.c_str(), APPEND_STATUS_CREATE);
    for (const ZipEntry& entry : entries) {
        const zip_fileinfo info{};
        zipOpenNewFileInZip64(zip, entry.name.c_str(), &info, nullptr, 0, nullptr, 0, nullptr, 0, 0, 0);
        zipWriteInFileInZip(zip, entry.bytes.data(), static_cast<unsigned>(entry.bytes.size()));
        zipCloseFileInZip(zip);
    }
    zipClose(zip, nullptr);
    return path;
}
