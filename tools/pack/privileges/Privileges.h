#pragma once

#include <filesystem>
#include <string>
#include <vector>

#include "tools/pack/Database.h"

namespace privileges {

/// What a level has and players without VIP haven't, line by line. `levels` is the table of VIP levels.
std::vector<std::string> privilegesOf(int level, const pack::Table& levels);

/// Draws a picture for each level, from the folder of the game's tables.
void drawPrivileges(const std::filesystem::path& tables, const std::filesystem::path& pictures);

}  // namespace privileges
