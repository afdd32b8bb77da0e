/*
 * Finds rows in the packed database, by searching a table from top to bottom and comparing text.
 * The first lookup reads the database and keeps it, and later ones use that copy. A Row holds only
 * references into it, so it is cheap to copy but mustn't outlive its Tables.
 */
#include "services/Tables.h"

#include <stdexcept>

namespace services {

Tables::Row Tables::row(const std::string& table, int32_t id) const {
    // Collects all matches, though only the first is returned. The Row stays valid after `found`
    // is gone, because it refers to the kept table.
    const std::vector<Row> found = rows(table, id);
    if (found.empty()) throw std::out_of_range(table + " has no " + std::to_string(id));
    return found.front();
}

const pack::Table& Tables::tableNamed(const std::string& name) const {
    if (m_tables.empty()) m_tables = pack::readDatabase(m_database);
    return m_tables.at(name);
}

std::vector<Tables::Row> Tables::rows(const std::string& table) const {
    const pack::Table& all = tableNamed(table);
    std::vector<Row> rows;
    for (const std::vector<std::string>& fields : all.rows) rows.push_back(Row(all, fields));
    return rows;
}

std::vector<Tables::Row> Tables::rows(const std::string& table, int32_t id) const {
    const pack::Table& all = tableNamed(table);
    // Ids are compared as text, so a field "007" isn't found by 7. Each row needs at least one
    // field.
    const std::string key = std::to_string(id);
    std::vector<Row> found;
    for (const std::vector<std::string>& fields : all.rows)
        if (fields.front() == key) found.push_back(Row(all, fields));
    return found;
}

const std::string& Tables::Row::text(const std::string& column) const {
    return m_fields[m_table.column(column)];
}

int32_t Tables::Row::number(const std::string& column) const {
    const std::string& digits = text(column);
    // An empty field counts as 0. Other text that doesn't start with a number makes std::stoi
    // throw.
    return digits.empty() ? 0 : std::stoi(digits);
}

}  // namespace services
