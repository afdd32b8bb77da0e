#pragma once

#include <functional>
#include <stop_token>
#include <string>
#include <vector>

#include "platform/engine/base/Files.h"

/// Zip archives, on any thread.
class QVZipUtil {
public:
    /// Writes every entry into the folder, and replaces files that are there. Leaves out an entry whose path
    /// leads out of the folder. Always returns 0: call `unpack` when you must know whether it worked.
    static int unzipToFolder(const std::string& zipPath, const std::string& folder);
    /// The same. False when there is no archive, when an entry is damaged or can't be read, or when the disk
    /// is full. The other entries are unpacked all the same.
    static bool unpack(const std::string& zipPath, const std::string& folder);
    /// The same without the entry at `path`. After a request to `stop` it soon returns false.
    static bool unpackAllBut(const std::string& path, const std::string& zipPath, const std::string& folder,
                             const std::stop_token& stop = {});

    using Unpack = std::function<bool(const std::string& zipPath, const std::string& folder)>;
    /// Unpacks an archive from the application's package. Meanwhile a copy of the archive, "tmp.zip", lies in
    /// the working folder, whose path ends in "/". Below 0 when the archive is missing, when the disk is
    /// full, or when `unpackWith` returns false.
    static int unzipInAssets(const std::string& zipName, const std::string& folder,
                             const std::string& workingFolder = engine::Files::writableFolder(),
                             const Unpack& unpackWith = unpack);

    /// Adds the names of all entries, in their order, and returns how many. A file that is no archive has
    /// none.
    static int listZipFile(const std::string& zipPath, std::vector<std::string>& names);
    /// The bytes of the entry with this path; "" when it is absent or damaged.
    static std::string readEntry(const std::string& zipPath, const std::string& path);
    /// Whether an entry is called `name`, or has it somewhere in its path when `exact` is false.
    static bool hasFile(const std::string& zipPath, const std::string& name, bool exact);
};
