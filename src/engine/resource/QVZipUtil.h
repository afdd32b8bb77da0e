#pragma once

#include <functional>
#include <stop_token>
#include <string>
#include <vector>

/// Zip archives, on any thread.
class QVZipUtil {
public:
    /// Writes every entry into the folder, over what is there. An entry that points out of the folder is left
    /// out. Always 0: whoever must know whether it worked calls `unpack`.
    static int unzipToFolder(const std::string& zipPath, const std::string& folder);
    /// The same. False when there is no archive, an entry is damaged or can't be read, or the disk is full;
    /// what could be unpacked is there.
    static bool unpack(const std::string& zipPath, const std::string& folder);
    /// The same, but for the entry with this path. False soon after `stop`, too.
    static bool unpackAllBut(const std::string& path, const std::string& zipPath, const std::string& folder,
                             const std::stop_token& stop = {});

    using Unpack = std::function<bool(const std::string& zipPath, const std::string& folder)>;
    /// Unpacks an archive that the application's package has. It lies in the working folder meanwhile.
    /// Below 0 when it is absent, the disk is full, or unpacking says false.
    static int unzipInAssets(const std::string& zipName, const std::string& folder,
                             const Unpack& unpackWith = unpack);

    /// Adds the names of all entries in their order, none for what is no archive. Returns how many.
    static int listZipFile(const std::string& zipPath, std::vector<std::string>& names);
    /// The bytes of the entry with this path; "" when it is absent or damaged.
    static std::string readEntry(const std::string& zipPath, const std::string& path);
    /// Whether an entry is called `name`, or has it somewhere in its path when `exact` is false.
    static bool hasFile(const std::string& zipPath, const std::string& name, bool exact);
};
