#pragma once

#include <filesystem>
#include <map>
#include <string>

namespace pack {

/// The MD5 digest of every file in the folder by its path there. Lists itself (".flist") are left out.
std::map<std::string, std::string> digestsOf(const std::filesystem::path& folder);

/// Puts the last two files into a folder of resources: ".version", and ".flist" with the digests by which the
/// client notices damaged files.
void sealResources(const std::filesystem::path& folder, int version);

int versionOf(const std::filesystem::path& folder);  ///< 0 without a sealed folder.

}  // namespace pack
