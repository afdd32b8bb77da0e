/*
 * Reads and unpacks zip archives with minizip. Each operation opens the archive anew and walks
 * through all its entries with forEachEntry(), whose visitor works on the entry that is current at
 * that moment. Unpacking and reading into memory share readBytes(), which accepts an entry only
 * when its size and checksum are right. Nothing is kept between calls.
 */
#include "engine/resource/QVZipUtil.h"

#include <minizip/unzip.h>
#include <unistd.h>

#include <algorithm>
#include <cstdio>
#include <filesystem>
#include <memory>

#include "engine/resource/QVFileUtil.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/base/Log.h"

namespace {

/// Calls `visit(zip, name)` for each entry. False when there is no archive, or when its list of entries is
/// incomplete.
template <class Visit>
bool forEachEntry(const std::string& zipPath, Visit visit) {
    // The pointer closes the archive on every way out, also when a visitor throws.
    const std::unique_ptr<void, int (*)(unzFile)> zip(unzOpen64(zipPath.c_str()), unzClose);
    if (!zip) return false;
    int found = unzGoToFirstFile(zip.get());
    for (; found == UNZ_OK; found = unzGoToNextFile(zip.get())) {
        char name[512] = {};
        // One byte less than the buffer is offered, so a name that fills it still ends in a zero.
        unzGetCurrentFileInfo64(zip.get(), nullptr, name, sizeof name - 1, nullptr, 0, nullptr, 0);
        visit(zip.get(), std::string(name));
    }
    return found == UNZ_END_OF_LIST_OF_FILE;
}

/// Gives the bytes of the open entry to `take`, as long as that returns true. Also false after an error, a
/// wrong checksum, or when the archive gives another number of bytes.
template <class Take>
bool readBytes(unzFile zip, Take take) {
    unz_file_info64 info{};
    unzGetCurrentFileInfo64(zip, &info, nullptr, 0, nullptr, 0, nullptr, 0);
    char block[8192];
    int count = 0;
    while ((count = unzReadCurrentFile(zip, block, sizeof block)) > 0) {
        const auto size = static_cast<size_t>(count);
        if (!take(block, size)) return false;
        // Counts down from the size that the archive states: 10000 bytes come as 8192 and 1808 and
        // leave 0. Surplus bytes make the unsigned number wrap around, so it isn't 0 either.
        info.uncompressed_size -= size;
    }
    // minizip reports a wrong checksum only when the entry is closed, after all its bytes have
    // been read.
    return count == 0 && info.uncompressed_size == 0 && unzCloseCurrentFile(zip) == UNZ_OK;
}

bool unpackEntry(unzFile zip, const std::string& path, const std::stop_token& stop) {
    // A name that ends in "/" stands for a folder and has no bytes to write.
    if (path.ends_with('/')) return QVFileUtil::makeDir(path);
    if (unzOpenCurrentFile(zip) != UNZ_OK) {
        engine::log("unzip. unzOpenCurrentFile fail %s", path.c_str());
        return false;
    }
    // An archive need not list a folder before the files in it.
    QVFileUtil::makeDir(QVFileUtil::getParent(path));
    unlink(path.c_str());  // or the system would wait for the disk with each old file that is overwritten
    FILE* file = std::fopen(path.c_str(), "wb");
    const bool isCopied = file && readBytes(zip, [&](const char* bytes, size_t size) {
                              return !stop.stop_requested() && std::fwrite(bytes, 1, size, file) == size;
                          });
    // Closing writes out what is still buffered, so a full disk may show only here. The file is
    // closed after a failed copy too.
    const bool isClosed = file && std::fclose(file) == 0;
    if (isCopied && isClosed) return true;
    engine::log("unzip. fail to write %s", path.c_str());
    if (file) QVFileUtil::deleteFile(path);  // an incomplete file would look complete
    return false;
}

/// Some archivers begin every name with "./".
bool isCalled(const std::string& entry, const std::string& path) {
    // Normalizing turns "./.version" into ".version", which then equals the path asked for.
    return std::filesystem::path(entry).lexically_normal() == path;
}

}  // namespace

int QVZipUtil::unzipToFolder(const std::string& zipPath, const std::string& folder) {
    unpack(zipPath, folder);
    return 0;
}

bool QVZipUtil::unpack(const std::string& zipPath, const std::string& folder) {
    return unpackAllBut("", zipPath, folder);
}

bool QVZipUtil::unpackAllBut(const std::string& path, const std::string& zipPath, const std::string& folder,
                             const std::stop_token& stop) {
    QVFileUtil::makeDir(folder);
    const std::string root = folder.ends_with('/') ? folder : folder + "/";
    bool isWhole = true;
    const bool isArchive = forEachEntry(zipPath, [&](unzFile zip, const std::string& name) {
        // A visitor can't end the walk, so after a request to stop the remaining entries are just
        // passed over.
        if (stop.stop_requested()) return;
        engine::log("DEBUG: %s", (root + name).c_str());
        // An entry that is left out here doesn't count as a failure; the result can still be true.
        if (!QVFileUtil::isInsideFolder(name))
            engine::log("unzip. outside the folder, left out: %s", name.c_str());
        else if (!isCalled(name, path))
            isWhole &= unpackEntry(zip, root + name, stop);
    });
    // Stop is asked again because entries that were passed over don't make isWhole false.
    return isArchive && isWhole && !stop.stop_requested();
}

int QVZipUtil::unzipInAssets(const std::string& zipName, const std::string& folder,
                             const std::string& workingFolder, const Unpack& unpackWith) {
    size_t length = 0;
    const std::unique_ptr<unsigned char[]> bytes(engine::Files::read(zipName, "rb", length));
    if (!bytes || length == 0) {
        engine::log("file noExist zipFile = %s", zipName.c_str());
        return -1;
    }
    // The unpacking function takes a path, so the bytes from the package first become a file on
    // the disk.
    const std::string copy = workingFolder + "tmp.zip";
    QVFileUtil::makeDir(workingFolder);
    const int written = QVFileUtil::writeDataToFile(copy, bytes.get(), static_cast<int64_t>(length));
    if (written < 0) {
        engine::log("unzipInAssets writeDataToFile error ret = %d", written);
        return written;
    }
    const bool isWhole = unpackWith(copy, folder);
    // The copy is deleted whether or not the unpacking worked.
    QVFileUtil::deleteFile(copy);
    return isWhole ? 0 : -1;
}

int QVZipUtil::listZipFile(const std::string& zipPath, std::vector<std::string>& names) {
    const size_t before = names.size();
    forEachEntry(zipPath, [&names](unzFile, const std::string& name) { names.push_back(name); });
    // The caller's list may already have names: with 3 before and 8 now, the result is 5.
    return static_cast<int>(names.size() - before);
}

std::string QVZipUtil::readEntry(const std::string& zipPath, const std::string& path) {
    std::string found;
    forEachEntry(zipPath, [&](unzFile zip, const std::string& name) {
        // The walk goes on after a match, so of several readable entries with this path the last
        // one counts.
        if (!isCalled(name, path) || unzOpenCurrentFile(zip) != UNZ_OK) return;
        std::string bytes;
        const auto append = [&bytes](const char* block, size_t size) {
            bytes.append(block, size);
            return true;
        };
        // Bytes collected before an error are dropped, so a damaged entry never yields part of its
        // content.
        if (readBytes(zip, append)) found = bytes;
    });
    return found;
}

bool QVZipUtil::hasFile(const std::string& zipPath, const std::string& name, bool exact) {
    std::vector<std::string> entries;
    listZipFile(zipPath, entries);
    return std::any_of(entries.begin(), entries.end(), [&](const std::string& entry) {
        // The exact comparison doesn't normalize: "./patch" differs from "patch", while the search
        // within the path finds it.
        return exact ? entry == name : entry.find(name) != std::string::npos;
    });
}
