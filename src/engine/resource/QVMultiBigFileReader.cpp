/*
 * Searches a folder tree for index files, makes one `QVBigFileReader` for each, and asks them in
 * turn until one has the resource. `setBaseDirectory` has to come before `read`, as there are no
 * readers until then. The bytes stay with the reader that found them.
 */
#include "engine/resource/QVMultiBigFileReader.h"

#include <filesystem>

#include "engine/resource/QVFileUtil.h"
#include "platform/engine/base/Log.h"

namespace fs = std::filesystem;

void QVMultiBigFileReader::setBaseDirectory(const std::string& folder) {
    m_baseDirectory = folder;
    init();
}

void QVMultiBigFileReader::init() {
    // Destroys the old readers with their buffers, so pointers that `read` returned earlier become
    // invalid.
    m_readers.clear();
    std::error_code ignored;
    if (fs::is_directory(m_baseDirectory, ignored)) {
        createBigFileReaderRecursive(m_baseDirectory);
    } else {
        engine::log("ERROR: QVMultiBigFileReader::init: dir not found: %s", m_baseDirectory.c_str());
    }
}

void QVMultiBigFileReader::createBigFileReaderRecursive(const std::string& path) {
    std::error_code failed;
    if (fs::is_directory(path, failed)) {
        const std::string folder = path.ends_with('/') ? path : path + "/";
        // Readers are added in the order in which the file system lists the entries, and `read`
        // asks them in that order.
        for (fs::directory_iterator entry(folder, failed), end; !failed && entry != end;
             entry.increment(failed)) {
            createBigFileReaderRecursive(folder + entry->path().filename().string());
        }
    } else if (QVFileUtil::isFileNameMatchExtension(path, "idx")) {
        // "data/map.idx" gives "data/map"; with groups, the number follows directly, as in
        // "data/map12".
        const std::string dataPath = QVFileUtil::getPathWithoutExtension(path.c_str());
        m_readers.push_back(std::make_unique<QVBigFileReader>(dataPath, path));
        // The constructor has already loaded the index, so a failure there is still logged; only
        // later misses are silent.
        m_readers.back()->setLogLoadErrors(false);
    }
}

const unsigned char* QVMultiBigFileReader::read(const std::string& name, size_t& length) {
    for (const auto& reader : m_readers) {
        // A resource of 0 bytes still has a pointer and ends the search. A reader that can't open
        // its data file returns null, and the next one is asked.
        if (const unsigned char* bytes = reader->read(name, length)) return bytes;
    }
    length = 0;
    engine::log("[ERROR]QVMultiBigFileReader::read Failed to load file: %s", name.c_str());
    return nullptr;
}

void QVMultiBigFileReader::cleanup() {
    // Frees the bytes only: the indexes and open data files stay ready for the next `read`.
    for (const auto& reader : m_readers) reader->cleanup();
}
