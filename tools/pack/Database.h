#pragma once

#include <filesystem>
#include <string>
#include <vector>

namespace pack {

/// Runs the SQL files of `tables`, in the order of their names, on a new database. An error names the file
/// and the line.
void writeDatabase(const std::filesystem::path& tables, const std::filesystem::path& database);

/// The ids of a table's rows.
std::vector<int> idsIn(const std::filesystem::path& database, const std::string& table);

}  // namespace pack
