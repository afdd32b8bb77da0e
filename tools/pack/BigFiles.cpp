/*
 * Joins the resources into a few data files and writes an index for each group of them. A resource
 * goes to the first group whose prefix fits, then to one data file of that group, where its bytes
 * are appended. Everything is collected in memory first, so a clash of hashes or a missing number
 * throws before any file is written.
 */
#include "tools/pack/BigFiles.h"

#include <stdexcept>
#include <vector>

#include "tools/pack/ByteWriter.h"
#include "tools/pack/Source.h"

namespace pack {

namespace {

/// Where the resources whose path starts with `prefix` go. With a group size they are spread over numbered
/// files, by the first number in their path: 1204 lies in the file 12 of a group size of 100.
struct BigFile {
    const char* prefix;
    const char* path;
    int groupSize;
};

// The first prefix that fits wins. The empty one fits every path, so it must stay last; it also
// guarantees that the search in bigFileOf ends.
constexpr BigFile bigFiles[] = {
    {"map/png/", "map/png/png", 0},
    {"map/map/", "map/map/map", 1000},
    {"ani/", "ani/ani", 0},
    {"fra/", "fra/fra", 10000},
    {"", "data", 0},  // all others
};

struct IndexEntry {
    int32_t hash;
    int32_t offset;
    int32_t size;
};

const BigFile& bigFileOf(const std::string& path) {
    const BigFile* file = bigFiles;
    while (!path.starts_with(file->prefix)) file++;
    return *file;
}

int32_t hashOf(const std::string& path) {
    uint32_t hash = 0;
    // Unsigned, so that an overflow wraps around. The cast to signed char makes bytes above 0x7F
    // count as negative on every platform. "ab" gives 31 * 97 + 98 = 3105.
    for (const char byte : path) hash = 31 * hash + static_cast<uint32_t>(static_cast<signed char>(byte));
    return static_cast<int32_t>(hash);
}

int firstNumberIn(const std::string& path) {
    const size_t start = path.find_first_of("0123456789");
    if (start == std::string::npos)
        throw std::runtime_error(path + ": a number is expected in the name of this resource");
    // Reads up to the first character that isn't a digit, so an extension after the number does no
    // harm.
    return std::stoi(path.substr(start));
}

std::string dataFileOf(const BigFile& file, const std::string& path) {
    if (file.groupSize == 0) return file.path;
    return file.path + std::to_string(firstNumberIn(path) / file.groupSize);
}

}  // namespace

void writeBigFiles(const Resources& resources, const std::filesystem::path& folder) {
    std::map<int32_t, std::string> pathsByHash;
    std::map<std::string, std::string> dataFiles;
    // The keys are addresses of entries in bigFiles, which works because bigFileOf returns a
    // reference into that array and not a copy.
    std::map<const BigFile*, std::vector<IndexEntry>> indexes;
    for (const auto& [path, bytes] : resources) {
        const auto [other, isNew] = pathsByHash.emplace(hashOf(path), path);
        if (!isNew)
            throw std::runtime_error(path + " and " + other->second +
                                     " have the same hash: rename one of them");

        const BigFile& file = bigFileOf(path);
        std::string& data = dataFiles[dataFileOf(file, path)];
        // Must come before the bytes are appended, because the present length is the offset: after
        // a first resource of 10 bytes, the next one in the same file starts at 10. Offsets count
        // within one numbered file, though all files of a group share an index.
        indexes[&file].push_back(
            {hashOf(path), static_cast<int32_t>(data.size()), static_cast<int32_t>(bytes.size())});
        data += bytes;
    }

    for (const auto& [path, bytes] : dataFiles) writeFile(folder / path, bytes);
    for (const auto& [file, entries] : indexes) {
        ByteWriter index;
        // The index is the group size, the number of entries and then 12 bytes for each entry.
        index.integer(file->groupSize);
        index.integer(static_cast<int32_t>(entries.size()));
        for (const IndexEntry& entry : entries) {
            index.integer(entry.hash);
            index.integer(entry.offset);
            index.integer(entry.size);
        }
        writeFile(folder / (std::string(file->path) + ".idx"), index.bytes());
    }
}

}  // namespace pack
