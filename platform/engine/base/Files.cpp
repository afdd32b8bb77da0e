/*
 * Turns names into paths on disk and reads whole files. The folders and search paths lie in one
 * shared record: setters lock it exclusively, lookups share the lock. Checking, resolving and
 * reading all go through the same search, so they agree on which file a name means. Folders are
 * stored with a slash at the end, so that paths can be built by plain joining.
 */
#include "platform/engine/base/Files.h"

#include <algorithm>
#include <cstdio>
#include <filesystem>
#include <memory>
#include <mutex>
#include <shared_mutex>
#include <vector>

namespace engine {

namespace fs = std::filesystem;

namespace {

struct Places {
    std::shared_mutex mutex;
    std::string packageRoot = "./";
    std::string writableFolder = "./";
    std::vector<std::string> searchPaths;
};

/// Never destroyed: workers and static destructors still read files.
Places& places() {
    static Places& instance = *new Places;
    return instance;
}

std::string asFolder(const std::string& path) {
    // An empty path stays empty, because a lone slash would mean the root of the disk.
    return path.empty() || path.back() == '/' ? path : path + "/";
}

bool isOnDisk(const std::string& path) {
    // With an error code, a failed check counts as absent instead of throwing.
    std::error_code ignored;
    return fs::exists(path, ignored);
}

/// The absolute path, or "" when nothing is found.
std::string find(const std::string& name) {
    if (name.empty()) return {};
    if (name.front() == '/') return isOnDisk(name) ? name : std::string();
    // Held during the disk checks as well, since `root` and the loop refer into the shared record.
    const std::shared_lock lock(places().mutex);
    const std::string& root = places().packageRoot;
    if (std::string path = root + name; isOnDisk(path)) return path;
    for (const std::string& folder : places().searchPaths) {
        if (std::string path = root + folder + name; isOnDisk(path)) return path;
    }
    return {};
}

}  // namespace

void Files::setPackageRoot(const std::string& folder) {
    const std::unique_lock lock(places().mutex);
    // Made absolute here, so a later change of the working directory doesn't move it.
    places().packageRoot = asFolder(fs::absolute(folder).lexically_normal().string());
}

std::string Files::packageRoot() {
    const std::shared_lock lock(places().mutex);
    return places().packageRoot;
}

void Files::addSearchPath(const std::string& folder) {
    const std::unique_lock lock(places().mutex);
    std::vector<std::string>& paths = places().searchPaths;
    // Compared with the slash added, so "fonts" and "fonts/" count as the same folder.
    if (std::find(paths.begin(), paths.end(), asFolder(folder)) == paths.end())
        paths.push_back(asFolder(folder));
}

bool Files::exists(const std::string& name) {
    return !find(name).empty();
}

std::string Files::fullPath(const std::string& name) {
    const std::string path = find(name);
    return path.empty() ? name : path;
}

std::string Files::fullPathBeside(const std::string& name, const std::string& otherFile) {
    // Without a slash, rfind gives npos, and npos + 1 wraps to 0, which leaves an empty folder
    // part. For "ui/a.json" the part is "ui/".
    return fullPath(otherFile.substr(0, otherFile.rfind('/') + 1) + name);
}

unsigned char* Files::read(const std::string& name, const char*, size_t& size) {
    size = 0;
    const std::string path = find(name);
    std::error_code failed;
    // The search finds folders too, so they are turned away here.
    if (path.empty() || !fs::is_regular_file(path, failed)) return nullptr;
    const std::unique_ptr<FILE, int (*)(FILE*)> file(std::fopen(path.c_str(), "rb"), std::fclose);
    const uintmax_t length = fs::file_size(path, failed);
    if (!file || failed) return nullptr;
    // An empty file still gets a non-null buffer, which tells it from a failure.
    std::unique_ptr<unsigned char[]> bytes(new unsigned char[length]);
    const size_t count = std::fread(bytes.get(), 1, length, file.get());
    if (std::ferror(file.get())) return nullptr;
    // The number of bytes really read, which is smaller if the file shrank after it was measured.
    size = count;
    return bytes.release();
}

std::string Files::programFolder() {
    std::error_code ignored;
    return asFolder(fs::read_symlink("/proc/self/exe", ignored).parent_path().string());
}

void Files::setWritableFolder(const std::string& folder) {
    const std::unique_lock lock(places().mutex);
    places().writableFolder = asFolder(fs::absolute(folder).lexically_normal().string());
}

std::string Files::writableFolder() {
    const std::shared_lock lock(places().mutex);
    return places().writableFolder;
}

std::string Files::privateFolder() {
    std::string folder = fs::absolute(writableFolder()).lexically_normal().string();
    // The closing slash must go before the suffix is added: "/data/app/" becomes
    // "/data/app-private/".
    folder.pop_back();
    return folder + "-private/";
}

}  // namespace engine
