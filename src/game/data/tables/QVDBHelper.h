#pragma once

#include <mutex>
#include <string>

struct sqlite3;

/// A database file that is only read. Every thread may ask; one at a time is answered.
class QVDBHelper {
public:
    /// Called for each row of an answer, with the context that came with the query; values may be null.
    /// Anything but 0 ends the query.
    using RowCallback = int (*)(void* context, int columns, char** values, char** names);

    QVDBHelper() = default;
    ~QVDBHelper();
    QVDBHelper(const QVDBHelper&) = delete;
    QVDBHelper& operator=(const QVDBHelper&) = delete;

    bool openDB(const std::string& path);  ///< Closes what was open. False when there is no such database.
    void closeDB();
    bool isOpenned() const;

    /// What fails is logged; the rows before the failure have been delivered.
    void query(const std::string& sql, RowCallback callback, void* context) const;
    void testQuery(const std::string& sql) const;                       ///< Logs the rows.
    void dumpResult(const std::string& sql, std::string& table) const;  ///< Adds them as lines with tabs.

    std::string info() const;

    /// Held during every call. Whoever keeps rows for other threads guards them with it too, so that there is
    /// one lock and no order of locks.
    std::recursive_mutex& mutex() const { return m_mutex; }

private:
    void run(const std::string& sql, RowCallback callback, void* context, const char* asker) const;

    std::string m_path;
    sqlite3* m_database = nullptr;
    mutable std::recursive_mutex m_mutex;
};
