#pragma once

#include <filesystem>
#include <map>
#include <string>

namespace pack {

/// Resources by the path with which the game asks for them: "map/event/npc.dat".
using Resources = std::map<std::string, std::string>;

/// Writes all resources into a few big files under `folder`, each beside its index.
///
/// An index names resources by a hash of their path only. Two paths with the same hash are refused: one of
/// them could never be read.
void writeBigFiles(const Resources& resources, const std::filesystem::path& folder);

}  // namespace pack
