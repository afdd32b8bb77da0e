#pragma once

#include <filesystem>
#include <string>

#include "tools/pack/Map.h"

namespace pack {

/// The bytes of the map file that the game reads. It also has the sizes of the map's pictures, which are in
/// the folder `pictures`.
std::string writeMap(const Map& map, const std::filesystem::path& pictures);

}  // namespace pack
