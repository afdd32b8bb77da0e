#pragma once

#include <filesystem>
#include <map>
#include <string>

namespace pack {

/// The bytes of each resource, by the path with which the game asks for it: "map/event/npc.dat".
using Resources = std::map<std::string, std::string>;

/// Writes all resources into a few big files under `folder`, each beside its index.
///
/// An index has only a hash of each path. Throws when two paths have the same hash: one of them could never
/// be read.
void writeBigFiles(const Resources& resources, const std::filesystem::path& folder);

}  // namespace pack
