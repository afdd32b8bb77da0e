#pragma once

#include <sqlite3.h>

#include <algorithm>
#include <filesystem>
#include <fstream>
#include <iterator>
#include <stdexcept>
#include <string>
#include <vector>

#include "game/data/tables/TAVGameDB.h"
#include "tests/support/TemporaryFolder.h"

/// The game's tables as the texts in resources/tables make them, opened as the game database:
///
///     const GameTables tables("INSERT INTO tbl_vip(level, rmb) VALUES (99, 1);");
///
/// CGameData reads each row only once in a process: it keeps old rows, even when other tables are opened.
class GameTables {
public:
    explicit GameTables(const std::string& moreRows = {}) {
        namespace fs = std::filesystem;
        sqlite3* database = nullptr;
        sqlite3_open(m_file.c_str(), &database);
        std::string sql = "BEGIN;";
        for (const fs::path& file : sources()) {
            std::ifstream text(file);
            sql.append(std::istreambuf_iterator<char>(text), {});
        }
        sqlite3_exec(database, (sql + moreRows + "COMMIT;").c_str(), nullptr, nullptr, nullptr);
        const std::string error = sqlite3_errmsg(database);
        sqlite3_close(database);
        if (error != "not an error") throw std::runtime_error(error);
        if (!TAVGameDB::instance()->openDB(m_file)) throw std::runtime_error(m_file + " doesn't open");
    }
    ~GameTables() { TAVGameDB::instance()->closeDB(); }
    GameTables(const GameTables&) = delete;

private:
    static std::vector<std::filesystem::path> sources() {
        std::vector<std::filesystem::path> files;
        for (const auto& entry : std::filesystem::directory_iterator("resources/tables")) {
            if (entry.path().extension() == ".sql") files.push_back(entry.path());
        }
        std::ranges::sort(files);
        return files;
    }

    const TemporaryFolder m_folder;
    const std::string m_file = m_folder.path("table.db");
};
