/*
 * Builds a SQLite database from SQL files and reads tables back as texts. Writing starts with an
 * empty file and sends each source through run(), statement by statement, inside one transaction.
 * Reading opens the file read-only and goes through select(), which also finds the names of the
 * tables. Connections and statements are held by owners that release them when an error is thrown.
 */
#include "tools/pack/Database.h"

#include <sqlite3.h>

#include <algorithm>
#include <cstring>
#include <memory>
#include <stdexcept>

#include "tools/pack/Source.h"

namespace fs = std::filesystem;

namespace pack {

namespace {

using Connection = std::unique_ptr<sqlite3, decltype(&sqlite3_close)>;
using Statement = std::unique_ptr<sqlite3_stmt, decltype(&sqlite3_finalize)>;

// SQLite compiles only the first statement of a text and tells where the next one begins, so this
// walks through the text until its end.
void run(sqlite3* database, const fs::path& file, const std::string& sql) {
    const char* position = sql.c_str();
    const auto refuse = [&](const char* place) {
        const auto line = 1 + std::count(sql.c_str(), place, '\n');
        throw SourceError(file, static_cast<int>(line), sqlite3_errmsg(database));
    };
    // Blank space is skipped first, so that an error at the start of a statement is counted in the
    // line of its first word and not in that of the statement before.
    while (*(position += std::strspn(position, " \r\n"))) {
        const char* next = nullptr;
        sqlite3_stmt* compiled = nullptr;
        // The offset counts from the start of this statement. It is -1 when SQLite knows no place,
        // and then the start is used.
        if (sqlite3_prepare_v2(database, position, -1, &compiled, &next) != SQLITE_OK)
            refuse(position + std::max(0, sqlite3_error_offset(database)));
        const Statement statement(compiled, sqlite3_finalize);
        int result = SQLITE_DONE;  // of what is a comment only
        // Rows that a statement returns are dropped; it only has to run to its end.
        while (compiled && (result = sqlite3_step(compiled)) == SQLITE_ROW) {
        }
        // An error while running has no offset, so the start of the statement is reported.
        if (result != SQLITE_DONE) refuse(position);
        position = next;
    }
}

[[noreturn]] void refuse(const fs::path& database, sqlite3* connection) {
    throw std::runtime_error(database.string() + ": " + sqlite3_errmsg(connection));
}

constexpr int kToWrite = SQLITE_OPEN_READWRITE | SQLITE_OPEN_CREATE;
constexpr int kToRead = SQLITE_OPEN_READONLY;

Connection open(const fs::path& database, int mode) {
    sqlite3* opened = nullptr;
    const int result = sqlite3_open_v2(database.c_str(), &opened, mode, nullptr);
    // SQLite usually gives a handle even when opening fails. It is owned before the check, because
    // it must be closed and still has the message for refuse().
    Connection connection(opened, sqlite3_close);
    if (result != SQLITE_OK) refuse(database, opened);
    return connection;
}

Table select(const fs::path& database, sqlite3* connection, const std::string& what) {
    sqlite3_stmt* compiled = nullptr;
    if (sqlite3_prepare_v2(connection, ("SELECT " + what).c_str(), -1, &compiled, nullptr) != SQLITE_OK)
        refuse(database, connection);
    const Statement statement(compiled, sqlite3_finalize);
    Table table;
    const int columns = sqlite3_column_count(compiled);
    // Taken before the first row, so a table without rows still has its columns.
    for (int i = 0; i < columns; i++) table.columns.emplace_back(sqlite3_column_name(compiled, i));
    int result = 0;
    while ((result = sqlite3_step(compiled)) == SQLITE_ROW) {
        std::vector<std::string>& row = table.rows.emplace_back();
        for (int i = 0; i < columns; i++) {
            // SQLite gives a null pointer for NULL, and its text lasts only until the next step,
            // so it is copied into the row.
            const auto* text = reinterpret_cast<const char*>(sqlite3_column_text(compiled, i));
            row.emplace_back(text ? text : "");
        }
    }
    // The loop ends on an error too, and then the rows are incomplete.
    if (result != SQLITE_DONE) refuse(database, connection);
    return table;
}

}  // namespace

void writeDatabase(const fs::path& tables, const fs::path& database) {
    fs::create_directories(database.parent_path());
    // Opening would keep an existing file with its tables, and the sources would run on top of
    // them.
    fs::remove(database);
    const Connection connection = open(database, kToWrite);

    // Only one transaction, because each one waits for the disk.
    run(connection.get(), database, "BEGIN");
    // When a file throws, COMMIT isn't reached, and closing the connection rolls everything back.
    for (const fs::path& file : sourcesIn(tables, ".sql")) run(connection.get(), file, readFile(file));
    run(connection.get(), database, "COMMIT");
}

std::vector<int> idsIn(const fs::path& database, const std::string& table) {
    const Connection connection = open(database, kToRead);
    std::vector<int> ids;
    // The loop refers to a member of the temporary table, which keeps that table alive until the
    // loop ends. An id that isn't a number makes std::stoi throw.
    for (const auto& row : select(database, connection.get(), "id FROM " + table).rows)
        ids.push_back(std::stoi(row.front()));
    return ids;
}

size_t Table::column(const std::string& name) const {
    const auto found = std::ranges::find(columns, name);
    if (found == columns.end()) throw std::out_of_range("the table has no column " + name);
    return static_cast<size_t>(found - columns.begin());
}

Tables readDatabase(const fs::path& database) {
    const Connection connection = open(database, kToRead);
    Tables tables;
    // The names are read completely before the first table is. Views and indexes are left out by
    // the type.
    for (const auto& row :
         select(database, connection.get(), "name FROM sqlite_schema WHERE type = 'table'").rows)
        tables[row.front()] = select(database, connection.get(), "* FROM " + row.front());
    return tables;
}

}  // namespace pack
