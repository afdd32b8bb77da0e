#pragma once

#include <sqlite3.h>

/// Counts the SQL statements that are run, in all databases that are opened after `watch`.
class CountedStatements {
public:
    static void watch() { sqlite3_auto_extension(reinterpret_cast<void (*)()>(onOpen)); }
    static int count() { return s_count; }

private:
    static int onOpen(sqlite3* database, char** /*error*/, const void* /*api*/) {
        return sqlite3_trace_v2(database, SQLITE_TRACE_STMT, onStatement, nullptr);
    }
    static int onStatement(unsigned /*event*/, void* /*context*/, void* /*statement*/, void* /*text*/) {
        ++s_count;
        return 0;
    }

    static inline int s_count = 0;
};
