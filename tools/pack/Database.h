#pragma once

#include <filesystem>
#include <map>
#include <string>
#include <vector>

namespace pack {

/// Runs the SQL files of `tables`, in the order of their names, on a new database. An error names the file
/// and the line.
void writeDatabase(const std::filesystem::path& tables, const std::filesystem::path& database);

/// The ids of a table's rows.
std::vector<int> idsIn(const std::filesystem::path& database, const std::string& table);

/// The rows of a table, as texts. A value that a row doesn't have is an empty text.
struct Table {
    size_t column(const std::string& name) const;  ///< Its place in the rows. Throws when there is none.

    std::vector<std::string> columns;
    std::vector<std::vector<std::string>> rows;
};
using Tables = std::map<std::string, Table>;  // by name
Tables readDatabase(const std::filesystem::path& database);

}  // namespace pack
