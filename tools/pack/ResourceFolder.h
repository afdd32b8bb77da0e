#pragma once

#include <filesystem>
#include <map>
#include <string>

namespace pack {

using Digests = std::map<std::string, std::string>;  ///< MD5 digests by the paths of the files.

Digests digestsOf(const std::filesystem::path& folder);  ///< Of every file; empty when there is no folder.

/// Puts the last two files into a folder of resources: ".version", and ".flist" with the digests by which the
/// client notices damaged files.
void sealResources(const std::filesystem::path& folder, int version);

int versionOf(const std::filesystem::path& folder);  ///< 0 without a sealed folder.

}  // namespace pack
