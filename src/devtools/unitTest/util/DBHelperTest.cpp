/*
 * Runs a few SELECT statements on the runtime database and logs the rows.
 */
#include <UnitTest++/UnitTest++.h>

#include "game/data/config/TAVConfig.h"
#include "game/data/tables/QVDBHelper.h"
#include "platform/engine/base/Log.h"

using engine::log;

SUITE(DBHelper) {
    // Opens the database anew for each statement. If it can't be opened, the method returns
    // without a word, so a missing "result" line means that opening failed.
    void logResult(const std::string& sql) {
        QVDBHelper database;
        if (!database.openDB(TAVConfig::DB_FILE_RUNTIME)) return;
        std::string result;
        database.dumpResult(sql, result);
        log("result\n%s\n", result.c_str());
    }

    TEST(Hello) {
        log("Hello DBHelper");
    }

    TEST(SelectItem) {
        QVDBHelper database;
        if (database.openDB(TAVConfig::DB_FILE_RUNTIME))
            database.testQuery("SELECT id, name FROM tbl_item LIMIT 5");
    }

    TEST(dumpResult) {
        logResult("SELECT * FROM tbl_item ORDER BY id LIMIT 100 ");
    }

    TEST(tableList) {
        log("Hello tableList");
        // sqlite_master is SQLite's own table of the schema.
        logResult("SELECT name FROM sqlite_master WHERE type='table'");
    }
}
