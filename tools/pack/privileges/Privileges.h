#pragma once

#include <filesystem>
#include <string>
#include <vector>

#include "tools/pack/Database.h"

namespace privileges {

/// What players of a VIP level have and players without VIP don't have, line by line. `levels` is the table
/// of the VIP levels.
std::vector<std::string> privilegesOf(int level, const pack::Table& levels);

/// Draws a picture for each VIP level into `pictures`. `tables` is the folder of the game's tables.
void drawPrivileges(const std::filesystem::path& tables, const std::filesystem::path& pictures);

}  // namespace privileges
