#include "tools/pack/Database.h"

#include <sqlite3.h>

#include <algorithm>
#include <cstring>
#include <memory>

#include "tools/pack/Source.h"

namespace fs = std::filesystem;

namespace pack {

namespace {

using Connection = std::unique_ptr<sqlite3, decltype(&sqlite3_close)>;
using Statement = std::unique_ptr<sqlite3_stmt, decltype(&sqlite3_finalize)>;

void run(sqlite3* database, const fs::path& file, const std::string& sql) {
    const char* position = sql.c_str();
    const auto refuse = [&](const char* place) {
        const auto line = 1 + std::count(sql.c_str(), place, '\n');
        throw SourceError(file, static_cast<int>(line), sqlite3_errmsg(database));
    };
    while (*(position += std::strspn(position, " \r\n"))) {
        const char* next = nullptr;
        sqlite3_stmt* compiled = nullptr;
        if (sqlite3_prepare_v2(database, position, -1, &compiled, &next) != SQLITE_OK)
            refuse(position + std::max(0, sqlite3_error_offset(database)));
        const Statement statement(compiled, sqlite3_finalize);
        int result = SQLITE_DONE;  // of what is a comment only
        while (compiled && (result = sqlite3_step(compiled)) == SQLITE_ROW) {
        }
        if (result != SQLITE_DONE) refuse(position);
        position = next;
    }
}

Connection open(const fs::path& database) {
    sqlite3* opened = nullptr;
    const int result = sqlite3_open(database.c_str(), &opened);
    Connection connection(opened, sqlite3_close);
    if (result != SQLITE_OK) throw std::runtime_error(database.string() + ": " + sqlite3_errmsg(opened));
    return connection;
}

}  // namespace

void writeDatabase(const fs::path& tables, const fs::path& database) {
    fs::create_directories(database.parent_path());
    fs::remove(database);
    const Connection connection = open(database);

    // One transaction: each would wait for the disk.
    run(connection.get(), database, "BEGIN");
    for (const fs::path& file : sourcesIn(tables, ".sql")) run(connection.get(), file, readFile(file));
    run(connection.get(), database, "COMMIT");
}

std::vector<int> idsIn(const fs::path& database, const std::string& table) {
    const Connection connection = open(database);
    sqlite3_stmt* compiled = nullptr;
    const std::string sql = "SELECT id FROM " + table;
    if (sqlite3_prepare_v2(connection.get(), sql.c_str(), -1, &compiled, nullptr) != SQLITE_OK)
        throw std::runtime_error(database.string() + ": " + sqlite3_errmsg(connection.get()));
    const Statement statement(compiled, sqlite3_finalize);
    std::vector<int> ids;
    while (sqlite3_step(compiled) == SQLITE_ROW) ids.push_back(sqlite3_column_int(compiled, 0));
    return ids;
}

}  // namespace pack
