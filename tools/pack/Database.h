#pragma once

#include <filesystem>

namespace pack {

/// Runs the SQL files of `tables`, in the order of their names, on a new database. An error names the file
/// and the line.
void writeDatabase(const std::filesystem::path& tables, const std::filesystem::path& database);

}  // namespace pack
