#include "services/Tables.h"

#include <algorithm>
#include <stdexcept>

namespace services {

Tables::Row Tables::row(const std::string& table, int32_t id) const {
    if (m_tables.empty()) m_tables = pack::readDatabase(m_database);
    const pack::Table& all = m_tables.at(table);
    const std::string key = std::to_string(id);
    const auto found = std::ranges::find(all.rows, key, [](const auto& fields) { return fields.front(); });
    if (found == all.rows.end()) throw std::out_of_range(table + " has no " + key);
    return {all, *found};
}

const std::string& Tables::Row::text(const std::string& column) const {
    const auto found = std::ranges::find(m_table.columns, column);
    if (found == m_table.columns.end()) throw std::out_of_range("the table has no column " + column);
    return m_fields[static_cast<size_t>(found - m_table.columns.begin())];
}

int32_t Tables::Row::number(const std::string& column) const {
    const std::string& digits = text(column);
    return digits.empty() ? 0 : std::stoi(digits);
}

}  // namespace services
