#include <UnitTest++/UnitTest++.h>
#include <sqlite3.h>

#include <string>

#include "engine/resource/QVFileUtil.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/base/Log.h"

using engine::log;

// SQLite itself, on a copy of the packaged database.
SUITE(Sqlite) {
    namespace {

    constexpr const char* kDatabase = "test/db/table.db";

    /// Where the copy lies.
    std::string setupDB(const std::string& resourcePath) {
        const std::string path = engine::Files::writableFolder() + "test.db";
        const int rc = QVFileUtil::copyFile(resourcePath, path);
        log("SqliteTest: rc=%d db copied to %s", rc, path.c_str());
        return path;
    }

    /// SQLite's result code. The caller closes the database; null when it can't be opened.
    int openDB(const std::string& resourcePath, sqlite3** database) {
        const int rc = sqlite3_open(setupDB(resourcePath).c_str(), database);
        if (rc != SQLITE_OK) {
            log("SqliteTest: 打开数据库失败，错误码:%d ，错误原因:%s\n", rc, "");
            sqlite3_close(*database);
            *database = nullptr;
        }
        return rc;
    }

    int sqliteTest_showAllColumn(void* /*userData*/, int columnCount, char** values, char** names) {
        std::string line = engine::formatted("numCol=%d ", columnCount);
        for (int i = 0; i < columnCount; ++i)
            line += engine::formatted("%s=%s ", names[i], values[i] ? values[i] : "NULL");
        log("SqliteTest: >%s", line.c_str());
        return 0;
    }

    }  // namespace

    TEST(dbOpen) {
        log("Sqlite Testing");
        sqlite3* database = nullptr;
        if (openDB(kDatabase, &database) == SQLITE_OK) log("open file success");
        sqlite3_close(database);
    }

    TEST(dbSelect) {
        sqlite3* database = nullptr;
        if (openDB(kDatabase, &database) != SQLITE_OK) return;
        log("SqliteTest: open file success");
        char* error = nullptr;
        const int rc = sqlite3_exec(database, "SELECT id, name FROM tbl_item LIMIT 5",
                                    sqliteTest_showAllColumn, nullptr, &error);
        if (rc != SQLITE_OK) log("Fail to Query，错误码:%d ，错误原因:%s\n", rc, error);
        sqlite3_free(error);
        sqlite3_close(database);
    }
}
