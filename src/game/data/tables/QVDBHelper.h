#pragma once

#include <mutex>
#include <string>

struct sqlite3;

/// A database file that is only read. Any thread may query it; one query runs at a time.
class QVDBHelper {
public:
    /// Called for each row of a result, with the `context` of the query. Values may be null. Anything but 0
    /// ends the query.
    using RowCallback = int (*)(void* context, int columns, char** values, char** names);

    QVDBHelper() = default;
    ~QVDBHelper();
    QVDBHelper(const QVDBHelper&) = delete;
    QVDBHelper& operator=(const QVDBHelper&) = delete;

    /// Closes the old one first. False when there is no such database.
    bool openDB(const std::string& path);
    void closeDB();
    bool isOpenned() const;

    /// A failure is logged. The callback has then got the rows before the failure.
    void query(const std::string& sql, RowCallback callback, void* context) const;
    void testQuery(const std::string& sql) const;  ///< Logs the rows.
    /// Appends the rows, as lines with tabs.
    void dumpResult(const std::string& sql, std::string& table) const;

    std::string info() const;

    /// Locked during every call. A class that keeps rows for several threads must lock it, too, and not a
    /// mutex of its own: with two of them, threads could wait for each other for ever.
    std::recursive_mutex& mutex() const { return m_mutex; }

private:
    void run(const std::string& sql, RowCallback callback, void* context, const char* asker) const;

    std::string m_path;
    sqlite3* m_database = nullptr;
    mutable std::recursive_mutex m_mutex;
};
