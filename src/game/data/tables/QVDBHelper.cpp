/*
 * Wraps one read-only SQLite connection behind a recursive mutex. The queries of callers go
 * through `run`, which hands each row to a callback; `testQuery` and `dumpResult` bring their own,
 * which log the rows or write them as text. Without a successful `openDB`, `run` logs the SQL text
 * and calls nothing.
 */
#include "game/data/tables/QVDBHelper.h"

#include <sqlite3.h>

#include "platform/engine/base/Log.h"

namespace {

// SQLite passes an SQL NULL as a null pointer, which neither "%s" nor `append` may get.
const char* textOf(const char* value) {
    return value ? value : "NULL";
}

int logRow(void* /*context*/, int columns, char** values, char** names) {
    std::string line = "  ";
    for (int i = 0; i < columns; ++i) line += engine::formatted("%s=%s ", names[i], textOf(values[i]));
    engine::log("%s", line.c_str());
    return 0;
}

int addRow(void* context, int columns, char** values, char** names) {
    std::string& table = *static_cast<std::string*>(context);
    // Column names are written only into an empty text, so a second result appended to it gets no
    // heading of its own.
    if (table.empty()) {
        for (int i = 0; i < columns; ++i) table.append(names[i]).append("\t");
        table += '\n';
    }
    for (int i = 0; i < columns; ++i) table.append(textOf(values[i])).append("\t");
    table += '\n';
    return 0;
}

}  // namespace

QVDBHelper::~QVDBHelper() {
    closeDB();
}

bool QVDBHelper::openDB(const std::string& path) {
    const std::lock_guard lock(m_mutex);
    closeDB();
    m_path = path;
    int code = sqlite3_open_v2(path.c_str(), &m_database, SQLITE_OPEN_READONLY, nullptr);
    // Opening doesn't read the file. Only the first query shows whether it is a database.
    if (code == SQLITE_OK)
        code = sqlite3_exec(m_database, "PRAGMA schema_version", nullptr, nullptr, nullptr);
    if (code == SQLITE_OK) return true;
    // The message belongs to the connection, so it must be read before `closeDB` releases it.
    engine::log("DBHelper: 打开数据库失败，错误码:%d ，错误原因:%s\n", code, sqlite3_errmsg(m_database));
    closeDB();
    return false;
}

void QVDBHelper::closeDB() {
    const std::lock_guard lock(m_mutex);
    // SQLite ignores a null handle, so closing twice does no harm.
    sqlite3_close(m_database);
    m_database = nullptr;
}

bool QVDBHelper::isOpenned() const {
    const std::lock_guard lock(m_mutex);
    return m_database != nullptr;
}

void QVDBHelper::query(const std::string& sql, RowCallback callback, void* context) const {
    run(sql, callback, context, "query: ");
}

void QVDBHelper::testQuery(const std::string& sql) const {
    run(sql, logRow, nullptr, "");
}

void QVDBHelper::dumpResult(const std::string& sql, std::string& table) const {
    query(sql, addRow, &table);
}

std::string QVDBHelper::info() const {
    const std::lock_guard lock(m_mutex);
    // `m_path` outlives closing and a failed opening, so this names the last file that was tried.
    return engine::formatted("dbfile=%s isOpen=%d", m_path.c_str(), isOpenned());
}

void QVDBHelper::run(const std::string& sql, RowCallback callback, void* context, const char* asker) const {
    const std::lock_guard lock(m_mutex);
    if (!m_database) {
        engine::log("DB is not openned. sql=%s", sql.c_str());
        return;
    }
    char* reason = nullptr;
    const int code = sqlite3_exec(m_database, sql.c_str(), callback, context, &reason);
    // A callback that ends the query early also lands here, since SQLite reports that as an abort.
    if (code != SQLITE_OK) engine::log("%sFail to Query，错误码:%d ，错误原因:%s\n", asker, code, reason);
    // SQLite allocated the text, so SQLite must free it. After a success it is null, which is
    // allowed.
    sqlite3_free(reason);
}
