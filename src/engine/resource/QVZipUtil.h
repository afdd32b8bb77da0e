#pragma once

#include <string>
#include <vector>

/// Zip archives, on any thread.
class QVZipUtil {
public:
    /// Writes every entry into the folder, over what is there. An entry that points out of the folder is left
    /// out. Always 0: whoever must know whether it worked calls `unpack`.
    static int unzipToFolder(const std::string& zipPath, const std::string& folder);
    /// The same. False when there is no archive, an entry is damaged, or the disk is full; what could be
    /// unpacked is there.
    static bool unpack(const std::string& zipPath, const std::string& folder);
    /// The same for an archive in the application's package, which lies in the working folder meanwhile.
    /// Below 0 when it is absent or damaged, or the disk is full.
    static int unzipInAssets(const std::string& zipName, const std::string& folder);

    /// Adds the names of all entries in their order, none for what is no archive. Returns how many.
    static int listZipFile(const std::string& zipPath, std::vector<std::string>& names);
    /// Whether an entry is called `name`, or has it somewhere in its path when `exact` is false.
    static bool hasFile(const std::string& zipPath, const std::string& name, bool exact);
};
