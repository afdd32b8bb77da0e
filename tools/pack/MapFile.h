#pragma once

#include <filesystem>
#include <string>

#include "tools/pack/Map.h"

namespace pack {

/// The bytes of the file that the game reads. `pictures` is where those of maps lie: their sizes stand in it.
std::string writeMap(const Map& map, const std::filesystem::path& pictures);

}  // namespace pack
