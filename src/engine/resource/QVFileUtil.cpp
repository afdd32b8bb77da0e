/*
 * Moves whole files through memory. A copy reads all bytes into a buffer, and `writeCopy` passes
 * them on to `write`, where `replaceFile` puts them into a second file and renames it over the
 * target. The public functions for writing and copying differ in where the bytes come from and in
 * whether they are flushed before the return. File system calls that can fail report through an
 * error code, so that a failure becomes a result. The only state kept between calls is
 * `androidSDRoot`.
 */
#include "engine/resource/QVFileUtil.h"

#include <Poco/DigestEngine.h>
#include <Poco/Path.h>
#include <fcntl.h>
#include <openssl/evp.h>
#include <unistd.h>

#include <cstdio>
#include <cstring>
#include <filesystem>
#include <memory>

#include "engine/phone/QVAndroidUtil.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/base/Log.h"

namespace fs = std::filesystem;

namespace {

using File = std::unique_ptr<FILE, int (*)(FILE*)>;
using Bytes = std::unique_ptr<unsigned char[]>;

/// Null for a folder, which `fopen` would open for reading.
File openFile(const std::string& path, const char* mode) {
    std::error_code ignored;
    FILE* file = fs::is_directory(path, ignored) ? nullptr : std::fopen(path.c_str(), mode);
    return {file, std::fclose};
}

std::string toText(const Bytes& bytes, size_t length) {
    return bytes ? std::string(bytes.get(), bytes.get() + length) : std::string();
}

/// Waits until the data is really on the disk: with `fsync` this file or folder, with `syncfs` everything on
/// that disk.
bool flush(const std::string& path, int (*sync)(int)) {
    // Reading access is enough for both kinds of sync, and it is the only way to open a folder.
    const int file = open(path.c_str(), O_RDONLY | O_CLOEXEC);
    const bool isFlushed = file >= 0 && sync(file) == 0;
    if (file >= 0) close(file);
    return isFlushed;
}

enum class Flush { Later, Now };

/// Writes a second file and renames it. So a reader gets either all of the old bytes or all of the new ones,
/// also when the disk is full. To be sure of this when the phone is switched off, flush the bytes now.
bool replaceFile(const std::string& path, const unsigned char* bytes, size_t length, Flush when) {
    std::error_code failed;
    // Only a regular file may be replaced; a path where nothing exists yet passes.
    if (fs::exists(path, failed) && !fs::is_regular_file(path, failed)) return false;
    // In the same folder, and so normally on the same disk: a rename can't move a file to another
    // one.
    const std::string unfinished = path + ".unfinished";
    File file = openFile(unfinished, "wb");
    if (!file) return false;
    bool isWhole = std::fwrite(bytes, 1, length, file.get()) == length;
    // `release` keeps the deleter from closing the file a second time. The result counts, because
    // `fclose` writes out what is still buffered and may be the first to notice a full disk.
    isWhole &= std::fclose(file.release()) == 0;
    // After `fclose`, since `fsync` doesn't see bytes in the buffer of the `FILE`, and before the
    // rename, so that the new name never stands for bytes that aren't on the disk.
    if (when == Flush::Now) isWhole &= flush(unfinished, fsync);
    if (isWhole) fs::rename(unfinished, path, failed);
    // A successful rename clears `failed`, so an error left by the calls above doesn't count here.
    if (!isWhole || failed) {
        fs::remove(unfinished, failed);
        return false;
    }
    if (when == Flush::Now) flush(QVFileUtil::getParent(path), fsync);  // the folder has the new name
    return true;
}

int write(const std::string& path, const unsigned char* bytes, int64_t length, Flush when) {
    // Null and lengths of 0 or less are turned away before any file is touched, which also keeps a
    // negative length out of the cast.
    if (bytes && length > 0 && replaceFile(path, bytes, static_cast<size_t>(length), when)) return 0;
    engine::log("writeDataToFile: fail to write. %s", path.c_str());
    return -1;
}

int writeCopy(const Bytes& bytes, size_t length, const char* from, const char* to) {
    if (!bytes || length == 0) {
        engine::log("copyFile: fail to read. %s", from);
        return -1;
    }
    if (QVFileUtil::writeDataToFile(to, bytes.get(), length) == 0) return 0;
    engine::log("copyFile: fail to write. %s", to);
    return -1;
}

bool canCopy(const char* from, const char* to) {
    // Null is ruled out first because `strcmp` can't take it. Equal names are refused, so a file
    // is not copied onto itself under the same name.
    return from && to && std::strcmp(from, to) != 0;
}

}  // namespace

std::string QVFileUtil::androidSDRoot;

std::string QVFileUtil::getWritableRoot() {
    engine::log("Using Android Path!");
    if (androidSDRoot.empty()) androidSDRoot = QVAndroidUtil::getSDRootPath();
    if (!androidSDRoot.empty()) return androidSDRoot;
    // This folder isn't stored in `androidSDRoot`; otherwise the next call would no longer ask the
    // Java side.
    std::string folder = engine::Files::writableFolder();
    folder.pop_back();  // the slash: callers add one
    return folder;
}

// ---- Reading

unsigned char* QVFileUtil::getFileDataFromSD(const std::string& path, const char* mode, size_t& length) {
    std::error_code ignored;  // an empty path stays empty, and is no file
    // A relative path is completed from the current directory of the process before the lookup.
    unsigned char* bytes = engine::Files::read(fs::absolute(path, ignored), mode, length);
    if (!bytes) engine::log("Get data from file(%s) failed!", path.c_str());
    return bytes;
}

std::string QVFileUtil::getContentFromSD(const std::string& path) {
    size_t length = 0;
    const Bytes bytes(getFileDataFromSD(path, "rb", length));
    return toText(bytes, length);
}

std::string QVFileUtil::getContentFromRes(const std::string& name) {
    size_t length = 0;
    const Bytes bytes(engine::Files::read(name, "rb", length));
    return toText(bytes, length);
}

std::string QVFileUtil::getMD5(const char* path) {
    const File file = openFile(path, "rb");
    if (!file) {
        engine::log("cannot open input file: %s", path);
        return {};
    }
    // Each start of the game computes the digests of all installed files, and libcrypto does it fastest.
    const std::unique_ptr<EVP_MD_CTX, void (*)(EVP_MD_CTX*)> context(EVP_MD_CTX_new(), EVP_MD_CTX_free);
    EVP_DigestInit_ex(context.get(), EVP_md5(), nullptr);
    unsigned char block[32768];
    // A file of 70000 bytes arrives in blocks of 32768, 32768 and 4464. An empty file skips the
    // loop and still gets a digest, that of no bytes.
    while (const size_t count = std::fread(block, 1, sizeof block, file.get()))
        EVP_DigestUpdate(context.get(), block, count);
    unsigned char digest[EVP_MAX_MD_SIZE];
    unsigned size = 0;
    EVP_DigestFinal_ex(context.get(), digest, &size);
    // `fread` returns 0 at the end and also on an error. Without this question, a file read only
    // in part would get a digest that looks valid.
    return std::ferror(file.get()) ? std::string() : Poco::DigestEngine::digestToHex({digest, digest + size});
}

// ---- Writing

int QVFileUtil::writeDataToFile(const std::string& path, const unsigned char* bytes, int64_t length) {
    return write(path, bytes, length, Flush::Later);
}

// Null text becomes a length of 0, which `write` refuses just like "".
int QVFileUtil::writeStringToFile(const std::string& path, const char* text) {
    return write(path, reinterpret_cast<const unsigned char*>(text),
                 text ? static_cast<int64_t>(std::strlen(text)) : 0, Flush::Now);
}

// `writeDataToFile` leaves its bytes to the system, which writes them later. After many such
// calls, one call of this function covers them all.
bool QVFileUtil::flushToDisk(const std::string& path) {
    if (flush(path, syncfs)) return true;
    engine::log("flushToDisk: fail to flush. %s", path.c_str());
    return false;
}

// ---- Copying

int QVFileUtil::copyFile(const std::string& resourceName, const std::string& to) {
    // The result isn't needed: without the folder the write fails and returns -1.
    makeDir(getParent(to));
    return copyFile(resourceName.c_str(), to.c_str());
}

int QVFileUtil::copyFile(const char* resourceName, const char* to) {
    if (!canCopy(resourceName, to)) return -1;
    size_t length = 0;
    const Bytes bytes(engine::Files::read(resourceName, "rb", length));
    return writeCopy(bytes, length, resourceName, to);
}

int QVFileUtil::copySDFile(const std::string& path, const std::string& to) {
    makeDir(getParent(to));
    return copySDFile(path.c_str(), to.c_str());
}

int QVFileUtil::copySDFile(const char* path, const char* to) {
    if (!canCopy(path, to)) return -1;
    size_t length = 0;
    const Bytes bytes(getFileDataFromSD(path, "rb", length));
    return writeCopy(bytes, length, path, to);
}

bool QVFileUtil::copyFiles(const std::string& folder, const std::vector<std::string>& paths,
                           const std::string& toFolder) {
    if (!isFileExist(folder)) {
        engine::log("QVFileUtil::copyFiles: srcPath=%s not exist", folder.c_str());
        return false;
    }
    for (const std::string& path : paths) {
        const std::string from = folder + "/" + path;
        const std::string to = toFolder + "/" + path;
        if (!isFileExist(from)) {
            engine::log("QVFileUtil::copyFiles: srcFile=%s not exist", from.c_str());
            // A missing file is only logged, and so is a failed copy below; neither changes the
            // result.
            continue;
        }
        if (!makeDir(getParent(to)))
            engine::log("QVFileUtil::copyFiles: path=%s create failed", getParent(to).c_str());
        // `c_str()` selects the overload that doesn't make the folder again.
        copyFile(from.c_str(), to.c_str());
    }
    return true;
}

bool QVFileUtil::copyDirectory(const std::string& folder, const std::string& toFolder) {
    makeDir(toFolder);
    std::error_code failed;
    // `increment` with an error code replaces `++`, which could throw. The result tells whether
    // the folder was listed to its end, not whether each copy succeeded.
    for (fs::directory_iterator entry(folder, failed), end; !failed && entry != end;
         entry.increment(failed)) {
        const std::string name = entry->path().filename();
        copyFile(folder + name, toFolder + name);
    }
    return !failed;
}

// ---- Making and deleting

bool QVFileUtil::makeDir(const std::string& path) {
    std::error_code ignored;
    fs::create_directories(path, ignored);
    // Asks afterwards because `create_directories` returns false for a folder that was already
    // there.
    return fs::exists(path, ignored);
}

bool QVFileUtil::deleteFile(const std::string& path) {
    // Normalized first, so that "/a/.." is refused like "/".
    if (path.empty() || fs::path(path).lexically_normal() == "/") return false;
    std::error_code failed;
    fs::remove_all(path, failed);
    // Deleting something that doesn't exist is no error and gives true.
    return !failed;
}

bool QVFileUtil::deleteFile(const char* path) {
    return path && deleteFile(std::string(path));
}

// ---- Asking

bool QVFileUtil::isFileExistInSD(const std::string& path) {
    return access(path.c_str(), R_OK) == 0;
}

bool QVFileUtil::isFileExist(const std::string& resourceName) {
    return engine::Files::exists(resourceName);
}

std::string QVFileUtil::getFullResPath(const std::string& resourceName) {
    return engine::Files::fullPath(resourceName);
}

int QVFileUtil::fileSizeInWritePath(const std::string& path) {
    std::error_code failed;
    const uintmax_t size = fs::file_size(path, failed);
    // On failure `size` holds the highest value of its type, so the error code has to decide.
    return failed ? 0 : static_cast<int>(size);
}

bool QVFileUtil::isInsideFolder(const std::string& name) {
    if (name.find('\0') != std::string::npos) return false;  // the path would end there
    // Resolves the dots without looking at the disk: "a/../b" becomes "b" and passes, while
    // "a/../../b" becomes "../b" and fails. "a/.." becomes ".", the folder itself, and fails too.
    const fs::path place = fs::path(name).lexically_normal();
    return place.is_relative() && !place.empty() && place != "." && *place.begin() != "..";
}

// ---- Parts of a path

std::string QVFileUtil::getParent(const std::string& path) {
    // The result ends in "/". A slash at the end of `path` doesn't count as a level: "a/b/" gives
    // "a/", as "a/b" does.
    return Poco::Path(path).parent().toString();
}

std::string QVFileUtil::getFileNameFromPathWithoutExtension(const char* path) {
    const char* slash = std::strrchr(path, '/');
    // The folder is cut off first, so that a dot in its name isn't taken for the extension:
    // "v1.2/readme" gives "readme".
    return getPathWithoutExtension(slash ? slash + 1 : path);
}

std::string QVFileUtil::getFileExtension(const char* path) {
    const char* dot = std::strrchr(path, '.');
    return dot ? dot + 1 : "";
}

// `extension` is without the dot, and case counts: "map.IDX" doesn't match "idx".
bool QVFileUtil::isFileNameMatchExtension(const std::string& path, const std::string& extension) {
    return getFileExtension(path.c_str()) == extension;
}

std::string QVFileUtil::getPathWithoutExtension(const char* path) {
    const char* dot = std::strrchr(path, '.');
    return dot ? std::string(path, dot) : path;
}
